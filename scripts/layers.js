const { readdirSync } = require('node:fs');
const path = require('node:path');

/** From the top. A layer imports from those below it; the folders of one layer from each other. */
const layers = [
  ['pages'],
  ['maps'],
  ['transit'],
  ['codes'],
  ['missions'],
  ['app', 'api', 'components', 'platform', 'assets'],
  ['utils'],
];

/** The features that a feature is built on. None of them imports it back. */
const builtOn = {
  campaigns: ['points', 'coupons'],
  cards: ['pay', 'records'],
  staffmall: ['points'],
};

/** The only files that look upwards or sideways, with what they may see there. */
const lookouts = {
  'app/App.tsx': ['pages/**'],
  'app/navigation/routes.ts': ['pages/*/routes.ts'],
  'pages/home/frame/TabPages.tsx': ['pages/*/**/*Page.tsx'],
  // Constants of the build and of the phone.
  'utils/ciphers*.ts': ['app/settings/settings.*'],
  'utils/scaleSize.ts': ['platform/screenSize.*'],
};

const src = path.join(__dirname, '../src');
const features = readdirSync(path.join(src, 'pages'));

/** The folders below `src` that a file of this one must not import from. */
function closedTo(folder) {
  const [top, feature] = folder.split('/');
  const depth = layers.findIndex((layer) => layer.includes(top));
  if (!feature) return layers.slice(0, depth).flat();
  const open = [feature, ...(builtOn[feature] ?? [])];
  return features.filter((other) => !open.includes(other)).map((other) => `pages/${other}`);
}

const inSrc = (pattern) => path.join(src, pattern);

const zone = (folder, except = []) => ({
  target: src,
  from: closedTo(folder).map((closed) => inSrc(`${closed}/**`)),
  except: except.map(inSrc),
  message: 'Imports go down the layers (scripts/layers.js). Move what is shared to a lower one.',
});

/** The settings of the lint rule for one folder, and for its lookouts. */
function rulesOf(folder) {
  const own = Object.keys(lookouts).filter((file) => file.startsWith(`${folder}/`));
  const config = (files, except) => ({
    files: [`src/${files}`],
    rules: { 'import/no-restricted-paths': ['error', { zones: [zone(folder, except)] }] },
  });
  return [config(`${folder}/**/*.{ts,tsx}`), ...own.map((file) => config(file, lookouts[file]))];
}

const folders = [...features.map((feature) => `pages/${feature}`), ...layers.slice(1).flat()];

module.exports = { layerRules: folders.flatMap(rulesOf) };
