const fs = require('node:fs');
const path = require('node:path');

const { isCaptureDenied } = require('./patchWebView');
const { releaseFaults } = require('./releaseFaults');

const development = path.join(__dirname, '../src/app/settings/development.json');

/** As APP_SETTINGS, for a bundle that only proves that the code compiles. */
const ONLY_TO_COMPILE = 'development';

const read = (file) => JSON.parse(fs.readFileSync(file, 'utf8'));

/** The keys of `expected` that `given` lacks, as dotted paths. */
function missingKeys(expected, given, prefix = '') {
  return Object.entries(expected).flatMap(([key, value]) => {
    if (given?.[key] === undefined) return [prefix + key];
    // A list may be as long as the deployment likes.
    const isGroup = typeof value === 'object' && !Array.isArray(value);
    return isGroup ? missingKeys(value, given[key], `${prefix}${key}.`) : [];
  });
}

/** The settings that this build is made with: the file named by APP_SETTINGS, else development's. */
function settingsFile() {
  const named = process.env.APP_SETTINGS;
  if (!named || named === ONLY_TO_COMPILE) return development;
  const missing = missingKeys(read(development), read(named));
  if (missing.length > 0) throw new Error(`${named} lacks ${missing.join(', ')}`);
  return path.resolve(named);
}

/** Throws for a bundle that would go to riders' phones with settings that are not fit for them. */
function refuseUnfitRelease({ dev, platform }) {
  const named = process.env.APP_SETTINGS;
  if (dev || !['android', 'ios'].includes(platform) || named === ONLY_TO_COMPILE) return;
  if (!named) {
    throw new Error(
      'A release for phones needs its own settings: APP_SETTINGS=/path/to/settings.json',
    );
  }
  if (!isCaptureDenied()) {
    throw new Error(
      'Web pages could film riders, as the install ran no scripts: node scripts/patchWebView.js',
    );
  }
  const faults = releaseFaults(read(named), read(development));
  if (faults.length > 0)
    throw new Error([`${named} is not fit for a release:`, ...faults].join('\n  '));
}

module.exports = { development, refuseUnfitRelease, settingsFile };
