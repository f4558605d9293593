import { RequestFailure } from './envelope';
import { sendOnce } from './sendOnce';

const lost = () => Promise.reject(new RequestFailure('网络开小差了'));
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

test('as long as nobody can say whether it stands, it is not sent again', async () => {
  const send = sendOnce<string>();
  await expect(send('a', lost, lost)).rejects.toThrow();
  const again = jest.fn(never);
  const tryAgain = () => expect(send('a', again, lost)).rejects.toThrow('网络');
  await tryAgain();
  await tryAgain();
  expect(again).not.toHaveBeenCalled();
});
