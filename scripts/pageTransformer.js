const { createHash } = require('node:crypto');
const { readdirSync } = require('node:fs');
const path = require('node:path');

const upstream = require('@expo/metro-config/build/babel-transformer');

const { bundlePage } = require('./bundlePage');

/**
 * The app's own pages for web views: importing an .html file gives its text, with its scripts
 * bundled into it. After a change to a script restart the development server.
 */
module.exports = {
  transform(task) {
    if (!task.filename.endsWith('.html')) return upstream.transform(task);
    const html = bundlePage(path.resolve(task.options.projectRoot, task.filename), task.src);
    return upstream.transform({ ...task, src: `export default ${JSON.stringify(html)};` });
  },

  /** Metro's cache knows a page by its file alone, but its scripts matter too. */
  getCacheKey(options) {
    const hash = createHash('sha1').update(upstream.getCacheKey(options));
    const sources = path.join(options.projectRoot, 'src');
    for (const name of readdirSync(sources, { recursive: true })) {
      if (name.endsWith('.html')) hash.update(bundlePage(path.join(sources, name)));
    }
    return hash.digest('hex');
  },
};
