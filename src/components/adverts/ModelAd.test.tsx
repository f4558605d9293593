/*
 * Checks when `ModelAd` calls `onSuccess` and `onError`, both for pictures that the app draws and
 * for adverts left to the SDK. `open` sets the answer of the query and renders inside an overlay
 * host; fake timers then move the countdown on. `phone` records the calls to the native module and
 * can send its events, so the order of SDK operations is read from there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { queryAdvertByLocation } from '@/api/adverts';
import { phone } from '@/platform/standIn/phone';

import { OverlayHost } from '../overlay/OverlayHost';

import { ModelAd } from './ModelAd';

jest.mock('@/api/adverts', () => ({ queryAdvertByLocation: jest.fn() }));

const MODULE = 'AdvertModule';
const picture = { id: 1, coverImgContent: 'https://city.example/a.png' };
const sdkAdvert = {
  contentType: 2,
  advertGroupVos: [{ id: 1, material: { custom: '{"iOS":7}' } }],
};
/**
 * Given from the start, because `SafeAreaProvider` renders no children until it knows the insets,
 * and nothing measures them in a test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 667 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const onSuccess = jest.fn();
const onError = jest.fn();
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const sdkCalls = () => phone.calls.map((call) => call.operation);

async function open(data: object) {
  jest.mocked(queryAdvertByLocation).mockResolvedValue({ code: '9000', data });
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <OverlayHost>
        <ModelAd locationId="69" onSuccess={onSuccess} onError={onError} />
      </OverlayHost>
    </SafeAreaProvider>,
  );
  // No time has to pass; this only lets the resolved query reach the component.
  await pass(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Clearing the mocks doesn't reset `phone`. Its calls and a failure set by one test, such as `no
  // fill`, would otherwise carry over to the next.
  phone.calls = [];
  phone.answer(MODULE, 'load', undefined);
  phone.answer(MODULE, 'show', undefined);
});
afterEach(() => jest.useRealTimers());

it('is done at once where there is nothing to show', async () => {
  await open({ contentType: 1, advertGroupVos: [] });
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

it('counts down and closes by itself', async () => {
  await open({ contentType: 1, showTime: 3, advertGroupVos: [picture] });
  // Each number stands for a full second, so the 1 is still there until the third second is over.
  for (const left of [3, 2, 1]) {
    expect(screen.getByText(`${left}秒后关闭`)).toBeOnTheScreen();
    expect(onSuccess).not.toHaveBeenCalled();
    await pass(1000);
  }
  // The caller in this test removes nothing: the popup goes because `ModelAd` empties its own
  // record.
  expect(screen.queryByLabelText('关闭')).toBeNull();
  await pass(5000);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

// A missing `showTime` has to count as -1.
it.each([-1, undefined])('with a showTime of %s stays until the rider closes it', async (time) => {
  await open({ contentType: 1, showTime: time, advertGroupVos: [picture] });
  await pass(60_000);
  expect(screen.queryByText(/秒后关闭/)).toBeNull();
  fireEvent.press(screen.getByLabelText('关闭'));
  await pass(0);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(onSuccess).not.toHaveBeenCalled();
});

it('leaves an advert of the SDK to the SDK, until the rider has closed it', async () => {
  await open(sdkAdvert);
  await pass(100);
  // The first argument of `show` says which advert is meant; the event below has to carry the same
  // one to reach its listener.
  const { args } = phone.calls.find((call) => call.operation === 'show')!;
  expect(onSuccess).not.toHaveBeenCalled();
  act(() => phone.emit(MODULE, 'closed', args[0]));
  expect(onSuccess).toHaveBeenCalledTimes(1);
  // The `destroy` comes without an unmount, since the end of the advert already takes the SDK's
  // component away.
  expect(sdkCalls()).toEqual(['load', 'show', 'destroy']);
});

it('is done when the SDK has no advert', async () => {
  phone.answer(MODULE, 'load', new Error('no fill'));
  await open(sdkAdvert);
  await pass(100);
  expect(onError).toHaveBeenCalledTimes(1);
});

it('never shows an advert that loads after it was removed', async () => {
  await open(sdkAdvert);
  // The load has begun, but `open` hasn't waited for it to be followed by `show`.
  screen.unmount();
  await pass(100);
  expect(sdkCalls()).toEqual(['load', 'destroy']);
  // This one call comes from the cleanup of `ModelAd` itself.
  expect(onError).toHaveBeenCalledTimes(1);
});
