/*
 * Pins down the two decisions that depend on time: whether a sale item is open, and which button
 * an exchange item gets. Both tests share one item that costs 50 points and one two-hour window.
 */
import { exchangeButton, isOnSale } from './charm';

const [START, END] = ['2025-03-08 10:00:00', '2025-03-08 12:00:00'];
const INSIDE = '2025-03-08 10:00:01';
const item = {
  missionId: 1,
  missionGroupCode: 43,
  customObj: '{"points":"50"}',
  cycleStartTime: START,
  cycleEndTime: END,
};

// The last case leaves out nowTime, so the device's clock decides, which is why the end is moved
// far ahead.
it('judges a sale by the server’s clock, without its first and last moment', () => {
  const open = [START, INSIDE, END].map((nowTime) => isOnSale({ nowTime }, item));
  expect(open).toEqual([false, true, false]);
  expect(isOnSale({}, { ...item, cycleEndTime: '2999-01-01 00:00:00' })).toBe(true);
});

// Statuses come as text and as numbers. The pair of 50 and 49 points marks the price limit, and
// the rows with 0 points at END show that claiming and viewing need neither points nor an open
// window.
it.each([
  ['0', 50, INSIDE, { label: '兑换', does: 'exchange' }],
  [0, 49, INSIDE, { label: '兑换' }],
  [0, 50, END, { label: '兑换' }],
  ['1', 0, END, { label: '兑换', does: 'take' }],
  [3, 0, END, { label: '去查看', does: 'view' }],
  [2, 50, INSIDE, undefined],
  ['', 50, INSIDE, undefined],
])('offers an item at status %j, with %d points at %s', (runStatus, points, nowTime, button) => {
  const group = { nowTime, actStartTime: START, actEndTime: END };
  const status = { userMissionStList: [{ missionId: 1, missionGroupCode: 43, runStatus }] };
  expect(exchangeButton(item, { group, status }, points)).toEqual(button);
});
