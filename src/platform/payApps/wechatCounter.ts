/*
 * Hands payments and signings to WeChat and reports what came of them. On iOS the answer is an
 * event on the app's bus, and what the helper returns is ignored; on Android the helper's return
 * value is the answer.
 */
import { eventBus } from '@/app/eventBus';

import { OS } from '../os';
import type { WechatPayOrder } from '../wechat/WechatSdk';
import { WechatHelper } from '../WechatHelper';

import { wordOf, type Counter, type HandOver, type Word } from './HandOver';

function awaitEvent(event: 'onWeiXinPayOver' | 'onSigned', success: string, handOver: HandOver) {
  const take = (payload: string) => handOver.answered(wordOf(payload, success), payload);
  handOver.claim(event, eventBus.addListener(event, take));
}

/** On Android the helper answers nothing at all where WeChat is missing, and has said so. */
function takeAnswer(answer: unknown, word: Word, handOver: HandOver) {
  // Only undefined means missing: null goes on as an answer without a code.
  if (answer === undefined) handOver.end({ outcome: 'missing' });
  else handOver.answered(word, answer);
}

export const wechatCounter: Counter<WechatPayOrder> = {
  async pay(order, handOver) {
    // Listens before WeChat opens, so that an early event is not lost.
    if (OS === 'ios') awaitEvent('onWeiXinPayOver', '1', handOver);
    const answer = await WechatHelper.onPay(order);
    if (OS === 'android') takeAnswer(answer, wordOf(answer?.errCode, 0), handOver);
  },

  async sign(request, handOver) {
    if (OS === 'ios') awaitEvent('onSigned', '9000', handOver);
    const answer = await WechatHelper.onSigned(request);
    if (OS === 'android') takeAnswer(answer, wordOf(answer?.code, '9000'), handOver);
  },
};
