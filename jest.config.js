/** Packages that come as ES modules only. */
const modules =
  '@noble|uqr|marked|htmlparser2|domelementtype|domhandler|domutils|dom-serializer|entities';

const common = {
  transform: { '\\.html$': './scripts/jestPage.js' },
  transformIgnorePatterns: [
    `node_modules/(?!((jest-)?react-native|@react-native|@react-navigation|expo|@expo|react-navigation|${modules})/?|.*(expo|react-native))`,
  ],
};

const unit = {
  ...common,
  displayName: 'unit',
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,gateway,scripts}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts', '<rootDir>/scripts/jestStandIns.ts'],
};

/** The whole app with the files that a phone of that system gets. */
const phone = (system) => ({
  ...common,
  displayName: system,
  preset: `jest-expo/${system}`,
  testMatch: ['<rootDir>/phones/*.test.ts'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts', '<rootDir>/phones/support/libraries.ts'],
});

module.exports = {
  // The first test of a file also waits until its screens are compiled.
  testTimeout: 60_000,
  projects: [unit, phone('android'), phone('ios')],
};
