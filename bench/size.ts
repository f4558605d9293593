import { readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

import { decode } from '@jridgewell/sourcemap-codec';

import type { Figures } from './Figures';

interface SourceMap {
  sources: string[];
  mappings: string;
}

const PACKAGE = /node_modules\/((?:@[^/]+\/)?[^/]+)/;
const FEATURE = /\/src\/(pages\/[^/]+|[^/]+)/;

/** The package or the folder of ours that a source belongs to. */
function ownerOf(source: string): string {
  const packages = [...source.matchAll(new RegExp(PACKAGE, 'g'))];
  return packages.at(-1)?.[1] ?? FEATURE.exec(source)?.[1] ?? 'other';
}

/** Bytes of the script by owner: each stretch belongs to the source that it was made from. */
function bytesByOwner(script: string, { sources, mappings }: SourceMap): Map<string, number> {
  const bytes = new Map<string, number>();
  const lines = script.split('\n');
  decode(mappings).forEach((segments, line) => {
    segments.forEach((segment, index) => {
      const end = segments[index + 1]?.[0] ?? lines[line]?.length ?? segment[0];
      const owner = segment.length > 1 ? ownerOf(sources[segment[1]!] ?? '') : 'other';
      bytes.set(owner, (bytes.get(owner) ?? 0) + end - segment[0]);
    });
  });
  return bytes;
}

function scriptOf(build: string, platform: string): string {
  const folder = path.join(build, '_expo/static/js', platform);
  const name = readdirSync(folder).find((file) => /\.(js|hbc)$/.test(file));
  return path.join(folder, name!);
}

/** What the phone and the browser have to load, and who it belongs to. */
export function measureSize(build: string): Figures {
  const web = scriptOf(build, 'web');
  const map = JSON.parse(readFileSync(`${web}.map`, 'utf8')) as SourceMap;
  const owners = [...bytesByOwner(readFileSync(web, 'utf8'), map)].sort(([, a], [, b]) => b - a);
  return {
    'Android bytecode, kB': statSync(scriptOf(build, 'android')).size / 1000,
    'browser script, kB': statSync(web).size / 1000,
    ...Object.fromEntries(owners.map(([owner, bytes]) => [`  ${owner}, kB`, bytes / 1000])),
  };
}
