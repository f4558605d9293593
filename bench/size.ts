import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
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

const scripts = [
  ['Android bytecode, kB', 'android'],
  ['browser script, kB', 'web'],
] as const;

/** None where the build is not for that platform. */
function scriptOf(build: string, platform: string): string[] {
  const folder = path.join(build, '_expo/static/js', platform);
  if (!existsSync(folder)) return [];
  // Beside the app's lie smaller scripts of the same name, which it loads on demand.
  return readdirSync(folder)
    .filter((file) => /\.(js|hbc)$/.test(file))
    .map((file) => path.join(folder, file))
    .sort((a, b) => statSync(b).size - statSync(a).size)
    .slice(0, 1);
}

function sizeByOwner(script: string): [string, number][] {
  if (!existsSync(`${script}.map`)) return [];
  const map = JSON.parse(readFileSync(`${script}.map`, 'utf8')) as SourceMap;
  const owners = [...bytesByOwner(readFileSync(script, 'utf8'), map)].sort(([, a], [, b]) => b - a);
  return owners.map(([owner, bytes]) => [`  ${owner}, kB`, bytes / 1000]);
}

/** What the phone and the browser have to load and, in a build with source maps, who it belongs to. */
export function measureSize(build: string): Figures {
  const sizes = scripts.flatMap(([what, platform]) =>
    scriptOf(build, platform).map((script) => [what, statSync(script).size / 1000]),
  );
  return Object.fromEntries([...sizes, ...scriptOf(build, 'web').flatMap(sizeByOwner)]) as Figures;
}
