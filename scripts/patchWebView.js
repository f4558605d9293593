/*
 * Runs after every install. Android's web view asks the app before a page may film or record, and
 * `react-native-webview` says yes wherever the rider lets the app itself do so. No page of ours needs
 * it: the answer becomes no.
 */
const { createHash } = require('node:crypto');
const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const METHOD = /(\n {4}public void onPermissionRequest\(.*\) \{\n)([^]*?)(\n {4}\}\n)/;
const DENIAL = '        request.deny();';

/** SHA-256 of the method's body as it was read before it was replaced. */
const KNOWN = '181463cfe378b89bf0771706a1421e743461504464e34ca64d4af4edc456cee9';

/** Fails where the method has changed, as the library may then grant by another way. */
function withoutCapture(source) {
  const [, , body = ''] = METHOD.exec(source) ?? [];
  if (body === DENIAL) return source;
  if (createHash('sha256').update(body).digest('hex') !== KNOWN) {
    throw new Error(
      'react-native-webview has changed how it answers onPermissionRequest. See how pages are kept from camera and microphone now, and mend scripts/patchWebView.js.',
    );
  }
  return source.replace(METHOD, (_, head, __, end) => head + DENIAL + end);
}

const chromeClient = path.join(
  path.dirname(require.resolve('react-native-webview/package.json')),
  'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
);

/** An install that runs no scripts leaves the library as it comes. */
const isCaptureDenied = (source = readFileSync(chromeClient, 'utf8')) =>
  METHOD.exec(source)?.[2] === DENIAL;

if (require.main === module) {
  const patched = withoutCapture(readFileSync(chromeClient, 'utf8'));
  // Another copy of the project may share the old file.
  writeFileSync(`${chromeClient}.new`, patched);
  renameSync(`${chromeClient}.new`, chromeClient);
}

module.exports = { chromeClient, isCaptureDenied, withoutCapture };
