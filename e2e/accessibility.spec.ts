/*
 * Makes one test for each route found in the source text of the route tables. Each test opens its
 * screen with a session but no params, then runs axe inside the page, and fails on any violation
 * or uncaught error.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import type { RouteName } from '../src/app/navigation/routerHelper';

import { openScreen } from './support/openScreen';
import { session } from './support/rider';
import { expect, test } from './support/test';

const pages = path.resolve('src/pages');
const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** Every route that has a screen of its own. */
const built = readdirSync(pages).flatMap((feature) => {
  const table = readFileSync(path.join(pages, feature, 'routes.ts'), 'utf8');
  // Goes by the layout of the text: a line `  SettingPage: screen(` yields `SettingPage`, while
  // another indent or another call yields no test.
  return [...table.matchAll(/^ {2}(\w+): screen\(/gm)].map(([, name]) => name as RouteName);
});

const rules = {
  // The colours are the operator's own.
  'color-contrast': { enabled: false },
  // Chromium lets the keyboard scroll these by itself.
  'scrollable-region-focusable': { enabled: false },
};

interface Axe {
  run(options: object): Promise<{ violations: { id: string; nodes: { html: string }[] }[] }>;
}

for (const name of built) {
  test(`${name} opens without params, and by ear`, async ({ page, gateway, preset }) => {
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    await preset(session);
    await openScreen(page, gateway, { name } as Parameters<typeof openScreen>[2]);
    await page.waitForTimeout(500);
    await page.evaluate(axe);
    const violations = await page.evaluate(
      async (options) => {
        const found = await (window as unknown as { axe: Axe }).axe.run(options);
        // The rule and its first element are enough to find the fault from the failed comparison
        // alone.
        return found.violations.map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`);
      },
      { rules },
    );
    expect(violations).toEqual([]);
    expect(errors).toEqual([]);
  });
}
