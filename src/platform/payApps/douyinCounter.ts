/*
 * Takes a payment or a signing to the Douyin app and reports the outcome to the hand-over. Both
 * jobs go through `visit`, which asks whether the app is usable, calls it and turns its result
 * code into a word, 0 being success. Android answers in the call's own callback, iOS through a
 * native event.
 */
import type { Numeric } from '@/api/numeric';
import { toastUtil } from '@/components/overlay/toast';
import { parseRecord } from '@/utils/parseRecord';

import type { DouyinAvailability, DouyinPayOrder, DouyinResult } from '../douyin/DouyinSdk';
import { DyPayHandle } from '../DyPayHandle';
import { onNativeEvent } from '../nativeEvents';
import { OS } from '../os';

import { wordOf, type Counter, type HandOver } from './HandOver';

type Call = (answer: (result?: DouyinResult) => void) => void;

const codeOf = (answer?: DouyinResult) =>
  parseRecord<{ resultCode: Numeric }>(answer?.result).resultCode;

async function visit(call: Call, handOver: HandOver): Promise<void> {
  const availability = await new Promise<DouyinAvailability | undefined>((resolve) =>
    DyPayHandle.isDypayAppUsable(resolve),
  );
  // The hand-over may have closed while the phone was being asked, and the app must not open then.
  if (!handOver.isOpen()) return;
  if (availability?.isSupported !== true) {
    toastUtil.message('您还没有安装抖音App');
    return handOver.end({ outcome: 'missing' });
  }
  if (OS === 'android')
    return call((answer) => handOver.answered(wordOf(codeOf(answer), 0), answer));

  // Payments and signings share the one event.
  const take = (code?: Numeric) => handOver.answered(wordOf(code, 0), code);
  // Claimed before the call, so that an early event finds its listener. The callback's own answer
  // is ignored here.
  handOver.claim('returnDyData', onNativeEvent('DypayManager', 'returnDyData', take));
  call(() => {});
}

export const douyinCounter: Counter<DouyinPayOrder> = {
  pay: (order, handOver) => visit((answer) => DyPayHandle.pay(order, answer), handOver),
  sign: (request, handOver) => visit((answer) => DyPayHandle.payLater(request, answer), handOver),
};
