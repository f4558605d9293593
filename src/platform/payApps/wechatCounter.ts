import { sameCode } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';

import { OS } from '../os';
import type { WechatPayOrder } from '../wechat/WechatSdk';
import { WechatHelper } from '../WechatHelper';

import type { Counter, HandOver } from './HandOver';

function awaitEvent(event: 'onWeiXinPayOver' | 'onSigned', success: string, handOver: HandOver) {
  const take = (payload: string) => handOver.answered(sameCode(payload, success), payload);
  handOver.claim(event, eventBus.addListener(event, take));
}

/** On Android the helper answers nothing at all where WeChat is missing, and has said so. */
function takeAnswer(isDone: boolean, answer: unknown, handOver: HandOver) {
  if (answer === undefined) handOver.end({ outcome: 'missing' });
  else handOver.answered(isDone, answer);
}

export const wechatCounter: Counter<WechatPayOrder> = {
  async pay(order, handOver) {
    if (OS === 'ios') awaitEvent('onWeiXinPayOver', '1', handOver);
    const answer = await WechatHelper.onPay(order);
    if (OS === 'android') takeAnswer(sameCode(answer?.errCode, 0), answer, handOver);
  },

  async sign(request, handOver) {
    if (OS === 'ios') awaitEvent('onSigned', '9000', handOver);
    const answer = await WechatHelper.onSigned(request);
    if (OS === 'android') takeAnswer(sameCode(answer?.code, '9000'), answer, handOver);
  },
};
