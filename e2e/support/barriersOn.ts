import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';
import type Axe from 'axe-core';

import { isOperatorsOwn } from './operatorsColours';

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

const rules = {
  // Chromium lets the keyboard scroll these by itself.
  'scrollable-region-focusable': { enabled: false },
  // Cards and rows are spoken as one sentence, in the order that the ear needs.
  'label-content-name-mismatch': { enabled: false },
};

interface Contrast {
  fgColor: string;
  bgColor: string;
  contrastRatio: number;
}

function tooFaint(nodes: Axe.NodeResult[], route: string | undefined): string[] {
  return nodes.flatMap(({ any, html }) => {
    const { fgColor: text, bgColor: ground, contrastRatio } = any[0]!.data as Contrast;
    if (isOperatorsOwn({ text, ground }, route)) return [];
    return `${text} on ${ground} has a contrast of ${contrastRatio}: ${html}`;
  });
}

/**
 * What keeps a rider who sees little or nothing from using the screen on view. A text that is
 * fading in or out is faint for that moment: poll this.
 */
export async function barriersOn(page: Page): Promise<string[]> {
  await page.evaluate(axe);
  const { violations, route } = await page.evaluate(
    async (options) => {
      const { violations } = await (window as unknown as { axe: typeof Axe }).axe.run(options);
      return { violations, route: window.router.stack().at(-1) };
    },
    { rules, resultTypes: ['violations' as const] },
  );
  return violations.flatMap(({ id, nodes }) =>
    id === 'color-contrast' ? tooFaint(nodes, route) : `${id}: ${nodes[0]?.html}`,
  );
}
