const expo = require('eslint-config-expo/flat');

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
          name: 'react-native-safe-area-context',
          importNames: ['SafeAreaView'],
          message: 'On Android it counts the bars twice: take that of components/layout.',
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
];
