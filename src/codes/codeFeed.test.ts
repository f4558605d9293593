import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';

import { codeFeed } from './codeFeed';

/** Requests by number, to be answered in any order, and what came of them. */
function scripted() {
  const requests: { answer: (codes: string[]) => void; fail: () => void }[] = [];
  const seen: string[] = [];
  const feed = codeFeed<string>({
    load: () =>
      new Promise((answer, reject) => {
        requests.push({ answer, fail: () => reject(new Error(`${requests.length}`)) });
      }),
    show: (code) => seen.push(code ?? '-'),
    failed: () => seen.push('failed'),
  });
  const settle = () => jest.advanceTimersByTimeAsync(0);
  return {
    feed,
    requests,
    seen,
    answer: (number: number, ...codes: string[]) => (requests[number - 1]!.answer(codes), settle()),
    fail: (number: number) => (requests[number - 1]!.fail(), settle()),
  };
}

beforeEach(async () => {
  jest.useFakeTimers();
  await store.save('token', 't-1');
});
afterEach(() => jest.useRealTimers());

test('a list is used up before the next request', async () => {
  const { feed, requests, seen, answer } = scripted();
  feed.load();
  await answer(1, 'a', 'b');
  feed.step();
  expect(requests).toHaveLength(1);
  feed.step();
  await answer(2);
  feed.step();
  expect(requests).toHaveLength(3);
  expect(seen).toEqual(['a', 'b', '-']);
});

test('codes that a sleeping phone has kept are not shown any more', async () => {
  const { feed, requests, seen, answer } = scripted();
  feed.every(60_000);
  feed.load();
  await answer(1, 'a', 'b', 'c');
  await jest.advanceTimersByTimeAsync(60_000);
  jest.setSystemTime(Date.now() + 3_600_000);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(requests).toHaveLength(2);
  expect(seen).toEqual(['a', 'b']);
});

async function sleep(ms: number): Promise<void> {
  jest.setSystemTime(Date.now() + ms);
  eventBus.emit('upDateTimeOut');
  await jest.advanceTimersByTimeAsync(0);
}

test('a phone that wakes up gets the code that was due, once', async () => {
  const { feed, requests, seen, answer } = scripted();
  feed.every(60_000);
  feed.load();
  await answer(1, 'a');
  await sleep(59_000);
  expect(requests).toHaveLength(1);
  await sleep(30_000);
  expect(seen).toEqual(['a']);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(requests).toHaveLength(2);
  feed.close();
  await sleep(600_000);
  expect(requests).toHaveLength(2);
});

test('nobody holds out a code that a sleeping phone has kept for long', async () => {
  const { feed, seen, answer, fail } = scripted();
  feed.every(60_000);
  feed.load();
  await answer(1, 'a');
  await sleep(600_000);
  await fail(2);
  expect(seen).toEqual(['a', '-', 'failed']);
  // Back from the settings, with a network.
  await sleep(1000);
  await answer(3, 'b');
  feed.close();
});

test('a code that only the rider renews goes after a while; a missing one is asked for', async () => {
  const { feed, requests, seen, answer, fail } = scripted();
  feed.load();
  await fail(1);
  feed.renew();
  await answer(2, 'a');
  feed.renew();
  expect(requests).toHaveLength(2);
  jest.setSystemTime(Date.now() + 120_001);
  feed.renew();
  await answer(3, 'b');
  expect(seen).toEqual(['failed', 'a', '-', 'b']);
});

test('a guest’s last code runs out, and no other is asked for', async () => {
  const { feed, requests, seen, answer } = scripted();
  feed.every(60_000);
  feed.load();
  await answer(1, 'a');
  await store.delete('token');
  await jest.advanceTimersByTimeAsync(180_000);
  expect(seen).toEqual(['a', '-', 'failed']);
  expect(requests).toHaveLength(1);
  feed.close();
});

test('an answer counts until a later request is answered', async () => {
  const { feed, seen, answer, fail } = scripted();
  [1, 2, 3, 4].forEach(feed.load);
  await answer(2, 'second');
  await answer(1, 'first');
  await fail(4);
  await answer(3, 'third');
  await answer(4);
  expect(seen).toEqual(['second', 'failed', 'third']);
});

test('nothing counts that was asked before the question changed, or before the end', async () => {
  const { feed, requests, seen, answer, fail } = scripted();
  [1, 2, 3].forEach(feed.load);
  feed.forget();
  feed.load();
  await answer(1, 'old');
  await fail(2);
  await answer(4, 'new');
  feed.load();
  feed.close();
  await answer(5, 'late');
  await fail(3);
  feed.load();
  expect(requests).toHaveLength(5);
  expect(seen).toEqual(['-', 'new']);
});

test('one timer steps on while somebody is logged in, and ends with the feed', async () => {
  const { feed, requests } = scripted();
  const run = jest.fn();
  feed.every(1000, run);
  feed.every(60_000);
  await jest.advanceTimersByTimeAsync(120_000);
  expect(run).not.toHaveBeenCalled();
  expect(requests).toHaveLength(2);

  await store.delete('token');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(requests).toHaveLength(2);

  await store.save('token', 't-2');
  jest.advanceTimersByTime(60_000);
  feed.close();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(requests).toHaveLength(2);
  expect(jest.getTimerCount()).toBe(0);
});
