const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const upstream = require('@expo/metro-config/build/babel-transformer');
const esbuild = require('esbuild');

/**
 * The app's own pages for web views: importing an .html file gives its text, with its scripts
 * bundled into it. After a change to a script restart the development server.
 */
const SCRIPT = /<script src="(.+?)"><\/script>/g;

function bundle(file) {
  const options = { bundle: true, minify: true, write: false, target: 'es2018', charset: 'utf8' };
  const { outputFiles } = esbuild.buildSync({ ...options, entryPoints: [file] });
  return outputFiles[0].text;
}

const pageText = (filename, html) =>
  html.replace(
    SCRIPT,
    (_, script) => `<script>${bundle(path.resolve(path.dirname(filename), script))}</script>`,
  );

module.exports = {
  transform(task) {
    if (!task.filename.endsWith('.html')) return upstream.transform(task);
    const html = pageText(path.resolve(task.options.projectRoot, task.filename), task.src);
    return upstream.transform({ ...task, src: `export default ${JSON.stringify(html)};` });
  },

  /** Metro's cache knows a page by its file alone, but its scripts matter too. */
  getCacheKey(options) {
    const hash = createHash('sha1').update(upstream.getCacheKey(options));
    const sources = path.join(options.projectRoot, 'src');
    for (const name of readdirSync(sources, { recursive: true })) {
      if (!name.endsWith('.html')) continue;
      const file = path.join(sources, name);
      hash.update(pageText(file, readFileSync(file, 'utf8')));
    }
    return hash.digest('hex');
  },
};
