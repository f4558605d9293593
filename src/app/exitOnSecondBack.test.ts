/*
 * Drives the back-key handler on a faked clock, so that each press falls an exact number of
 * milliseconds after the one before.
 */
import { exitOnSecondBack } from './exitOnSecondBack';

it('warns at the first press, and lets one that follows within a second close the app', () => {
  jest.useFakeTimers();
  const warn = jest.fn();
  const press = exitOnSecondBack(() => true, warn);
  const pressAfter = (ms: number) => {
    jest.setSystemTime(Date.now() + ms);
    return press();
  };
  // 1001 ms is just too late and warns afresh; the 1000 ms then count from that second warning,
  // and the limit itself still closes.
  expect([pressAfter(0), pressAfter(1001), pressAfter(1000)]).toEqual([true, true, false]);
  expect(warn).toHaveBeenCalledTimes(2);
  // A clock that was set back says nothing about the last press.
  expect(pressAfter(-60_000)).toBe(true);
});

it('leaves the key to the screen on top', () => {
  const warn = jest.fn();
  expect(exitOnSecondBack(() => false, warn)()).toBe(false);
  expect(warn).not.toHaveBeenCalled();
});
