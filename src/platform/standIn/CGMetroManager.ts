/*
 * Answers from the same `metroAccount` and `metroSession` as `CGDTMoudle`, but in plain values:
 * channels and trips go over as they are, with neither a code around them nor JSON text. The
 * session calls are direct; the others run inside `forRider`.
 */
import type { CGMetroManager as Module } from '../metro/metroIos';

import { metroAccount } from './metroAccount';
import { forRider, metroSession } from './metroSession';
import type { StandIn } from './modules';
import { rideCodePicture } from './rideCodePicture';

/**
 * Choosing the default way to pay leaves the account as it was.
 */
export const CGMetroManager: StandIn<Module> = {
  registerUpdateUserInfoCallBack: metroSession.listen,
  requestUserInfo: metroSession.start,
  clearUserInfo: metroSession.end,

  queryQrCodeStatus: forRider(() => 1),
  openQrCodeBusiness: forRider(() => '9000'),
  getQrCodeWithlogoImage: forRider(() => rideCodePicture('METRO')),

  getAllPayChannelListWithSuccessCallBack: forRider(metroAccount.channels),
  setDefaultPayWay: forRider(() => {}),
  SignAgreementWithPayWay: forRider(metroAccount.sign),
  unSignPayChannel: forRider(metroAccount.unSign),

  getTripRecordList: forRider(metroAccount.trips),
  getTripRecordDetail: forRider(metroAccount.trip),
  tripPayWithTravelid: forRider(metroAccount.pay),
};
