/*
 * Drives `useDeeds` through a rendered hook and counts what comes of each tap: `loads` for the
 * page's own loads, `sent` for takes that reach the request. Each test opens its own page, takes
 * under one key, and tells a request from a mere load by the two counts.
 */
import { act, renderHook } from '@testing-library/react-native';

import { RequestFailure, SUCCESS } from '@/api/envelope';

import { useDeeds } from './useDeeds';

const done = async () => ({ code: SUCCESS, data: 'gift' });
const lost = () => Promise.reject(new Error('timeout'));

/** A page whose loads answer or fail as the test says. */
async function openPage() {
  // An object the tests change in place: the hook keeps its first load function for good and
  // learns of `isDown` only through it.
  const page = { loads: 0, isDown: false, sent: 0 };
  const { result } = renderHook(() =>
    useDeeds(async () => (++page.loads, page.isDown ? undefined : page.loads)),
  );
  await act(async () => {});
  const take = (answer: typeof done | typeof lost) =>
    act(() =>
      result.current.justDone.once('take 1', () => {
        page.sent++;
        return answer() as ReturnType<typeof done>;
      }),
    );
  return { page, take, result };
}

it('takes once, and again only when a later load is on view', async () => {
  const { page, take, result } = await openPage();
  await act(() => Promise.all([take(done), take(done)]));
  expect(page.sent).toBe(1);
  await act(() => result.current.reload());
  expect(await take(done)).toEqual({ data: 'gift' });
  expect(page.sent).toBe(2);
});

it('after a refusal a tap counts; after a lost answer the rider first sees how things stand', async () => {
  const { page, take, result } = await openPage();
  await take(() => Promise.reject(new RequestFailure('已领完', '6006')));
  page.isDown = true;
  await take(lost);
  expect(result.current.justDone.has('take 1')).toBe(false);
  await take(done);
  // The refused and the lost take are the two requests; the tap after them sent nothing, as the
  // page still could not load.
  expect(page).toMatchObject({ sent: 2, loads: 3 });
  page.isDown = false;
  await take(done);
  expect(await take(done)).toBeDefined();
  expect(page).toMatchObject({ sent: 3, loads: 4 });
});
