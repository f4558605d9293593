/*
 * Runs both hooks against the test gateway: paging and failed loads for `useGuesses`, the order of
 * entries for `useBotTalk`. Toasts are silenced, since some replies fail on purpose.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { toastUtil } from '@/components/overlay/toast';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';
import { plainText } from '../rich/RichBlock';

import { useBotTalk, useGuesses } from './useBotTalk';

const QUESTIONS = '/universal/questionAi/v1/getQuestion';

let gateway: Gateway;

beforeEach(() => {
  jest.spyOn(toastUtil, 'message').mockReturnValue();
  jest.spyOn(toastUtil, 'fail').mockReturnValue();
  gateway = connectGateway();
});

/**
 * Returns once the first load has ended, whether well or badly. Replies meant for that load must
 * be queued before this is called.
 */
async function openGuesses() {
  const { result } = renderHook(useGuesses);
  await waitFor(() => expect(result.current.now.state).not.toBe('loading'));
  return result;
}

it('goes round the pages of top questions, and a late page overrules no newer one', async () => {
  const guesses = await openGuesses();
  gateway.next(QUESTIONS, { delay: 50 });
  // Both calls come from the same render, yet they ask for pages 2 and 3, because the page number
  // sits in a ref. Page 2 is the delayed one and must not replace page 3.
  await act(() => Promise.all([guesses.current.next(), guesses.current.next()]));
  expect(guesses.current.now).toMatchObject({ value: { records: [{ id: 11 }, { id: 12 }] } });
  await act(() => guesses.current.next());
  expect(gateway.requests.map(({ data }) => data)).toEqual(
    ['1', '2', '3', '1'].map((current) => ({ parentId: '0', current, size: '5' })),
  );
});

it('tells top questions that failed from none, and keeps those on view', async () => {
  gateway.next(QUESTIONS, { code: '5' }, { data: { total: 0 } }, { code: '5' });
  const guesses = await openGuesses();
  expect(guesses.current.now).toEqual({ state: 'failed' });
  await act(() => guesses.current.reload());
  await act(() => guesses.current.next());
  // The last load failed, so this is still the value of the second, kept as the whole page and
  // without `records`.
  expect(guesses.current.now).toEqual({ state: 'there', value: { total: 0 } });
});

it('answers once the follow-ups are there, and shows a title as the text that it is', async () => {
  const talk = renderHook(useBotTalk).result;
  gateway.next(QUESTIONS, { code: '5', message: '系统繁忙' });
  await act(() => talk.current.ask({ id: 1, title: '<b>问</b>', content: '答' }));
  // A separate `act` for each question lets `talk.current` render anew in between.
  await act(() => talk.current.ask({ id: 102, title: '其他', content: '' }));
  const said = talk.current.entries.map((one) => [
    one.from,
    plainText(one.blocks),
    one.followUps.length,
  ]);
  expect(said.slice(1)).toEqual([
    ['rider', '<b>问</b>', 0],
    ['rider', '其他', 0],
    ['bot', '没有答案哦,猜您想问其他', 3],
  ]);
});
