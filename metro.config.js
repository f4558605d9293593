const { watch } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const typescript = require('tsx/cjs/api');

const { development, refuseUnfitRelease, settingsFile } = require('./scripts/settingsFile');
const { writeCardViewScript } = require('./scripts/writeCardViewScript');
const { writeMapScript } = require('./scripts/writeMapScript');

// React Native's own fetch. Expo's takes an answer that breaks off for a whole one on Android.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

// With "live bindings" each module copies all that React exports, a quarter of the way to the first
// frame. Without them nobody sees an export that changes after its module has run: the lint rules
// refuse those. Expo calls the setting unstable, so try the phones' tests and the flows after an update.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = '0';

const config = getDefaultConfig(__dirname);

// The cache takes no notice of the setting above: its name has to.
config.cacheVersion = 'react-native-fetch';

config.transformer.getTransformOptions = async (_entries, bundle) => {
  // Every bundle begins here, whichever command asks for it and whatever the cache holds.
  refuseUnfitRelease(bundle);
  // Screens are required when they first open, not when the app starts.
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

// Our own pages for web views are imported as texts.
const { assetExts, sourceExts } = config.resolver;
config.resolver.assetExts = [
  ...assetExts.filter((extension) => extension !== 'html'),
  'wasm',
  'txt',
];
config.resolver.sourceExts = [...sourceExts, 'html'];
config.transformer.babelTransformerPath = require.resolve('./scripts/pageTransformer');

writeMapScript();
writeCardViewScript();

// A build's own settings take the place of development's.
const settings = settingsFile();
if (settings !== development) {
  config.watchFolders.push(path.dirname(settings));
  config.resolver.resolveRequest = (context, name, platform) => {
    const module = context.resolveRequest(context, name, platform);
    return module.filePath === development ? { ...module, filePath: settings } : module;
  };
}

// The stand-ins for the operator's servers answer under the address of the app itself.
config.server.enhanceMiddleware = (metro) => {
  const { createGateway } = typescript.require('./gateway/createGateway.ts', __filename);
  const { middleware } = typescript.require('./gateway/middleware.ts', __filename);
  typescript.require('./gateway/admitFrames.ts', __filename).admitFrames();
  const standIns = middleware(createGateway());
  const edits = watch(path.join(__dirname, 'gateway'), { recursive: true }, () => {
    console.warn(
      'The stand-in servers have changed: npm start has to be started again to run them.',
    );
    edits.close();
  });
  edits.unref();
  return (request, response, next) =>
    standIns(request, response, () => metro(request, response, next));
};

module.exports = config;
