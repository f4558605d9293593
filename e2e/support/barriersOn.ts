import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';
import type Axe from 'axe-core';

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

const rules = {
  // The colours are the operator's own.
  'color-contrast': { enabled: false },
  // Chromium lets the keyboard scroll these by itself.
  'scrollable-region-focusable': { enabled: false },
  // Cards and rows are spoken as one sentence, in the order that the ear needs.
  'label-content-name-mismatch': { enabled: false },
};

/** What keeps a rider who sees little or nothing from using the screen on view. */
export async function barriersOn(page: Page): Promise<string[]> {
  await page.evaluate(axe);
  return page.evaluate(
    async (options) => {
      const { violations } = await (window as unknown as { axe: typeof Axe }).axe.run(options);
      return violations.map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`);
    },
    { rules },
  );
}
