/*
 * Fits the Android native module to the interface that both kinds of phone share. Most operations
 * pass straight through, and their `failed` callback is left out because failures reach `done` as
 * a status. Starting up, opening a session and fetching a code differ in form and are translated
 * here.
 */
import { settings } from '@/app/settings/settings';
import { parseRecord } from '@/utils/parseRecord';

import { sdkSettings, type DistrictCardSdk, type DistrictCode } from './DistrictCardSdk';

type OwnForm = 'Init' | 'setUserInfo' | 'getQRBitmap';

/** The native module. */
export interface XiwanBusModule extends Omit<DistrictCardSdk, OwnForm> {
  initSDK(appKey: string, kind: number, deviceId: string, channel: string, version: string): void;
  setUserInfo(token: string): void;
  /** A code's answer lies in `qrData`, as JSON text. */
  getBusQRInfo(answer: (packed: Partial<DistrictCode> & { qrData?: string }) => void): void;
}

const APP_KIND = 3;

export const districtCardAndroid = (sdk: XiwanBusModule): DistrictCardSdk => ({
  Init: (deviceId) =>
    sdk.initSDK(
      settings.districtCard.appKey,
      APP_KIND,
      deviceId,
      sdkSettings.channel,
      sdkSettings.version,
    ),

  // The module reports nothing back for a session, so `done` is called at once, without waiting
  // for it.
  setUserInfo(token, done) {
    sdk.setUserInfo(token);
    done('success');
  },

  clearUserInfo: () => sdk.clearUserInfo(),
  getSignPayInfo: (done) => sdk.getSignPayInfo(done),
  setPayChannel: (channel, done) => sdk.setPayChannel(channel, done),
  SignPayChannel: (channel, done) => sdk.SignPayChannel(channel, done),
  unSignPayChannel: (channel, done) => sdk.unSignPayChannel(channel, done),

  // Later spreads win: fields inside `qrData` replace the outer ones, and the empty status stays
  // only if neither has one. `{"status":"0","qrInfo":"C1"}` in `qrData` gives status "0" and the
  // code "C1".
  getQRBitmap: (done) =>
    sdk.getBusQRInfo(({ qrData, ...answer }) =>
      done({ status: '', ...answer, ...parseRecord<DistrictCode>(qrData) }),
    ),

  getByBusData: (page, size, done) => sdk.getByBusData(page, size, done),
  tripPay: (travelId, done) => sdk.tripPay(travelId, done),
});
