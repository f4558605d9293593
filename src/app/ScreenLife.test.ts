/*
 * The tests put a `ScreenLife` through losing the front, regaining it and closing, and read from
 * `seen` which steps still came through. A step that is due while another screen lies on top is
 * either held back or dropped, and closing ends both kinds.
 */
import { eventBus } from './eventBus';
import { after, screenForTest } from './screenForTest';

it('goes back by itself, but never from a screen that the rider has opened or left', async () => {
  const { screen, seen } = await screenForTest();
  void screen.goBackAfter(2000);
  screen.setInFront(false);
  await after(2000);
  expect(seen).toEqual([]);
  screen.setInFront(true);
  await after();
  expect(seen).toEqual(['back']);

  void screen.goBackAfter(2000);
  screen.close();
  await after(2000);
  expect(seen).toEqual(['back']);
});

it('stops whatever waits for it when it closes, and takes its boxes along', async () => {
  const { screen, shown, seen } = await screenForTest();
  let answer!: () => void;
  const call = new Promise<void>((resolve) => (answer = resolve));
  const steps: Record<string, Promise<unknown>> = {
    answer: screen.whileOpen(call),
    box: screen.withProgress('加载中', call),
    wait: screen.wait(1000),
    return: screen.returned(),
    top: screen.untilInFront().then(() => screen.wait(10)),
    leave: screen.goBackAfter(1000),
  };
  // A step adds its name only if it ends, so an empty `seen` shows that none did.
  for (const [name, step] of Object.entries(steps)) void step.then(() => seen.push(name));
  screen.ask({ title: '确定吗', buttons: [] });
  await after();
  expect(shown()).toEqual(['加载中', '确定吗']);

  screen.close();
  answer();
  eventBus.emit('upDateTimeOut');
  await after(2000);
  expect([...shown(), ...seen]).toEqual([]);
  expect([screen.isOpen(), screen.isOnTop(), screen.closing.aborted]).toEqual([false, false, true]);
});

it('takes no step to another screen from under one', async () => {
  const { screen, seen } = await screenForTest();
  screen.setInFront(false);
  screen.goBack();
  screen.toMainTabs();
  // Unlike `goBackAfter`, these steps are dropped and not queued: coming back to the front must
  // not replay them.
  screen.setInFront(true);
  await after();
  expect(seen).toEqual([]);
});
