/*
 * Feeds `BannerAd` with prepared answers to the advert query and reads the outcome from the
 * buttons on the screen. `open` queues an answer, renders and lets 100 ms pass; a test may then
 * queue another and emit `refreshAdvert`. Answers are used up in the order they were queued, so
 * each has to be there before the event that asks for it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { queryAdvertByLocation } from '@/api/adverts';
import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';
import { phone } from '@/platform/standIn/phone';

import { RemoteImage } from '../RemoteImage';

import { BannerAd } from './BannerAd';

jest.mock('@/api/adverts', () => ({ queryAdvertByLocation: jest.fn() }));

const onFeedAdClose = jest.fn();
/**
 * The async form lets promises settle between the timers, and `act` applies the state they set.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * One name serves for the address and for the advert's name, by which the tests find the button.
 */
const pictures = (...names: string[]) => ({
  contentType: 1,
  advertGroupVos: names.map((advertName, id) => ({
    id,
    coverImgContent: `https://city.example/${advertName}.png`,
    material: { advertName },
  })),
});
const sdkBanner = (custom: string) => ({
  contentType: 2,
  advertGroupVos: [{ id: 1, material: { custom } }],
});

/**
 * Serves a single query. The delay in `after` lets a test have an earlier query answered later
 * than a newer one.
 */
const answer = (data: object, after = 0) =>
  jest
    .mocked(queryAdvertByLocation)
    .mockImplementationOnce(
      () => new Promise((resolve) => setTimeout(() => resolve({ code: '9000', data }), after)),
    );

async function open(data: object, after?: number) {
  answer(data, after);
  render(<BannerAd locationId="67" onFeedAdClose={onFeedAdClose} />);
  await pass(100);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

it('asks again when the rider changes the advert switch', async () => {
  await open(pictures('甲', '乙'));
  expect(screen.getByRole('button', { name: '乙' })).toBeOnTheScreen();

  await store.save('splashAdEnabled', false);
  answer(pictures('丙'), 1000);
  act(() => eventBus.emit('refreshAdvert'));
  // Half of the delay has passed: the old pictures have to be gone although the new ones aren't
  // there yet.
  await pass(500);
  expect(screen.queryAllByRole('button')).toEqual([]);
  await pass(500);
  expect(screen.getByRole('button', { name: '丙' })).toBeOnTheScreen();
  // The store outlives the test, so the switch is taken out again for those that follow.
  await store.delete('splashAdEnabled');
});

it('keeps the newest answer, whichever comes last', async () => {
  // This answer needs 2000 ms, of which `open` lets 100 pass. The second query is answered at
  // once, so the old answer arrives last and must be dropped.
  await open(pictures('旧'), 2000);
  answer(pictures('新'));
  act(() => eventBus.emit('refreshAdvert'));
  await pass(3000);
  expect(screen.getByRole('button')).toHaveAccessibleName('新');
});

it('takes no room for a picture that is not there', async () => {
  const { contentType, advertGroupVos } = pictures('甲', '乙');
  // The advert with id 9 has no address, so three adverts make two buttons.
  await open({ contentType, advertGroupVos: [{ id: 9 }, ...advertGroupVos] });
  expect(screen.getAllByRole('button')).toHaveLength(2);
  // Image 0 is the copy of the last picture that the carousel puts in front; image 1 is the first
  // real one.
  fireEvent(screen.UNSAFE_getAllByType(RemoteImage)[1]!, 'error');
  expect(screen.getByRole('button')).toHaveAccessibleName('乙');
  // A single picture still has a copy on either side, so the real one is at 1 again.
  fireEvent(screen.UNSAFE_getAllByType(RemoteImage)[1]!, 'error');
  expect(screen.toJSON()).toBeNull();
});

it.each([
  ['has no placement', '{', undefined],
  ['does not load', '{"iOS":"i1"}', new Error('no fill')],
])('tells its owner when a banner of the SDK %s', async (_, custom, loading) => {
  phone.answer('AdvertModule', 'load', loading);
  await open(sdkBanner(custom));
  await pass(100);
  expect(onFeedAdClose).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();
});

it('leaves no timer and no listener behind', async () => {
  // The bus is shared, so the count is compared with the one from before the render and not with
  // 0.
  const listeners = eventBus.listenerCount();
  await open(pictures('甲', '乙'));
  screen.unmount();
  expect(jest.getTimerCount()).toBe(0);
  expect(eventBus.listenerCount()).toBe(listeners);
});
