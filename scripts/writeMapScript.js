const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const { bundleScript } = require('./bundlePage');

const root = path.join(__dirname, '..');
const file = path.join(root, 'public/standin/map.js');

/** Makes the stand-in for the map platform's script, which every browser build carries. */
function writeMapScript() {
  const text = bundleScript(path.join(root, 'gateway/mapscript/map.ts'));
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return;
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, text);
}

module.exports = { writeMapScript };
