/*
 * Answers the district card's calls from `districtAccount` in plain values and tells failures by
 * throwing. Setting and clearing the user need no session; the other calls go through `forHolder`,
 * which rejects with `40003` without one.
 */
import type { XiwanBusManager as Module } from '../districtCard/districtCardIos';

import { districtAccount, forHolder } from './districtAccount';
import type { StandIn } from './modules';
import { rideCodePicture } from './rideCodePicture';

/**
 * `forHolder` has checked the session before this runs, so `40008` means a rider whose channel
 * isn't signed.
 */
function code(): string {
  if (!districtAccount.isSigned()) throw new Error('40008');
  return rideCodePicture('DISTRICT');
}

export const XiwanBusManager: StandIn<Module> = {
  setUserInfo: (_userId: string, token: string) => districtAccount.open(token),
  clearUserInfo: districtAccount.close,

  getQrCode: forHolder(code),
  getTripRecordListWithPageNum: forHolder(districtAccount.rides),
  tripPay: forHolder(districtAccount.pay),

  getSignPayInfo: forHolder(districtAccount.channels),
  setDefaultPayChannell: forHolder(() => {}),
  signAgreementWithpwId: forHolder(districtAccount.sign),
  unSignPayChannel: forHolder(districtAccount.unSign),
};
