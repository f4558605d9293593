import { onAppActive } from '../appState';
import { OS } from '../os';

import { alipayCounter } from './alipayCounter';
import { douyinCounter } from './douyinCounter';
import { HandOver } from './HandOver';
import type { Agreement, PayAppOrder, PayAppResult } from './PayApp';
import { wechatCounter } from './wechatCounter';

const counters = { alipay: alipayCounter, wechat: wechatCounter, douyin: douyinCounter };

/** On Android an answer comes along with the rider, who is not kept waiting for one that doesn't. */
const ANSWER_DUE_MS = 1000;

type Start = (handOver: HandOver) => Promise<void>;

const run = (start: Start, signal: AbortSignal, onTaken?: () => void) =>
  new Promise<PayAppResult>((resolve) => {
    const handOver = new HandOver(signal, resolve, onTaken);
    if (!handOver.isOpen()) return;
    if (OS === 'android') takeWhenBack(handOver);
    start(handOver).then(
      () => handOver.taken(),
      (failure: unknown) => handOver.end({ outcome: 'unclear', answer: failure }),
    );
  });

function pay(order: PayAppOrder, handOver: HandOver): Promise<void> {
  if (order.app === 'alipay') return alipayCounter.pay(order.order, handOver);
  if (order.app === 'wechat') return wechatCounter.pay(order.order, handOver);
  return douyinCounter.pay(order.order, handOver);
}

function takeWhenBack(handOver: HandOver): void {
  const returns = onAppActive(() => setTimeout(() => handOver.taken(), ANSWER_DUE_MS));
  handOver.own(() => returns.remove());
}

/** Hands an order to its pay app. Never rejects, and asks no server. See `PayApps` for `onTaken`. */
export const payInApp = (order: PayAppOrder, signal: AbortSignal, onTaken?: () => void) =>
  run((handOver) => pay(order, handOver), signal, onTaken);

/** As `payInApp`, for a password-free agreement. */
export const signInApp = ({ app, request }: Agreement, signal: AbortSignal, onTaken?: () => void) =>
  run((handOver) => counters[app].sign(request, handOver), signal, onTaken);

/** For whoever has a signal of its own, as a screen's steps do. */
export const payApps = { pay: payInApp, sign: signInApp };
