const { writeBundle } = require('./bundlePage');

/** Makes the stand-in for the map platform's script, which every browser build carries. */
const writeMapScript = () => writeBundle('gateway/mapscript/map.ts', 'public/standin/map.js');

module.exports = { writeMapScript };
