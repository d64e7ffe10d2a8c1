// Some faults show only where the clocks change. A zone that the machine names would fail the tests about these days.
process.env.TZ = 'Europe/Madrid';

// Without this the toolkit installs a fetch that never reaches the local operator.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const esOnly = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@react-navigation/.*',
  'react-navigation',
  '@gorhom/.*',
  '@noble/.*',
  'react-redux',
  'supercluster',
  'kdbush',
  'qr/',
];

module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/jest.environment.js',
  setupFiles: ['<rootDir>/jest.setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/jest.cleanup.ts'],
  testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [`/node_modules/(?!(.pnpm|${esOnly.join('|')}))`],
  testTimeout: 20000,
};
