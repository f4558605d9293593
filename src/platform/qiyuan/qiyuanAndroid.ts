/*
 * Turns the Android module's callbacks, which put the error first, into the promises of
 * `QiyuanSdk`. The operations that answer go through `called`; opening the session and asking for
 * the fare again return nothing to wait for.
 */
import {
  RELEASED,
  type QiyuanCard,
  type QiyuanChannels,
  type QiyuanCode,
  type QiyuanContract,
  type QiyuanSdk,
} from './QiyuanSdk';

type Done<Answer = unknown> = (error: string | null, answer: Answer | null) => void;

/** The native module. */
export interface QiyuanMoudle {
  initSDK(option: boolean, phone: string, userId: string, merchantId: string, token: string): void;
  getPayChannel(done: Done<QiyuanChannels>): void;
  paySign(done: Done<QiyuanContract>): void;
  payRelease(done: Done): void;
  openQrCode(type: string, issureCode: string, codePlatform: string, done: Done<QiyuanCard>): void;
  getSelfOnlineQrCode(issureCode: string, codePlatform: string, done: Done<QiyuanCode>): void;
  wxPayResultNotice(done: Done): void;
}

const called = <Answer>(operation: (done: Done<Answer>) => void): Promise<Answer | null> =>
  new Promise((resolve, reject) => {
    // An error text becomes the message of the rejection. Without one the answer is passed on, and
    // it may still be null.
    operation((error, answer) => (error ? reject(new Error(error)) : resolve(answer)));
  });

export const qiyuanAndroid = (sdk: QiyuanMoudle): QiyuanSdk => ({
  initSDK: (...rider) => sdk.initSDK(false, ...rider),
  getPayChannel_QY: () => called((done) => sdk.getPayChannel(done)),
  paySign: () => called((done) => sdk.paySign(done)),
  // The module's own answer is dropped: a callback without an error is what counts as released,
  // even when the answer is null.
  payRelease: () => called((done) => sdk.payRelease(done)).then(() => RELEASED),
  openQrCode: (...card) => called((done) => sdk.openQrCode(...card, done)),
  getSelfOnlineQrCode: (...issuer) => called((done) => sdk.getSelfOnlineQrCode(...issuer, done)),
  wxPayResultNotice: () => sdk.wxPayResultNotice(() => {}),
});
