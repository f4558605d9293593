/*
 * Checks how BgTimer hands out its limited event names and takes them back, with fake timers
 * moving the clock.
 */
import { BgTimer } from './BgTimer';
import { phone } from './standIn/phone';

beforeEach(() => jest.useFakeTimers());

it('counts down to its end, then leaves its name to the next timer', async () => {
  const ticks: number[] = [];
  const onEnd = jest.fn();
  // The 3 comes from countdown itself, before the timer starts; 2, 1 and 0 are the timer's three
  // ticks.
  const id = BgTimer.countdown(1000, 3, ({ remain }) => ticks.push(remain), onEnd);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ticks).toEqual([3, 2, 1, 0]);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(BgTimer.setTimeout(() => {}, 1000)).toBe(id);
  BgTimer.clear(id);
});

it('refuses more timers than the phone has, until one is cleared', () => {
  const tick = jest.fn();
  const ids = Array.from({ length: 10 }, () => BgTimer.setInterval(tick, 1000));
  expect(() => BgTimer.setInterval(tick, 1000)).toThrow('InBackTimer时钟数量已经超过最大数量！');

  BgTimer.clear(ids[4]!);
  // Sends a tick by hand after the clearing, to show that its listener is gone too.
  phone.emit('InBackTimer', ids[4]!, { remain: 1 });
  expect(tick).not.toHaveBeenCalled();
  expect(BgTimer.setInterval(tick, 1000)).toBe(ids[4]);
});
