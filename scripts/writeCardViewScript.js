const { writeBundle } = require('./bundlePage');

const folder = 'src/pages/campaigns/collection/view';

/** Makes the script of an honour card's view an asset: its 3-D library stays out of the app's own. */
const writeCardViewScript = () =>
  writeBundle(`${folder}/cardView.ts`, `${folder}/cardViewScript.txt`);

module.exports = { writeCardViewScript };
