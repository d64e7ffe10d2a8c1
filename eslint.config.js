const expo = require('eslint-config-expo/flat');
const { readFileSync } = require('node:fs');

const kit = readFileSync(require.resolve('./src/components/index.ts'), 'utf8');
const kitNames = [...kit.matchAll(/export \{ (.+) \}/g)].flatMap(([, names]) => names.split(', '));

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'node_modules/**', '.expo/**', '.screens/**', '.cache/**', 'android/**', 'ios/**'] },
  {
    rules: {
      // The compiler finds these, and faster.
      'import/no-unresolved': 'off',
      'import/named': 'off',
      'import/namespace': 'off',
      'import/default': 'off',
      'import/export': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-duplicates': 'off',
      'no-console': ['error', { allow: ['warn', 'error'] }],
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native-safe-area-context',
              importNames: ['SafeAreaView'],
              message: 'On Android it counts the bars twice: take that of components/layout.',
            },
          ],
          patterns: [{ group: ['**/components/**'], importNames: kitNames, message: 'Take it from `components`.' }],
        },
      ],
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external', 'internal'], 'parent', ['sibling', 'index']],
          alphabetize: { order: 'asc', caseInsensitive: true },
          'newlines-between': 'ignore',
        },
      ],
    },
  },
  { files: ['sandbox/**', 'scripts/**', 'e2e/**', '**/*.test.*'], rules: { 'no-console': 'off' } },
  { files: ['**/*.test.*'], rules: { 'no-restricted-globals': ['error', { name: 'test', message: 'Write `it`.' }] } },
];
