/*
 * Walks the prompt through refusal and acceptance against the real store, with the dialog and the
 * phone's settings mocked. The steps build on each other, as the store keeps its flags between the
 * calls.
 */
import { showDialog } from '@/components/overlay/dialog';
import { notifications } from '@/platform/notifications';

import { firstnotifee } from './firstnotifee';

jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));
jest.mock('@/platform/notifications', () => ({ notifications: { openSettings: jest.fn() } }));

/**
 * Returns the handler's promise, so that awaiting a press also waits for its writes to the store.
 */
const press = (text: string) =>
  jest
    .mocked(showDialog)
    .mock.lastCall?.[0].buttons.find((button) => button.text === text)
    ?.onPress?.();

it('asks each time, one dialog at once, until the rider has been to the settings', async () => {
  const action = jest.fn();
  await firstnotifee(action);
  await firstnotifee(action);
  expect(showDialog).toHaveBeenCalledTimes(1);

  await press('暂不使用');
  await firstnotifee(action);
  expect(showDialog).toHaveBeenCalledTimes(2);

  await press('去设置');
  expect(notifications.openSettings).toHaveBeenCalledTimes(1);
  expect(action).not.toHaveBeenCalled();

  await firstnotifee(action);
  expect(action).toHaveBeenCalledTimes(1);
  expect(showDialog).toHaveBeenCalledTimes(2);
});
