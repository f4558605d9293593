import type { BrowserContext } from '@playwright/test';

/** Every flow begins at this moment: a working day's morning, with the next bus nine minutes off. */
export const FLOW_START = Date.parse('2026-06-17T10:01:00+08:00');

/** Moves `Date` by `offset` and leaves the timers alone. Also runs in pages: it uses nothing else. */
function shiftDate(offset: number): void {
  const Real = Date;
  const now = () => Real.now() + offset;
  globalThis.Date = new Proxy(Real, {
    get: (target, key) => (key === 'now' ? now : Reflect.get(target, key)),
    construct: (target, args, kind) =>
      Reflect.construct(target, args.length ? args : [now()], kind),
  });
}

/**
 * Sets the clock of the pages and of this process to `FLOW_START`, from where it runs on. The
 * stand-in servers and `page.clock` take their time from this process. Returns what undoes it here.
 */
export async function startClock(context: BrowserContext): Promise<() => void> {
  const Real = Date;
  const offset = FLOW_START - Real.now();
  await context.addInitScript(shiftDate, offset);
  shiftDate(offset);
  return () => void (globalThis.Date = Real);
}
