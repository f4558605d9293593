import type { DouyinPayOrder } from '../douyin/DouyinSdk';
import type { WechatPayOrder } from '../wechat/WechatSdk';

export type PayApp = 'alipay' | 'wechat' | 'douyin';

export type PayAppOrder =
  | { app: 'alipay'; order: string }
  | { app: 'wechat'; order: WechatPayOrder }
  | { app: 'douyin'; order: DouyinPayOrder };

/** Lets an app pay without a password. */
export interface Agreement {
  app: PayApp;
  request: unknown;
}

export interface PayAppResult {
  /**
   * - `done`: the pay app says so. Whether the server knows it yet is the caller's question.
   * - `refused`: a plain no.
   * - `unclear`: the money may be gone all the same. The pay app says so itself (`isUnderWay`), its
   *   answer can't be read, or the call failed.
   * - `missing`: the pay app is not installed, and the rider has been told.
   * - `dropped`: the screen closed, or a newer hand-over took this one's place. Do nothing.
   */
  outcome: 'done' | 'refused' | 'unclear' | 'missing' | 'dropped';
  /** Untouched: the SDK's answer or failure; on iOS the event's payload. */
  answer?: unknown;
  /** On iOS, where events name no order: an earlier hand-over is still due its answer. */
  mayBeEarlier?: true;
}

/** Whether the call itself failed: the pay app may not even have opened. */
export const hasFailed = ({ outcome, answer }: PayAppResult): boolean =>
  outcome === 'unclear' && answer instanceof Error;

/**
 * A result may never come, since the rider can switch back by hand: let no progress box and no
 * locked button wait for it. They wait for `onTaken`, which is called once in any case: on iOS when
 * the pay app has the request, on Android when it has answered or the rider is back without an
 * answer, and on both when it is clear that there will be none. A late result still comes.
 */
export interface PayApps {
  pay(order: PayAppOrder, onTaken?: () => void): Promise<PayAppResult>;
  sign(agreement: Agreement, onTaken?: () => void): Promise<PayAppResult>;
}
