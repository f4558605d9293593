const { readFileSync } = require('node:fs');
const { IOSConfig, withInfoPlist } = require('expo/config-plugins');

const { settingsFile } = require('./settingsFile');

/** An iPhone leads back from a pay app only to an app that has registered the address's scheme. */
module.exports = (config) =>
  withInfoPlist(config, (project) => {
    const { alipayReturnScheme, wxPayCallbackUrl } = JSON.parse(readFileSync(settingsFile()));
    for (const scheme of [alipayReturnScheme, wxPayCallbackUrl.replace('://', '')]) {
      project.modResults = IOSConfig.Scheme.appendScheme(scheme, project.modResults);
    }
    return project;
  });
