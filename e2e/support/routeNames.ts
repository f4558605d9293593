import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import type { RouteName } from '../../src/app/navigation/routerHelper';

const pages = path.resolve('src/pages');

/** Every route of the app, read off the features' tables: their screens can't be loaded here. */
export const routeNames = readdirSync(pages, { recursive: true, encoding: 'utf8' })
  .filter((file) => /routes\.ts$/i.test(file))
  .flatMap((file) => {
    const table = readFileSync(path.join(pages, file), 'utf8');
    return [...table.matchAll(/^ {2}(\w+): screen\(/gm)].map(([, name]) => name as RouteName);
  });
