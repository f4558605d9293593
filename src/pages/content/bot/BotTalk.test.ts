/*
 * Drives BotTalk against the test gateway, with the toasts silenced, and checks paging, failed
 * loads and the order of the conversation.
 */
import { toastUtil } from '@/components/overlay/toast';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';
import { plainText } from '../rich/RichBlock';

import { BotTalk } from './BotTalk';

const QUESTIONS = '/universal/questionAi/v1/getQuestion';

let gateway: Gateway;
let talk: BotTalk;

beforeEach(() => {
  jest.spyOn(toastUtil, 'message').mockReturnValue();
  jest.spyOn(toastUtil, 'fail').mockReturnValue();
  gateway = connectGateway();
  talk = new BotTalk();
});

it('goes round the pages of top questions, and a late page overrules no newer one', async () => {
  await talk.loadGuesses();
  // The delay holds back page 2, the first of the two calls, so page 3 arrives before it.
  // Questions 11 and 12 belong to page 3 and must stay.
  gateway.next(QUESTIONS, { delay: 50 });
  await Promise.all([talk.nextGuesses(), talk.nextGuesses()]);
  expect(talk.current().guesses).toMatchObject({ value: [{ id: 11 }, { id: 12 }] });
  await talk.nextGuesses();
  expect(gateway.requests.map(({ data }) => data)).toEqual(
    ['1', '2', '3', '1'].map((current) => ({ parentId: '0', current, size: '5' })),
  );
});

it('tells top questions that failed from none, and keeps those on view', async () => {
  // One reply for each load below: a failure, a success without records, and a failure that must
  // leave the empty list standing.
  gateway.next(QUESTIONS, { code: '5' }, { data: { total: 0 } }, { code: '5' });
  await talk.loadGuesses();
  expect(talk.current().guesses).toEqual({ state: 'failed' });
  await talk.loadGuesses();
  await talk.nextGuesses();
  expect(talk.current().guesses).toEqual({ state: 'there', value: [] });
});

it('answers once the follow-ups are there, and shows a title as the text that it is', async () => {
  gateway.next(QUESTIONS, { code: '5', message: '系统繁忙' });
  await talk.ask({ id: 1, title: '<b>问</b>', content: '答' });
  await talk.ask({ id: 102, title: '其他', content: '' });
  const said = talk
    .current()
    .entries.map((one) => [one.from, plainText(one.blocks), one.followUps.length]);
  // The slice drops the welcome. Question 1 has no bot row, because its follow-ups failed to load.
  expect(said.slice(1)).toEqual([
    ['rider', '<b>问</b>', 0],
    ['rider', '其他', 0],
    ['bot', '没有答案哦,猜您想问其他', 3],
  ]);
});
