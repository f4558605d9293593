module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,gateway}/**/*.test.{ts,tsx}'],
  transform: { '\\.html$': './scripts/jestPage.js' },
  setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|@react-navigation|expo|@expo|@noble|uqr|react-navigation)/?|.*(expo|react-native))',
  ],
};
