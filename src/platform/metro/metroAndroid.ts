/*
 * Adapts the Android module to the interface that both phones share. Most operations pass through
 * one wrapper, which hands a success to the caller, and shows a failure and reports it to the
 * optional failed callback. The status and the trip list tell the caller in either case, and the
 * requests for the rider's identity and for the QR code go through untouched. Lists and details
 * are parsed from JSON on the way.
 */
import type { Numeric } from '@/api/numeric';
import { parseRecord } from '@/utils/parseRecord';

import { onNativeEvent } from '../nativeEvents';
import { tellSdkFailure, type Failed } from '../tellSdkFailure';

import {
  SUCCESS,
  type MetroAnswer,
  type MetroChannel,
  type MetroSdk,
  type MetroStatus,
  type MetroTrip,
} from './MetroSdk';

type Answer = (answer: MetroAnswer<string>) => void;

/** The native module. Lists and details come as JSON texts. */
export interface CGDTMoudle {
  cleanUserInfo(): void;
  registerUpdateUserInfoCallBack(ask: () => void): void;
  requestUserInfo(userId: Numeric, token: string, answer: Answer): void;
  queryQrCodeStatus(answer: (status: MetroStatus) => void): void;
  openQrCodeBusiness(answer: Answer): void;
  getQrCode(answer: Answer): void;
  getAllPayChannelList(answer: Answer): void;
  setDefaultPayChannel(pwId: string, answer: Answer): void;
  signPayChannel(payWay: string, answer: Answer): void;
  unSignPayChannel(payWay: string, answer: Answer): void;
  getTripRecordList(page: number, size: number, answer: Answer): void;
  getTripRecordDetail(travelId: Numeric, answer: Answer): void;
  tripPay(travelId: string, answer: Answer): void;
  getInvoiceUrl(answer: Answer): void;
  initRideSdk(): void;
}

const APP_TOO_OLD = 10006;

/**
 * The text to show is in s1; message is not read here.
 */
const tell = ({ s1 }: MetroAnswer) => tellSdkFailure(s1);

/** Hands a success on; a failure is told to the rider. */
const onSuccess =
  (done: Answer, failed?: Failed, tellFailure: Answer = tell): Answer =>
  (answer) => {
    // Exactly one side runs: done for the code '9000', or tellFailure and then failed for any
    // other code.
    if (answer.code === SUCCESS) return done(answer);
    tellFailure(answer);
    failed?.();
  };

function readList<Row>(text?: string): Row[] {
  // A text that is missing, cut off or not a list gives an empty list, so callers can go through
  // the rows without a check: '[{"id":' becomes [].
  const rows = parseRecord(text);
  return Array.isArray(rows) ? rows : [];
}

export const metroAndroid = (sdk: CGDTMoudle): MetroSdk => ({
  cleanUserInfo: () => sdk.cleanUserInfo(),

  registerUpdateUserInfoCallBack(ask) {
    // The same function is given to the app-wide event and to the module itself, so the SDK's
    // question is heard whichever way it comes.
    onNativeEvent('app', 'onResultUser', ask);
    sdk.registerUpdateUserInfoCallBack(ask);
  },

  requestUserInfo: (userId, token, done) => sdk.requestUserInfo(userId, token, done),

  queryQrCodeStatus: (done) =>
    sdk.queryQrCodeStatus((status) => {
      // The caller hears the status first, good or bad. A failure is shown after that and ends the
      // session last, so done still runs before the session is cleared.
      done(status);
      if (status.code === SUCCESS) return;
      tell(status);
      sdk.cleanUserInfo();
    }),

  openQrCodeBusiness: (done) => sdk.openQrCodeBusiness(onSuccess(done)),
  getQrCode: (done) => sdk.getQrCode(done),

  getAllPayChannelList: (done, failed) =>
    sdk.getAllPayChannelList(
      onSuccess(({ code, data }) => done({ code, data: readList<MetroChannel>(data) }), failed),
    ),

  setDefaultPayChannel: (pwId, done, failed) =>
    sdk.setDefaultPayChannel(pwId, onSuccess(done, failed)),
  signPayChannel: (payWay, done, failed) => sdk.signPayChannel(payWay, onSuccess(done, failed)),
  unSignPayChannel: (payWay, done, failed) => sdk.unSignPayChannel(payWay, onSuccess(done, failed)),

  getTripRecordList: (page, size, done) =>
    sdk.getTripRecordList(page, size, (answer) => {
      // The whole answer is kept, so on a failure the caller gets its code along with an empty
      // list and must look at the code before taking that for the end of the trips. As done hears
      // of failures here, the failed callback is not used.
      done({ ...answer, data: readList<MetroTrip>(answer.data) });
      if (answer.code !== SUCCESS) tell(answer);
    }),

  // Number(s) makes 10006 and '10006' count alike, and both ask for a newer app. With another
  // number, such as 7, the SDK's own text in s1 is shown.
  getTripRecordDetail: (travelId, done, failed) =>
    sdk.getTripRecordDetail(
      travelId,
      onSuccess(
        ({ code, data }) => done({ code, data: parseRecord(data) }),
        failed,
        ({ s, s1 }) => tellSdkFailure(Number(s) === APP_TOO_OLD ? '请更新app' : s1),
      ),
    ),

  tripPay: (travelId, done, failed) => sdk.tripPay(travelId, onSuccess(done, failed)),
  // The caller gets the whole answer here, not only its data.
  getInvoiceUrl: (done) => sdk.getInvoiceUrl(onSuccess(done)),
  initRideSdk: () => sdk.initRideSdk(),
});
