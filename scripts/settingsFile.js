const fs = require('node:fs');
const path = require('node:path');

const development = path.join(__dirname, '../src/app/settings/development.json');

/** The keys of `expected` that `given` lacks, as dotted paths. */
function missingKeys(expected, given, prefix = '') {
  return Object.entries(expected).flatMap(([key, value]) => {
    if (given?.[key] === undefined) return [prefix + key];
    return typeof value === 'object' ? missingKeys(value, given[key], `${prefix}${key}.`) : [];
  });
}

/** The settings that this build is made with: the file named by APP_SETTINGS, else development's. */
function settingsFile() {
  const named = process.env.APP_SETTINGS;
  if (!named) return development;
  const read = (file) => JSON.parse(fs.readFileSync(file, 'utf8'));
  const missing = missingKeys(read(development), read(named));
  if (missing.length > 0) throw new Error(`${named} lacks ${missing.join(', ')}`);
  return path.resolve(named);
}

module.exports = { development, settingsFile };
