/*
 * Drives the back key's handler against a plain array of screen names and a mocked warning.
 */
import { closeTopScreen } from './closeTopScreen';

let open: string[];
const warn = jest.fn();
const press = () =>
  closeTopScreen({ canGoBack: () => open.length > 1, goBack: () => void open.pop() }, warn);

beforeEach(() => warn.mockClear());

it('closes the screens above the first one without a warning', () => {
  open = ['MainTabPage', 'SettingPage', 'PhoneEditPage'];
  const pressBack = press();
  expect([pressBack(), pressBack()]).toEqual([true, true]);
  expect(open).toEqual(['MainTabPage']);
  expect(warn).not.toHaveBeenCalled();
});

it('warns on the first screen, and lets a press that follows within a second close the app', () => {
  jest.useFakeTimers();
  open = ['MainTabPage'];
  const pressBack = press();
  const pressAfter = (ms: number) => {
    jest.setSystemTime(Date.now() + ms);
    return pressBack();
  };
  // The second press comes 1001 ms after the first, too late, so it warns again and restarts the
  // wait. The third comes exactly 1000 ms after that warning, still counts, and returns false.
  expect([pressAfter(0), pressAfter(1001), pressAfter(1000)]).toEqual([true, true, false]);
  expect(warn).toHaveBeenCalledTimes(2);
  // A clock that was set back says nothing about the last press.
  expect(pressAfter(-60_000)).toBe(true);
});
