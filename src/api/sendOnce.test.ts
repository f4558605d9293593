/*
 * Checks `sendOnce` by which callbacks run and whose text comes back. A first try leaves its key
 * open or settled, and a second try on the same `send` then shows which. That state lives inside
 * each `send`, so every case makes its own.
 */
import { store } from '@/app/store';

import { RequestFailure } from './envelope';
import { sendOnce } from './sendOnce';

const lost = () => Promise.reject(new RequestFailure('网络开小差了'));
/**
 * Unlike `lost` it carries a code, which settles the question, so the next try sends without
 * asking.
 */
const refused = () => Promise.reject(new RequestFailure('已满', '5000'));
const never = () => new Promise<string>(() => {});

test.each([
  ['a lost answer', lost, 'a', '第一次', ['find']],
  ['a lost answer, where nothing stands', lost, 'a', undefined, ['find', 'send']],
  ['a screen that has closed before the answer', never, 'a', '第一次', ['find']],
  ['other content', lost, 'b', '第一次', ['send']],
  ['a refusal', refused, 'a', '第一次', ['send']],
])('after %s the next try asks and sends as it should', async (_, first, next, stands, calls) => {
  const send = sendOnce<string>();
  void send('a', first, never).catch(() => undefined);
  // Lets the first try get past its store read and record its outcome; `never` can't be awaited.
  await new Promise((resolve) => setTimeout(resolve));

  const made: string[] = [];
  const step = (name: string, answer?: string) => async () => {
    made.push(name);
    return answer;
  };
  const done = await send(
    next,
    step('send', '第二次') as () => Promise<string>,
    step('find', stands),
  );
  expect(made).toEqual(calls);
  expect(done).toBe(calls.includes('send') ? '第二次' : '第一次');
});

test('a server that never says whether it stands holds the rider up twice, not for good', async () => {
  const send = sendOnce<string>();
  const again = jest.fn(async () => '第二次');
  await expect(send('a', lost, lost)).rejects.toThrow();
  await expect(send('a', again, lost)).rejects.toThrow('网络');
  await expect(send('a', again, refused)).rejects.toThrow('已满');
  // Three tries, one send: a failed `find` rejects before sending, and a refused one counts as a
  // silence too. With two silences counted, the fourth try sends.
  expect(again).not.toHaveBeenCalled();
  await expect(send('a', again, lost)).resolves.toBe('第二次');
});

test('each rider and each content has a question of its own', async () => {
  const send = sendOnce<string>();
  const find = jest.fn(async () => '第一次');
  const made = async () => '第二次';
  await store.save('userId', 1001);
  await expect(send('a', lost, find)).rejects.toThrow();
  await send('b', made, find);
  await store.save('userId', 1002);
  await send('a', made, find);
  expect(find).not.toHaveBeenCalled();
  // Rider 1001's question about 'a' is still open, untouched by the two sends between.
  await store.save('userId', 1001);
  await expect(send('a', made, find)).resolves.toBe('第一次');
});
