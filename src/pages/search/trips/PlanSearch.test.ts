/*
 * Drives a plan search by hand to check what the rider sees when answers come late, fail or come
 * out of order. Each `open` builds its own search with a fake service that records every request
 * and settles it on command, so a test decides the order of the answers. Views are collected as
 * they are reported, and assertions read the newest one.
 */
import type { TripAnswer, TripRequest } from '@/api/tripRecords';

import type { Trip } from '../routes';

import { PlanSearch, type PlansView } from './PlanSearch';

const there = { start: { name: '市民广场' }, end: { name: '文化宫' } };
const back = { start: there.end, end: there.start };

/** A search whose answers come when the test gives them. */
function open(trip: Trip = there) {
  // Filled synchronously by `search`, so `asked[n]` exists as soon as the n-th call from 0 has
  // been made.
  const asked: (TripRequest & { answer: (answer?: TripAnswer) => Promise<void> })[] = [];
  const views: PlansView[] = [];
  const onFailure = jest.fn();
  const find = (request: TripRequest) =>
    new Promise<TripAnswer>((resolve, reject) => {
      const answer = async (data?: TripAnswer) => {
        if (data) resolve(data);
        else reject(new Error('refused'));
        // The search resumes in a microtask queued by the settling above. Waiting for a later one
        // lets it report before the test goes on.
        await Promise.resolve().then(() => {});
      };
      asked.push({ ...request, answer });
    });
  const search = new PlanSearch({ trip, strategy: 0 }, find, (view) => views.push(view), onFailure);
  void search.search();
  return { search, asked, view: () => views.at(-1)!, onFailure };
}

const plans = (...times: number[]): TripAnswer => ({
  startLat: '30.0',
  transferMethonVos: times.map((time) => ({ time })),
});
/**
 * Undefined while the view has no plans, which differs from an empty list.
 */
const times = ({ routes }: PlansView) => routes?.map(({ time }) => time);

test('every plan carries where the service found the ends', async () => {
  const { asked, view } = open();
  expect(view()).toMatchObject({ isSearching: true });
  await asked[0]!.answer(plans(25));
  expect(view().routes).toEqual([expect.objectContaining({ time: 25, startLat: '30.0' })]);
  expect(view().isSearching).toBeFalsy();
});

test('only the newest question is answered, or fails', async () => {
  const { search, asked, view, onFailure } = open();
  void search.search({ strategy: 1 });
  // Only the ends are swapped, so this third question keeps strategy 1 from the second.
  void search.swap();
  await asked[2]!.answer(plans(30));
  await asked[0]!.answer(plans(10));
  await asked[1]!.answer();
  expect(view()).toMatchObject({ trip: back, strategy: 1 });
  expect(times(view())).toEqual([30]);
  expect(onFailure).not.toHaveBeenCalled();
});

test('after a failure plans, ends and strategy fit together again', async () => {
  const { search, asked, view, onFailure } = open();
  await asked[0]!.answer();
  expect(view()).toMatchObject({ trip: there, strategy: 0 });
  expect(view().onRetry).toBeDefined();

  void search.search({ strategy: 2 });
  await asked[1]!.answer(plans(25));
  void search.swap();
  // Builds on the swap still under way, so the failing question differs from the answered one in
  // both ends and strategy.
  void search.search({ strategy: 1 });
  await asked[3]!.answer();
  expect(view()).toMatchObject({ trip: there, strategy: 2 });
  expect(times(view())).toEqual([25]);
  expect(onFailure).toHaveBeenCalledTimes(2);

  // Without changes it repeats the restored question, not the failed one.
  void search.search();
  expect(asked.at(-1)).toMatchObject({ method: '2', startName: '市民广场' });
});

test('an end to be chosen is not asked for, and nothing comes after closing', async () => {
  const empty = open({ start: {}, end: there.end });
  void empty.search.swap();
  expect(empty.view()).toEqual({ trip: { start: there.end, end: {} }, strategy: 0 });
  expect(empty.asked).toEqual([]);

  const { search, asked, view } = open();
  search.close();
  await asked[0]!.answer(plans(25));
  expect(view().routes).toBeUndefined();
});

test('with no plans to go back to, a failure leaves the rider’s choice', async () => {
  const { search, asked, view } = open();
  // An empty answer succeeds but leaves nothing to fall back on.
  await asked[0]!.answer(plans());
  void search.search({ strategy: 1, trip: back });
  await asked[1]!.answer();
  expect(view()).toMatchObject({ trip: back, strategy: 1 });
});
