/*
 * Checks that late answers can't put wrong values on the tab: those of an earlier session, of an
 * older refresh, or of a closed follower. `loadMine` is replaced by a stub that records each
 * `take`, so a test can deliver news at any moment and in any order. The last test covers the date
 * rule for signing in again.
 */
import dayjs from 'dayjs';

import { store } from '@/app/store';
import { maySignInAgain } from '@/utils/maySignInAgain';

import { loadMine, type Take } from './loadMine';
import { nobody } from './Mine';
import { SessionFollower } from './SessionFollower';

// Keeps the module's other exports real and swaps `loadMine` alone.
jest.mock('./loadMine', () => ({ ...jest.requireActual('./loadMine'), loadMine: jest.fn() }));

/** Loads that end when the test says so. */
function startFollower() {
  let mine = nobody;
  const loads: { take: Take; end: () => void }[] = [];
  jest
    .mocked(loadMine)
    .mockImplementation((take) => new Promise<void>((end) => loads.push({ take, end })));
  const follower = new SessionFollower((update) => (mine = update(mine)));
  const refresh = async () => {
    const onNobody = jest.fn();
    // Not awaited, because the stubbed load stays pending until its `end` is called.
    void follower.refresh(onNobody);
    // Gives the session lookup time to finish, so that the load is recorded or `onNobody` has run.
    await new Promise((resolve) => setTimeout(resolve));
    return onNobody;
  };
  return { refresh, loads, follower, mine: () => mine };
}

beforeEach(() => store.save('token', 't-1'));

it('shows nothing of a rider who has left', async () => {
  const { refresh, loads, mine } = startFollower();
  expect(await refresh()).not.toHaveBeenCalled();
  loads[0]!.take({ points: 120, hasStaffMall: true });
  expect(mine()).toMatchObject({ points: 120, hasStaffMall: true });

  await store.delete('token');
  expect(await refresh()).toHaveBeenCalledTimes(1);
  expect(mine()).toEqual(nobody);

  await store.save('token', 't-2');
  await refresh();
  // This `take` belongs to 't-1', so the tab of 't-2' must ignore it.
  loads[0]!.take({ points: 120 });
  expect(mine()).toEqual({ ...nobody, session: 't-2' });
});

it('lets the newest refresh win, and none after the tab has closed', async () => {
  const { refresh, loads, follower, mine } = startFollower();
  await refresh();
  await refresh();
  loads[1]!.take({ points: 125 });
  // The older refresh answers last, and 125 must stay.
  loads[0]!.take({ points: 120 });
  expect(mine().points).toBe(125);
  follower.close();
  loads[1]!.take({ points: 0 });
  expect(mine().points).toBe(125);
});

// The calendar day decides, not 24 hours: at 07:00 a sign-in seven hours old, but from before
// midnight, no longer counts.
it.each([
  [undefined, true],
  ['2025-01-01 23:59:59', true],
  ['2025-01-02 00:00:01', false],
])('after a sign-in at %p the rider may sign in again: %p', (signTime, may) => {
  expect(maySignInAgain(signTime, dayjs('2025-01-02 07:00:00'))).toBe(may);
});
