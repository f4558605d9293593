const { withAppBuildGradle } = require('expo/config-plugins');

/** Up to the line itself, from where the build type begins. */
const SIGNED = /(\n {8}release \{[^{}]*?\n *)signingConfig signingConfigs\.debug(?=\n)/;

const UNSIGNED = '// Signed with the key that Gradle is given, or not at all.';

/**
 * Expo's template signs releases with a key that everybody has: anyone could then build an "update"
 * that installs over the app.
 */
module.exports = (config) =>
  withAppBuildGradle(config, (build) => {
    const { contents } = build.modResults;
    if (contents.includes(UNSIGNED)) return build;
    if (!SIGNED.test(contents)) {
      throw new Error(
        "Expo's template has changed how it signs a release. See which key build.gradle names now, and mend scripts/withoutDebugSigning.js.",
      );
    }
    build.modResults.contents = contents.replace(SIGNED, `$1${UNSIGNED}`);
    return build;
  });
