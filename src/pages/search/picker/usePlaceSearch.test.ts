/*
 * Checks the place search hook against a mocked service and fake timers: which text and point each
 * request carries, when it leaves, and what follows a failure. The helpers move the clock inside
 * `act` and cut the recorded calls down to pairs of text and point.
 */
import { act, renderHook } from '@testing-library/react-native';

import { GetInputtipsNew } from '@/api/mapService';
import { toastUtil } from '@/components/overlay/toast';

import { usePlaceSearch } from './usePlaceSearch';

jest.mock('@/api/mapService', () => ({ GetInputtipsNew: jest.fn() }));
const service = jest.mocked(GetInputtipsNew);

beforeEach(() => {
  jest.useFakeTimers();
  service.mockReset().mockResolvedValue({ status: '1' });
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const asked = () => service.mock.calls.map(([query]) => [query.keywords, query.location]);

test('searches around the newest point, once the typing rests or at once', async () => {
  let centre: { lng: number; lat: number } | undefined;
  const { result } = renderHook(() => usePlaceSearch(() => centre));
  act(() => result.current.type('东'));
  await pass(350);
  // There is no point yet, so neither the typed text nor a load on mount gets as far as the
  // service.
  expect(asked()).toEqual([]);

  centre = { lng: 120, lat: 30 };
  // Each text restarts the pause of 350 ms one millisecond before its end. Of the three only the
  // last, an empty one, is searched for, and it goes out as a space.
  for (const text of ['东', '东站', '']) {
    act(() => result.current.type(text));
    await pass(349);
  }
  expect(asked()).toEqual([]);
  await pass(1);
  act(() => result.current.search('码头'));
  await pass(350);
  expect(asked()).toEqual([
    [' ', '120,30'],
    ['码头', '120,30'],
  ]);
  expect(result.current).toMatchObject({ text: '码头', pages: { rows: [], isComplete: true } });
});

test('a failure is told, and nothing is searched after closing', async () => {
  const tell = jest.spyOn(toastUtil, 'message').mockImplementation();
  service.mockResolvedValue({ status: '0' });
  const { result, unmount } = renderHook(() => usePlaceSearch(() => ({ lng: 120, lat: 30 })));
  await pass(0);
  expect(tell).toHaveBeenCalledWith('网络开小差了，请稍后再试');
  act(() => result.current.type('东'));
  unmount();
  await pass(350);
  // The one call is the load on mount; unmounting cancels the pause that the typed text began.
  expect(service).toHaveBeenCalledTimes(1);
});

test('the next page belongs to the rows on view, whatever was typed or dragged since', async () => {
  jest.spyOn(toastUtil, 'message').mockImplementation();
  const pois = Array.from({ length: 10 }, () => ({
    name: '东站',
    address: '',
    location: '120,30',
  }));
  service.mockResolvedValue({ status: '1', pois });
  let centre = { lng: 120, lat: 30 };
  const { result } = renderHook(() => usePlaceSearch(() => centre));
  await pass(0);

  centre = { lng: 121, lat: 31 };
  // Page one at the new point fails, so the blank query at 120,30 stays the answered one, and
  // `loadMore` asks with that.
  service.mockRejectedValueOnce(new Error('timeout'));
  act(() => result.current.search('码头'));
  await pass(0);
  await act(() => result.current.pages.loadMore());
  expect(asked()).toEqual([
    [' ', '120,30'],
    ['码头', '121,31'],
    [' ', '120,30'],
  ]);
});
