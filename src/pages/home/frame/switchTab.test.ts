/*
 * Runs switchTab with recording calls for one case per row: target index, login, tab on view and
 * the expected record.
 */
import { switchTab } from './switchTab';

const START = 'refreshBusTimerHandle_start';
const STOP = 'refreshBusTimerHandle_stop';

it.each([
  ['home', 0, false, 3, [START, 'select 0', 'keyboardDis']],
  ['lines, logged in', 1, true, 0, [STOP, 'select 1', 'keyboardDis']],
  ['lines, logged out: the home loop goes on', 1, false, 0, [STOP, START, 'login']],
  ['points, logged out, from another tab', 2, false, 3, [STOP, 'login']],
  ['points, logged in', 2, true, 0, [STOP, 'upJF', 'select 2', 'keyboardDis']],
  ['mine needs no login here', 3, false, 0, [STOP, 'select 3', 'changeUserData', 'keyboardDis']],
])('%s', async (_, index, loggedIn, selected, expected) => {
  // Events, selection and login go into one list, so the comparison also checks their order, such
  // as 'upJF' before the wallet is selected.
  const done: string[] = [];
  await switchTab(index, {
    selected: () => selected,
    emit: (event) => done.push(event),
    isUserLogin: async () => loggedIn,
    openLogin: () => done.push('login'),
    select: (next) => done.push(`select ${next}`),
  });
  expect(done).toEqual(expected);
});
