/*
 * Runs Expo's real prebuild in a temporary copy of the project and reads the native files that
 * come out. One prebuild before the tests serves them all, and the last test runs it again over
 * its result. That test also spoils the Gradle file, so it has to stay last.
 */
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const root = path.join(__dirname, '..');
const project = mkdtempSync(path.join(tmpdir(), 'prebuild-'));
const BUILD_FILE = 'android/app/build.gradle';
/**
 * Reads anew at each call, so it sees what the latest prebuild wrote.
 */
const written = (file: string) => readFileSync(path.join(project, file), 'utf8');

/** Writes the native projects into a copy of what they are made from. */
function prebuild(...options: string[]): void {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const command = ['expo', 'prebuild', '--no-install', ...options];
  // Piped output puts the command's error text into the thrown error's message, which the last
  // test searches.
  execFileSync('npx', command, { cwd: project, env, stdio: 'pipe' });
}

beforeAll(() => {
  const parts = ['app.json', 'package.json', 'scripts', 'src/assets/app', 'src/app/settings'];
  for (const part of parts) {
    cpSync(path.join(root, part), path.join(project, part), { recursive: true });
  }
  // A link spares copying the packages; removing the folder later removes the link, not what it
  // leads to.
  symlinkSync(path.join(root, 'node_modules'), path.join(project, 'node_modules'));
  prebuild();
});
afterAll(() => rmSync(project, { recursive: true }));

test('only a development build for Android is signed with the key that everybody has', () => {
  // `[^}]*` ends at the first closing brace, so neither block may hold braces of its own. Without
  // a match both names are undefined and the expectations fail.
  const types = /buildTypes \{\s*debug (\{[^}]*\})\s*release (\{[^}]*\})/;
  const [, debug, release] = types.exec(written(BUILD_FILE)) ?? [];
  expect(debug).toContain('signingConfig signingConfigs.debug');
  expect(release).toContain('proguardFiles');
  expect(release).not.toContain('signingConfig');
});

test('each release bundles its own settings, whatever Gradle still has', () => {
  expect(written(BUILD_FILE)).toMatch(/'createBundle'.*\n *outputs\.upToDateWhen \{ false \}/);
});

test('the pay apps find back from the shop to an iPhone', () => {
  // Looks only behind the key, so a scheme named earlier in the file doesn't count.
  const addresses = written('ios/app/Info.plist').split('<key>CFBundleURLTypes</key>')[1];
  expect(addresses).toContain('<string>chegangxingpay</string>');
  expect(addresses).toContain('<string>app.shop.example</string>');
});

test('reminders sound in the background, and Android allows no playback that nothing uses', () => {
  expect(written('ios/app/Info.plist')).toMatch(
    /UIBackgroundModes<.key>\s*<array>\s*<string>audio</,
  );
  const manifest = written('android/app/src/main/AndroidManifest.xml');
  expect(manifest).toContain('FOREGROUND_SERVICE_SPECIAL_USE');
  expect(manifest).not.toMatch(/media_?playback/i);
});

test('native projects can be brought up to date, unless they sign releases in a new way', () => {
  const update = () => prebuild('--no-clean', '--platform', 'android');
  expect(update).not.toThrow();
  // Swaps the plugin's marker comment for an unfamiliar signing line. The plugin then finds
  // neither its marker nor the line it knows how to replace, and must throw.
  const unknown = written(BUILD_FILE).replace(
    /(release \{[^}]*)\/\/ Signed .*/,
    '$1signingConfig signingConfigs.shared',
  );
  writeFileSync(path.join(project, BUILD_FILE), unknown);
  expect(update).toThrow('how it signs a release');
});
