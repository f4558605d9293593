/*
 * Measures how long the line search takes to react to typing, with 100 and with 300 lines in the
 * list. The list comes from a prepared gateway answer, and the processor is slowed down once it
 * has been drawn. The times are printed, grouped by the typed text, and no limit is checked.
 */
import { test } from './support/test';

const session = {
  token: 't-1001-1', userId: 1001, userInfo: { id: 1001, loginName: '13800000001' },
  userOnceOpen: { time: '2025-01-01T08:00:00', agree: '1' },
} as const;

for (const count of [100, 300]) test(`speed ${count}`, async ({ page, preset, gateway }) => {
  await preset(session);
  // Each line is itself a JSON string inside the object. Numbers run from 0, so with 100 lines the
  // wait below is for 99.
  const lineStatInfo = Object.fromEntries(Array.from({length: count}, (_, i) => [`${i}_0`, JSON.stringify({lineUuid: `${i}_0`, s2eNum: `${i}`, s2eName: '市民广场-澈港东站'})]));
  await page.goto('/');
  gateway.always('/nextbus/nextbus/v2/getLineSideBar', { data: { lineStatInfo } });
  await page.getByRole('tab', { name: '路线' }).click();
  await page.getByRole('button', { name: `${count - 1}，` }).waitFor();
  await page.waitForTimeout(1000);
  const cdp = await page.context().newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const box = page.getByPlaceholder('搜索公交线路');
  const all: Record<string, number[]> = {};
  // Three rounds of typing and clearing give six times for '1' and three each for '12' and the
  // empty text.
  for (const t of ['1', '12', '1', '', '1', '12', '1', '', '1', '12', '1', '']) {
    const ms = await box.evaluate(async (node, text) => {
      const input = node as HTMLInputElement;
      // React notes values that are set on the element itself and would then ignore the event as
      // no change. The prototype's setter goes round that note.
      const set = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!;
      const start = performance.now();
      set.call(input, text);
      input.dispatchEvent(new Event('input', { bubbles: true }));
      // The timeout set inside the frame callback runs after that frame's work, so the time
      // includes drawing and not just the handler.
      await new Promise((r) => requestAnimationFrame(() => setTimeout(r)));
      return performance.now() - start;
    }, t);
    (all[t] ??= []).push(Math.round(ms));
  }
  console.log(count, JSON.stringify(all));
});
