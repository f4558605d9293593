/*
 * Plays the server and the clock for `codeFeed` by hand. `scripted` holds each request open until
 * a test answers or fails it by number, and logs in `seen` what the feed shows or reports. Fake
 * timers drive the feed's own timer, whose ticks need the token that is saved before each test.
 */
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
    // A dash stands for no code: an empty list, or the feed after `forget`.
    show: (code) => seen.push(code ?? '-'),
    failed: () => seen.push('failed'),
  });
  // Advancing by nothing still lets pending promise callbacks run, so the feed has dealt with an
  // answer before the test goes on.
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

test('the rest of a list that a sleeping phone has outlived is not shown', async () => {
  const { feed, requests, seen, answer } = scripted();
  feed.every(60_000);
  feed.load();
  await answer(1, 'a', 'b', 'c');
  await jest.advanceTimersByTimeAsync(60_000);
  // Moves the date but fires no timer, as in sleep. At the next tick the list is over an hour old,
  // more than its 3 × 60,000 ms, so `step` loads instead of showing `c`.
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
  // Now at 89 s, past the 60 s that were due: one tick runs at once and sets the next for 149 s,
  // so 59 s later there is still no third request.
  await sleep(30_000);
  expect(seen).toEqual(['a']);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(requests).toHaveLength(2);
  feed.close();
  await sleep(600_000);
  expect(requests).toHaveLength(2);
});

test('a code stays until another one has come, however long the phone has slept', async () => {
  const { feed, seen, answer, fail } = scripted();
  feed.every(60_000);
  feed.load();
  await answer(1, 'a', 'b');
  await sleep(3_600_000);
  await fail(2);
  await store.delete('token');
  // Without a token the tick asks for nothing, but it still moves the due time on. That is why the
  // next request is number 3.
  await sleep(3_600_000);
  expect(seen).toEqual(['a', 'failed']);
  await store.save('token', 't-2');
  await sleep(60_000);
  await answer(3, 'c');
  expect(seen).toEqual(['a', 'failed', 'c']);
  feed.close();
});

test('an answer counts until a later request is answered', async () => {
  const { feed, seen, answer, fail } = scripted();
  [1, 2, 3, 4].forEach(feed.load);
  await answer(2, 'second');
  await answer(1, 'first');
  // A failure is reported without settling anything, so request 3, being later than 2, still
  // counts. Request 4 can't be answered after it has failed.
  await fail(4);
  await answer(3, 'third');
  await answer(4);
  expect(seen).toEqual(['second', 'failed', 'third']);
});

test('nothing counts that was asked before the question changed, or before the end', async () => {
  const { feed, requests, seen, answer, fail } = scripted();
  [1, 2, 3].forEach(feed.load);
  // Voids requests 1 to 3 and shows the dash; request 4 lies above that mark and counts. `close`
  // later raises the mark to infinity, which also stops the last `load`.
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
  // Advanced synchronously, so the tick is still waiting for the login check when `close` comes;
  // it must not load afterwards.
  jest.advanceTimersByTime(60_000);
  feed.close();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(requests).toHaveLength(2);
  expect(jest.getTimerCount()).toBe(0);
});
