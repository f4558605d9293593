module.exports = {
  preset: 'jest-expo',
  // The first test of a file also waits until its screens are compiled.
  testTimeout: 60_000,
  testMatch: ['<rootDir>/{src,gateway}/**/*.test.{ts,tsx}'],
  transform: { '\\.html$': './scripts/jestPage.js' },
  setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|@react-navigation|expo|@expo|@noble|uqr|react-navigation)/?|.*(expo|react-native))',
  ],
};
