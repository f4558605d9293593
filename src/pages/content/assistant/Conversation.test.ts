/*
 * Runs a `Conversation` against the test gateway and compares what a rider would see, one string
 * per message. The network check is mocked as online, and a test that needs it offline overrides
 * it for one call.
 */
import { isOnline } from '@/platform/network';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';
import { plainText } from '../rich/RichBlock';

import { Conversation } from './Conversation';

jest.mock('@/platform/network', () => ({ isOnline: jest.fn(async () => true) }));

const CHAT = '/chat/app_chat/chat';

let gateway: Gateway;
let conversation: Conversation;

// A new gateway and conversation for each test, so that no message or queued answer carries over.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockReturnValue();
  gateway = connectGateway();
  conversation = new Conversation();
});

/**
 * Cards appear as their title in brackets and a waiting mark as "…", so one list shows both kind
 * and order.
 */
const shown = () =>
  conversation.current().messages.map((message) => {
    if (message.kind === 'text') return plainText(message.blocks);
    if (message.kind === 'card') return `[${message.card.title}]`;
    return message.kind === 'question' ? message.text : '…';
  });

it('asks with the trimmed question, no session and one header', async () => {
  // The blank question must not reach `fetch`: exactly one call is expected from two sends.
  const sent = jest.spyOn(globalThis, 'fetch');
  await conversation.sendMessage('  ');
  await conversation.sendMessage(' 我要充值 ');
  expect(sent.mock.calls.map(([, request]) => [request?.body, request?.headers])).toEqual([
    ['{"userID":null,"question":"我要充值"}', { 'Content-Type': 'application/json' }],
  ]);
  expect(shown()).toEqual(['我要充值', '[钱包充值]']);
});

it.each<[unknown, string[]]>([
  [{ type: 'function_jump', function_jump: { jump: '刷码' }, error: '**不行**' }, ['不行']],
  [{ type: 'function_jump', function_jump: { jump: 'constructor' } }, []],
  [{ type: 'bus_line', bus_line: null }, []],
  [{ type: 'plan_bus_line' }, []],
  [{ type: 'weather', response: '晴' }, []],
  [{ type: 'app_question', response: '可以' }, ['可以']],
  ['no *JSON*', ['no JSON']],
  ['', []],
  [null, []],
])('shows the answer %j as %j', async (answer, reply) => {
  // Strings go out as they are, to try answers that aren't JSON; other values are serialized, so
  // null is sent as the text "null".
  gateway.next(CHAT, { text: typeof answer === 'string' ? answer : JSON.stringify(answer) });
  await conversation.sendMessage('问');
  expect(shown()).toEqual(['问', ...reply]);
});

it('lets each question wait for its own answer, and one that fails leaves nothing', async () => {
  gateway.next(CHAT, { delay: 100, status: 502 });
  const slow = conversation.sendMessage('慢');
  await conversation.sendMessage('设置');
  // The second question is answered while the first still waits, so one mark is left.
  expect(shown().filter((text) => text === '…')).toHaveLength(1);
  await slow;
  expect(shown()).toEqual(['慢', '设置', '[设置]']);
});

it('sends nothing without a network', async () => {
  jest.mocked(isOnline).mockResolvedValueOnce(false);
  await conversation.sendMessage('问');
  expect([shown(), gateway.requests]).toEqual([['问', '网络连接失败，请检查网络设置'], []]);
});
