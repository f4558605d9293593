import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const root = path.resolve(__dirname, '..');

const environment = {
  // The phones' bundle is a release, which needs settings.
  APP_SETTINGS: 'development',
  ...process.env,
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

function exportApp(folder: string, ...options: string[]): string {
  const output = path.join(folder, 'dist');
  const command = ['expo', 'export', '--output-dir', output, '--source-maps', ...options];
  execFileSync('npx', command, {
    cwd: folder,
    env: environment,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return output;
}

const metroConfig = `
const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [__dirname, ${JSON.stringify(path.join(root, 'node_modules'))}];
module.exports = config;
`;

/** The bare app gets a folder of its own, since a folder has one entry. */
export function buildBareApp(): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'bare-app-'));
  const files = {
    'package.json': '{ "name": "bare", "version": "1.0.0", "main": "index.tsx" }',
    'app.json':
      '{ "expo": { "name": "bare", "slug": "bare", "web": { "bundler": "metro", "output": "single" } } }',
    'metro.config.js': metroConfig,
    'babel.config.js': readFileSync(path.join(root, 'babel.config.js'), 'utf8'),
    'index.tsx': readFileSync(path.join(root, 'bench/bare/index.tsx'), 'utf8'),
  };
  for (const [name, text] of Object.entries(files)) writeFileSync(path.join(folder, name), text);
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  return exportApp(folder, '--platform', 'web');
}

/** The browser and the Android build, with source maps that tell whose bytes are whose. */
export const buildApp = (): string => exportApp(root, '--platform', 'web', '--platform', 'android');
