import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

/** What was measured → how much. The unit stands in the name. */
export type Figures = Record<string, number>;

/** Measures something on a fresh page of the built app, whose rider has agreed to start. */
export type Bench = (page: Page, gateway: Gateway) => Promise<Figures>;

export const median = (values: number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;
