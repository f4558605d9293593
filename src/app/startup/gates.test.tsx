import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { queryAgreementStatus, upgradeVersion } from '@/api/universal';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { exitApp } from '@/platform/exitApp';

import { store } from '../store';

import { checkAgreementUpdates } from './checkAgreementUpdates';
import { runConsentGate } from './runConsentGate';
import { UpVersion } from './UpVersion';

jest.mock('@/platform/exitApp', () => ({ exitApp: jest.fn() }));
jest.mock('@/api/universal', () => ({
  queryAgreementStatus: jest.fn(),
  readAgreementConfirm: async () => {},
  upgradeVersion: jest.fn(),
}));
jest.mock('./initServices', () => ({ initServices: jest.fn() }));

const button = (name: string) => screen.getByRole('button', { name });

beforeEach(() => void render(<OverlayHost />));

test('a phone that keeps the app after 暂不使用 still asks when its rider comes back', async () => {
  await act(runConsentGate);
  await act(async () => fireEvent.press(button('暂不使用')));
  expect(exitApp).toHaveBeenCalledTimes(1);
  expect(await store.get('userOnceOpen')).toMatchObject({ agree: '2' });
  expect(button('同意')).toBeTruthy();
});

test.each(['before', 'after'])(
  'start-up goes on though a return to the app asks %s it, and is answered last',
  async (order) => {
    await store.save('token', 't');
    const answers: Record<string, () => void> = {};
    const open = jest.fn();
    const ask = (name: string, goOn?: () => void) => {
      const data = [{ type: 1, status: '0' }];
      const answer = new Promise<{ code: string; data: typeof data }>((resolve) => {
        answers[name] = () => resolve({ code: '9000', data });
      });
      jest.mocked(queryAgreementStatus).mockReturnValueOnce(answer);
      return act(async () => void checkAgreementUpdates(goOn));
    };
    if (order === 'before') await ask('return');
    await ask('start', open);
    if (order === 'after') await ask('return');

    await act(async () => answers.start!());
    await act(async () => answers.return!());
    await act(async () => fireEvent.press(button('同意')));
    expect(open).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('《服务协议》')).toBeNull();
  },
);

test('nothing starts before a slow server has answered about the version and the agreements', async () => {
  jest.useFakeTimers();
  const slow = <T,>(data: T) =>
    new Promise<{ code: string; data: T }>((resolve) => {
      setTimeout(() => resolve({ code: '9000', data }), 9000);
    });
  jest.mocked(upgradeVersion).mockReturnValue(slow({ apkAddress: '' }));
  jest.mocked(queryAgreementStatus).mockImplementation(() => slow([{ type: 1, status: '0' }]));
  await store.save('token', 't');
  const open = jest.fn();
  await act(async () => {
    void UpVersion(() => checkAgreementUpdates(open));
    await jest.advanceTimersByTimeAsync(17_900);
  });
  expect(screen.queryByText('《服务协议》')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(open).not.toHaveBeenCalled();
  await act(async () => fireEvent.press(button('同意')));
  expect(open).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('changed agreements help nobody past a version that is no longer accepted', async () => {
  const data = { apkAddress: '/app.apk' };
  jest.mocked(upgradeVersion).mockResolvedValue({ code: '9000', data });
  const changed = [{ type: 1, status: '0' }];
  jest.mocked(queryAgreementStatus).mockResolvedValue({ code: '9000', data: changed });
  await store.save('token', 't');

  await act(() => UpVersion(() => {}));
  await act(() => checkAgreementUpdates());
  expect(screen.getByText('《服务协议》')).toBeTruthy();
  expect(screen.getByText('版本更新', { includeHiddenElements: true })).toBeTruthy();

  // Whoever tries again is still held, whatever the server says then.
  jest.mocked(upgradeVersion).mockRejectedValue(new Error('offline'));
  const open = jest.fn();
  await act(() => UpVersion(open));
  expect(open).not.toHaveBeenCalled();
});
