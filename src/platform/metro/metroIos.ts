/*
 * Adapts the iOS module, which has separate success and failure callbacks, to the interface that
 * answers with one object and its code. A success is wrapped with the code '9000'. For most
 * operations a failure's text is shown to the rider and done is not called. The status and the QR
 * code report failures to done under codes set here, and the request for the rider's identity
 * passes through as it is.
 */
import type { Numeric } from '@/api/numeric';

import { onNativeEvent } from '../nativeEvents';
import { tellSdkFailure, tellThen } from '../tellSdkFailure';

import {
  SUCCESS,
  type MetroAnswer,
  type MetroChannel,
  type MetroSdk,
  type MetroTrip,
  type MetroTripDetail,
} from './MetroSdk';

type Success<Value = unknown> = (value: Value) => void;
type Failure = (message: string) => void;

/** The native module. A failure's value is the text to show. */
export interface CGMetroManager {
  clearUserInfo(): void;
  registerUpdateUserInfoCallBack(ask: () => void): void;
  requestUserInfo(userId: Numeric, token: string, answer: Success<MetroAnswer>): void;
  queryQrCodeStatus(success: Success, failure: Failure): void;
  openQrCodeBusiness(success: Success<string>, failure: Failure): void;
  getQrCodeWithlogoImage(success: Success<string>, failure: Failure): void;
  getAllPayChannelListWithSuccessCallBack(
    success: Success<MetroChannel[] | null>,
    failure: Failure,
  ): void;
  setDefaultPayWay(payWay: string, success: Success, failure: Failure): void;
  SignAgreementWithPayWay(payWay: string, success: Success, failure: Failure): void;
  unSignPayChannel(payWay: string, success: Success, failure: Failure): void;
  getTripRecordList(
    page: number,
    size: number,
    success: Success<MetroTrip[] | null>,
    failure: Failure,
  ): void;
  getTripRecordDetail(id: string, success: Success<MetroTripDetail>, failure: Failure): void;
  tripPayWithTravelid(travelId: string, success: Success, failure: Failure): void;
  getInvoiceUrl(success: Success, failure: Failure): void;
}

const ALIPAY = '102';

/**
 * For operations whose success value no caller needs: the value is dropped and the answer is the
 * success code alone.
 */
const bare = (done: Success<MetroAnswer>) => () => done({ code: SUCCESS });

/** Gives the module's answers in the form that the Android module has. */
export const metroIos = (sdk: CGMetroManager): MetroSdk => ({
  cleanUserInfo: () => sdk.clearUserInfo(),

  registerUpdateUserInfoCallBack(ask) {
    // As on Android, the question is listened for as an event and also handed to the module, here
    // under the module's own event name.
    onNativeEvent('CGMetroManager', 'EventReminder', ask);
    sdk.registerUpdateUserInfoCallBack(ask);
  },

  requestUserInfo: (userId, token, done) => sdk.requestUserInfo(userId, token, done),

  // The state may be a number or a text: 0 and '0' mean closed, 1 and '1' open.
  queryQrCodeStatus: (done) =>
    sdk.queryQrCodeStatus(
      (state) => done({ code: SUCCESS, IsOpened: Number(state) !== 0 }),
      (message) => {
        // Same order as on Android: the caller is answered, then the text is shown, then the
        // session is cleared. IsOpened is set to false, so a caller that reads only this field
        // sees a closed service.
        done({ code: '90001', IsOpened: false });
        tellSdkFailure(message);
        sdk.clearUserInfo();
      },
    ),

  // The module's text becomes the code itself, so being called does not yet mean success: the
  // caller has to compare the code.
  openQrCodeBusiness: (done) =>
    sdk.openQrCodeBusiness((answer) => done({ code: answer }), tellSdkFailure),

  // A failure loses its text and arrives as the fixed code '0107'. Nothing is shown, so the caller
  // must deal with it.
  getQrCode: (done) =>
    sdk.getQrCodeWithlogoImage(
      (data) => done({ code: SUCCESS, data }),
      () => done({ code: '0107' }),
    ),

  // Only the first channel is offered: [{ id: 1 }, { id: 2 }] becomes [{ id: 1 }], and null
  // becomes [].
  getAllPayChannelList: (done, failed) =>
    sdk.getAllPayChannelListWithSuccessCallBack(
      (channels) => done({ code: SUCCESS, data: (channels ?? []).slice(0, 1) }),
      tellThen(failed),
    ),

  // The requested channel is ignored on purpose in the signature; the module is given '102' each
  // time.
  setDefaultPayChannel: (_, done, failed) =>
    sdk.setDefaultPayWay(ALIPAY, bare(done), tellThen(failed)),
  signPayChannel: (payWay, done, failed) =>
    sdk.SignAgreementWithPayWay(payWay, bare(done), tellThen(failed)),
  unSignPayChannel: (payWay, done, failed) =>
    sdk.unSignPayChannel(String(payWay), bare(done), tellThen(failed)),

  // Unlike on Android, a failed page does not reach done, so a caller that must stop waiting has
  // to pass failed as well.
  getTripRecordList: (page, size, done, failed) =>
    sdk.getTripRecordList(
      page,
      size,
      (trips) => done({ code: SUCCESS, data: trips ?? [] }),
      tellThen(failed),
    ),
  // The module declares its id as a text, while callers may hold a number, hence the conversion.
  getTripRecordDetail: (travelId, done, failed) =>
    sdk.getTripRecordDetail(
      String(travelId),
      (data) => done({ code: SUCCESS, data }),
      tellThen(failed),
    ),
  tripPay: (travelId, done, failed) =>
    sdk.tripPayWithTravelid(travelId, bare(done), tellThen(failed)),
  // The module's value is handed on without a code around it, whereas Android gives its whole
  // answer object; callers must cope with both forms.
  getInvoiceUrl: (done) => sdk.getInvoiceUrl(done, tellSdkFailure),
  // Does nothing, so callers need not ask which phone they run on.
  initRideSdk: () => {},
});
