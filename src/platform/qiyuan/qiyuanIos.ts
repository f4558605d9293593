/*
 * Fits the iOS module to `QiyuanSdk`, which has another argument order and expects promises. The
 * module's callbacks carry a single value, so a failure it reports reaches the caller as an
 * ordinary answer and not as a rejection.
 */
import {
  RELEASED,
  type QiyuanCard,
  type QiyuanChannels,
  type QiyuanCode,
  type QiyuanContract,
  type QiyuanSdk,
} from './QiyuanSdk';

type Done<Answer = unknown> = (answer: Answer | null) => void;

/** The native module. It knows no failures: whatever comes is the answer. */
export interface QyQrSdkManager {
  setDebugMode(isOn: string): void;
  /** JSON text of the rider's session. */
  setUserInfo(session: string): void;
  GetPayChannel(option: number, done: Done<QiyuanChannels>): void;
  codePaySignWithChannelId(channel: string, done: Done<QiyuanContract>): void;
  payChannelReleseWithChannelId(channel: string, done: Done): void;
  openQrcodeWithkIssureCode(
    issureCode: string,
    codePlatform: string,
    type: string,
    done: Done<QiyuanCard>,
  ): void;
  getOnlineQrCodeWithIssureCode(
    issureCode: string,
    codePlatform: string,
    done: Done<QiyuanCode>,
  ): void;
  wxPayResultNotice(done: Done): void;
}

const WECHAT = '02';
/** The module's own spelling. */
const DONE = 'sucess';

const called = <Answer>(operation: (done: Done<Answer>) => void): Promise<Answer | null> =>
  new Promise((resolve) => {
    // Only the first callback counts, and the promise stays pending until it comes.
    operation(resolve);
  });

export const qiyuanIos = (sdk: QyQrSdkManager): QiyuanSdk => ({
  initSDK(phone, userId, merchantId, token) {
    sdk.setDebugMode('true');
    // This module takes the whole session as one JSON text, where the Android one takes separate
    // arguments.
    sdk.setUserInfo(JSON.stringify({ token, phone, userId, merchantId }));
  },

  getPayChannel_QY: () => called((done) => sdk.GetPayChannel(1, done)),
  paySign: () => called((done) => sdk.codePaySignWithChannelId(WECHAT, done)),

  async payRelease() {
    const answer = await called((done) => sdk.payChannelReleseWithChannelId(WECHAT, done));
    // Callers compare with RELEASED, so the module's word is translated: 'sucess' becomes '解约成功',
    // while 'fail' stays 'fail' and means that the channel is still signed.
    return answer === DONE ? RELEASED : answer;
  },

  // The type moves to the end: ('01', 'I1', 'P1') reaches the module as ('I1', 'P1', '01').
  openQrCode: (type, issureCode, codePlatform) =>
    called((done) => sdk.openQrcodeWithkIssureCode(issureCode, codePlatform, type, done)),

  getSelfOnlineQrCode: (...issuer) =>
    called((done) => sdk.getOnlineQrCodeWithIssureCode(...issuer, done)),

  wxPayResultNotice: () => sdk.wxPayResultNotice(() => {}),
});
