/**
 * Sets the lint rules as a list of entries that ESLint applies in order, a later one winning where
 * two set the same rule for a file. Expo's set comes first, then stricter rules for TypeScript and
 * for src, then the layer rules. The constants are single restrictions that the TypeScript entry
 * plugs in.
 */
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const globals = require('globals');

const { layerRules } = require('./scripts/layers');

/**
 * Counts arguments, not their types: new Date(ms) is reported too, while new Date() and new
 * Date(2025, 4, 1) pass.
 */
const noDateFromText = {
  selector: "NewExpression[callee.name='Date'][arguments.length=1]",
  message: 'Phones refuse date texts that browsers read: use dayjs.',
};

const noEmptyStops = {
  selector: "JSXOpeningElement[name.name='Image'] > JSXAttribute[name.name='alt'][value.value='']",
  message: 'Screen readers on phones would stop at it: leave alt out.',
};

const ownWidgets = {
  name: 'react-native',
  importNames: ['Text', 'Alert', 'Modal', 'Button', 'BackHandler', 'Dimensions', 'NativeModules'],
  message: 'Use the one in src/components or src/platform: it works in the browser too.',
};

/**
 * Without importNames the whole module is barred, whereas ownWidgets bars only the names it lists.
 */
const ownPicture = { name: 'expo-image', message: 'Use RemoteImage of src/components.' };

// The last entry has to follow the TypeScript one: it lifts the import ban for a few files, and
// placed earlier it would be overridden.
module.exports = defineConfig([
  { ignores: ['dist', 'public/standin', '.expo', '.cache', 'node_modules', 'test-results'] },
  ...expo,
  { files: ['*.js', 'scripts/**/*.js'], languageOptions: { globals: globals.node } },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: __dirname } },
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      // A feature adds its routes, keys and events to the app's by an interface that only extends.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      'no-restricted-syntax': ['error', noDateFromText, noEmptyStops],
      'no-restricted-imports': ['error', { paths: [ownWidgets, ownPicture] }],
    },
  },
  {
    files: ['src/**'],
    settings: { 'import/resolver': { typescript: true } },
    rules: { 'import/no-mutable-exports': 'error' },
  },
  ...layerRules,
  {
    files: ['src/platform/**', 'src/components/{Text,RemoteImage}.tsx'],
    rules: { 'no-restricted-imports': 'off' },
  },
]);
