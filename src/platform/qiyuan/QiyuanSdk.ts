/** What the SDK answers where it no longer takes the session's token. */
export const REFUSED_SESSION = '0015';
/** What it answers in place of a code while the rider owes a fare. */
export const UNPAID_RIDE = '乘车码行程存在未支付订单';
export const RELEASED = '解约成功';

/** The first channel's `signType` is set where WeChat may pay without a password. */
export type QiyuanChannels = { channelsInfo?: { signType?: string }[] } | typeof REFUSED_SESSION;

/** `signParameter` is what WeChat is to sign. */
export type QiyuanContract = { signParameter: string };

/** Without a `cardNo` the rider has no ride codes. */
export type QiyuanCard = { cardNo?: string };

/** `onlineQrData` is a ride code's payload as hexadecimal digits. */
export type QiyuanCode = { onlineQrData?: string } | typeof UNPAID_RIDE;

/**
 * The SDK of 岐原, which makes the ride codes on the phone; the same on both kinds of phone. It may
 * answer nothing. Its failures are Errors with the SDK's own words.
 */
export interface QiyuanSdk {
  /** Opens the rider's session. Every other operation needs it, and none has to wait for it. */
  initSDK(phone: string, userId: string, merchantId: string, token: string): void;

  getPayChannel_QY(): Promise<QiyuanChannels | null>;
  paySign(): Promise<QiyuanContract | null>;
  /** Any answer but RELEASED means that the channel stays signed. */
  payRelease(): Promise<unknown>;

  openQrCode(type: string, issureCode: string, codePlatform: string): Promise<QiyuanCard | null>;
  getSelfOnlineQrCode(issureCode: string, codePlatform: string): Promise<QiyuanCode | null>;

  /** Has the unpaid fare deducted again. Nobody is told how that went. */
  wxPayResultNotice(): void;
}
