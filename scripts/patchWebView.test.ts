/*
 * Checks the patch against the library as it is installed, so a new release with another answer
 * fails here.
 */
import { readFileSync } from 'node:fs';

import { chromeClient, isCaptureDenied, withoutCapture } from './patchWebView';

test('no page may film or record, and a library that answers in another way is not passed over', () => {
  const patched = withoutCapture(readFileSync(chromeClient, 'utf8'));
  expect(patched).toMatch(
    /void onPermissionRequest\(final PermissionRequest request\) \{\n *request\.deny\(\);\n {4}\}\n/,
  );
  // Patching twice must change nothing, since the script runs after every install.
  expect(withoutCapture(patched)).toBe(patched);
  // Without an argument this reads the installed file, so it holds only once the patch script has
  // run.
  expect(isCaptureDenied()).toBe(true);
  const changed = patched.replace('request.deny()', 'request.grant(request.getResources())');
  // The empty source has no such method at all: its body counts as '', whose hash is not the known
  // one.
  for (const source of [changed, '']) {
    expect(() => withoutCapture(source)).toThrow('has changed');
    expect(isCaptureDenied(source)).toBe(false);
  }
});
