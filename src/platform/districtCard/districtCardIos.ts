/*
 * Turns the iOS module's pairs of success and failure callbacks into the single answer with a
 * status that callers expect. A success becomes status "0", with lists turned into JSON text. A
 * failure is looked up in a table of codes: those found there become a status for `done`, and the
 * rest are shown to the rider, after which `failed` takes over. Opening a session also depends on
 * the store, which must hold the rider's record beforehand.
 */
import type { Numeric } from '@/api/numeric';
import { settings } from '@/app/settings/settings';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

import { tellThen, type Failed } from '../tellSdkFailure';

import { sdkSettings, type DistrictCardSdk, type Done } from './DistrictCardSdk';

type Success<Value = unknown> = (value: Value) => void;
type Failure = (failure: { errorCode?: Numeric; errorText?: string }) => void;

/** The native module. */
export interface XiwanBusManager {
  initWithAppId(
    appKey: string,
    channel: string,
    deviceId: string,
    version: string,
    server: string,
  ): void;
  setUserInfo(xiwanUserId: string, token: string, answer: Success): void;
  clearUserInfo(): void;
  getSignPayInfo(success: Success, failure: Failure): void;
  setDefaultPayChannell(channel: string, success: Success, failure: Failure): void;
  signAgreementWithpwId(channel: string, success: Success, failure: Failure): void;
  unSignPayChannel(channel: string, success: Success, failure: Failure): void;
  getQrCode(success: Success<string>, failure: Failure): void;
  getTripRecordListWithPageNum(
    page: string,
    size: string,
    success: Success,
    failure: Failure,
  ): void;
  tripPay(travelId: string, success: Success, failure: Failure): void;
}

const SUCCESS = '0';
/** What the module answers in place of a code that it could not make. */
const NO_CODE = 'myString';

/** Error codes that callers act on, with the status that stands for them. */
const expired = { '40003': '40003' };
/**
 * These apply to fetching a code only. 40008 becomes "1", the status for no signed pay channel,
 * and 9877 stays as the one for an unpaid ride.
 */
const codeRefusals = { ...expired, '40008': '1', '9877': '9877' };

/**
 * Passes on the text alone; the error code is dropped here.
 */
const tell =
  (failed?: Failed): Failure =>
  ({ errorText }) =>
    tellThen(failed)(errorText);

/**
 * Calls either `done` or the telling path, not both. The code may be a number or text, so it is
 * made text for the lookup: 40003 and "40003" both give status "40003". A failure without a code
 * finds no entry and is told.
 */
const answerOrTell =
  (done: Done, statuses: Record<string, string>, failed?: Failed): Failure =>
  (failure) => {
    const status = statuses[String(failure.errorCode)];
    if (status) done({ status });
    else tell(failed)(failure);
  };

/**
 * For operations whose success value callers don't need: it is discarded and only the status is
 * given.
 */
const bare = (done: Done) => () => done({ status: SUCCESS });

/** Gives the module's answers in the form that the Android module has. */
export const districtCardIos = (sdk: XiwanBusManager): DistrictCardSdk => ({
  Init: (deviceId) =>
    sdk.initWithAppId(
      settings.districtCard.appKey,
      sdkSettings.channel,
      deviceId,
      sdkSettings.version,
      settings.districtCard.server,
    ),

  // The module wants the rider's id besides the token, and the id is found only in the stored
  // record. The call therefore reaches the module after the store has answered, not at once.
  // Without a record neither the module nor `done` is called.
  setUserInfo(token, done) {
    void store.get('xiwanTkInfo').then((session) => {
      // Logged out meanwhile: there is nobody to hand over.
      if (session) sdk.setUserInfo(session.xiwanUserId, token, () => done('success'));
    });
  },

  clearUserInfo: () => sdk.clearUserInfo(),

  // A missing list becomes the text "[]", so callers can parse it like any other.
  getSignPayInfo: (done, failed) =>
    sdk.getSignPayInfo(
      (channels) => done({ status: SUCCESS, list: JSON.stringify(channels ?? []) }),
      answerOrTell(done, expired, failed),
    ),

  // The shared interface gives this operation no `failed`, so a failure is shown and nothing more
  // follows.
  setPayChannel: (channel, done) => sdk.setDefaultPayChannell(channel, bare(done), tell()),
  SignPayChannel: (channel, done, failed) =>
    sdk.signAgreementWithpwId(channel, bare(done), tell(failed)),
  unSignPayChannel: (channel, done, failed) =>
    sdk.unSignPayChannel(channel, bare(done), tell(failed)),

  // The success callback can carry a failure too: the `NO_CODE` text must be caught here, or it
  // would be drawn as a code.
  getQRBitmap: (done) =>
    sdk.getQrCode(
      (qrInfo) => {
        if (qrInfo === NO_CODE) toastUtil.fail('获取二维码失败，请刷新重新获取');
        else done({ status: SUCCESS, qrInfo });
      },
      answerOrTell(done, codeRefusals),
    ),

  getByBusData: (page, size, done, failed) =>
    sdk.getTripRecordListWithPageNum(
      page,
      size,
      (rides) => done({ status: SUCCESS, list: JSON.stringify(rides ?? []) }),
      answerOrTell(done, expired, failed),
    ),

  tripPay: (travelId, done, failed) =>
    sdk.tripPay(travelId, bare(done), answerOrTell(done, expired, failed)),
});
