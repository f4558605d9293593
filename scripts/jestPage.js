const { bundlePage } = require('./bundlePage');

/** Tests get the same texts of our pages as the app. */
module.exports = {
  process: (_, file) => ({ code: `module.exports = ${JSON.stringify(bundlePage(file))};` }),
};
