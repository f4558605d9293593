/*
 * Serves a built single-page app from a folder. Each request is turned into a file path, and the
 * file is read from disk anew and sent with a type chosen by its extension.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import path from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html;charset=UTF-8',
  '.js': 'text/javascript;charset=UTF-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wav': 'audio/wav',
  '.mp3': 'audio/mpeg',
  '.wasm': 'application/wasm',
};

/** The built file of an address. Addresses within the app all belong to its one page. */
function fileOf(folder: string, address = '/'): string | undefined {
  const { pathname } = new URL(address, 'http://localhost');
  const file = path.join(folder, decodeURIComponent(pathname));
  // `/ride/detail` has no extension and gets index.html, while a missing `/js/old.js` falls
  // through to a 404 instead of receiving HTML.
  if (!path.extname(file)) return path.join(folder, 'index.html');
  // The separator matters: without it, `/a/dist2/x.js` would pass as part of the folder `/a/dist`.
  const isBuilt = file.startsWith(folder + path.sep) && existsSync(file) && statSync(file).isFile();
  return isBuilt ? file : undefined;
}

export const serveFolder =
  (folder: string) =>
  ({ url }: IncomingMessage, response: ServerResponse): void => {
    const file = fileOf(folder, url);
    if (!file) return void response.writeHead(404).end();
    response.writeHead(200, { 'Content-Type': types[path.extname(file)] ?? '' });
    response.end(readFileSync(file));
  };
