const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const esbuild = require('esbuild');

const SCRIPT = /<script src="(.+?)"><\/script>/g;

/** The text of a script with all that it imports, as old web views understand it. */
function bundleScript(file) {
  const options = { bundle: true, minify: true, write: false, target: 'es2018', charset: 'utf8' };
  const inject = [path.join(__dirname, 'oldWebViews.js')];
  const { outputFiles } = esbuild.buildSync({ ...options, inject, entryPoints: [file] });
  return outputFiles[0].text;
}

/** The text of an .html file with its scripts bundled into it. */
const bundlePage = (file, html = readFileSync(file, 'utf8')) =>
  html.replace(
    SCRIPT,
    (_, script) => `<script>${bundleScript(path.resolve(path.dirname(file), script))}</script>`,
  );

/** Bundles a script to a file, both named from the project's root. The same text is not written again. */
function writeBundle(entry, target) {
  const [source, file] = [entry, target].map((name) => path.join(__dirname, '..', name));
  const text = bundleScript(source);
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return;
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, text);
}

module.exports = { bundlePage, bundleScript, writeBundle };
