/*
 * Checks that repeated calls of initServices start the SDKs once and otherwise only lead back to
 * the main frame. The flag and the promise behind this live as long as the modules, so the calls
 * build on each other.
 */
import { routerHelper } from '../navigation/routerHelper';

import { enterMain } from './enterMain';
import { initLocation } from './initLocation';
import { initSdksAndData } from './initSdksAndData';
import { initServices } from './initServices';

jest.mock('./initLocation', () => ({ initLocation: jest.fn() }));
jest.mock('./initSdksAndData', () => ({ initSdksAndData: jest.fn() }));
jest.mock('../push/startPush', () => ({ startPush: jest.fn() }));

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('a new window of the running app opens the main frame, and starts nothing twice', async () => {
  const substitute = jest.spyOn(routerHelper, 'substitute').mockReturnValue(true);
  initServices();
  initServices();
  await settle();
  expect(substitute).not.toHaveBeenCalled();

  // Settles mainEntered, for which the second call has been waiting; the clear then drops only
  // this direct substitution.
  enterMain();
  substitute.mockClear();
  initServices();
  await settle();
  expect(substitute).toHaveBeenCalledWith('FirstFFFBg', { name: 'MainTabPage' });
  expect(initLocation).toHaveBeenCalled();
  expect(initSdksAndData).toHaveBeenCalledTimes(1);
});
