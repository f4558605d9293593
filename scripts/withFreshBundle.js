const { withAppBuildGradle } = require('expo/config-plugins');

/** Gradle compares the project's own scripts alone: not the settings, nor what is installed. */
const ALWAYS = `
tasks.matching { it.name.startsWith('createBundle') }.configureEach {
    outputs.upToDateWhen { false }
}
`;

/** Without it a release could go out with the bundle of an earlier build, made with development's keys. */
module.exports = (config) =>
  withAppBuildGradle(config, (build) => {
    if (!build.modResults.contents.includes(ALWAYS)) build.modResults.contents += ALWAYS;
    return build;
  });
