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
   * - `refused`: any other answer, also an empty or unreadable one.
   * - `failed`: the call itself failed.
   * - `missing`: the pay app is not installed, and the rider has been told.
   * - `dropped`: the screen closed, or a newer hand-over took this one's place. Do nothing.
   */
  outcome: 'done' | 'refused' | 'failed' | 'missing' | 'dropped';
  /** Untouched: the SDK's answer or failure; on iOS the event's payload. */
  answer?: unknown;
}

/**
 * On iOS a result may never come, since the rider can switch back by hand: let no progress box and
 * no locked button wait for it. They wait for `onTaken`, which is called once in any case: when the
 * pay app has the request, or when it is clear that it never will.
 */
export interface PayApps {
  pay(order: PayAppOrder, onTaken?: () => void): Promise<PayAppResult>;
  sign(agreement: Agreement, onTaken?: () => void): Promise<PayAppResult>;
}
