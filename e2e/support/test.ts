import { test as base, expect } from '@playwright/test';

import { createGateway, type Gateway } from '../../gateway/createGateway';
import type { StoreValues } from '../../src/app/storeKeys';

import { startClock } from './clock';
import { serveApp, type ServedApp } from './serveApp';

export { expect };

interface Fixtures {
  /** No flow depends on the day or the hour at which it is run. */
  cityClock: void;
  /** The servers behind this test's app, with a state of their own. */
  gateway: Gateway;
  served: ServedApp;
  /** Fills the app's store before it starts. */
  preset: (values: Partial<StoreValues>) => Promise<void>;
}

/** Each test has a server of its own, with the built app and the operator's servers on one port. */
export const test = base.extend<Fixtures>({
  cityClock: [
    async ({ context }, provide) => {
      const stop = await startClock(context);
      await provide();
      stop();
    },
    { auto: true },
  ],

  // eslint-disable-next-line no-empty-pattern -- Playwright reads the needed fixtures from it.
  gateway: async ({}, provide) => {
    const gateway = createGateway({ clock: () => Date.now() });
    await provide(gateway);
    expect(gateway.faults, 'requests that no server would understand').toEqual([]);
  },

  served: async ({ gateway }, provide) => {
    const served = await serveApp(gateway);
    await provide(served);
    served.server.closeAllConnections();
    served.server.close();
  },

  baseURL: ({ served }, provide) => provide(served.address),

  preset: async ({ context, baseURL }, provide) => {
    await provide(async (values) => {
      const localStorage = Object.entries(values).map(([name, value]) => ({
        name,
        value: JSON.stringify(value),
      }));
      await context.setStorageState({
        cookies: [],
        origins: [{ origin: baseURL ?? '', localStorage }],
      });
    });
  },
});
