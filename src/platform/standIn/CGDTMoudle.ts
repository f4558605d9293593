/*
 * Answers the metro's calls in the shapes of the Android module: results of `metroAccount` become
 * records with a code and, where there is data, JSON text. The session calls go straight to
 * `metroSession`, while the others pass through `forRider`.
 */
import type { CGDTMoudle as Module } from '../metro/metroAndroid';

import { metroAccount } from './metroAccount';
import { forRider, metroSession } from './metroSession';
import type { StandIn } from './modules';
import { rideCodePicture } from './rideCodePicture';

const success = { code: '9000' };

/** An operation whose outcome is all that it answers. */
const done = <Args extends unknown[]>(operation: (...args: Args) => unknown) =>
  forRider(async (...args: Args) => {
    // Awaited, so that an operation that rejects gives a rejection instead of `success`.
    await operation(...args);
    return success;
  });

/** An operation that answers data, as JSON text. */
const told = <Args extends unknown[]>(operation: (...args: Args) => unknown) =>
  forRider((...args: Args) => ({ ...success, data: JSON.stringify(operation(...args)) }));

/**
 * Opening the code's business and choosing a default channel succeed without changing the account.
 */
export const CGDTMoudle: StandIn<Module> = {
  registerUpdateUserInfoCallBack: metroSession.listen,
  requestUserInfo: metroSession.start,
  cleanUserInfo: metroSession.end,

  queryQrCodeStatus: forRider(() => ({ ...success, IsOpened: true })),
  openQrCodeBusiness: done(() => {}),
  getQrCode: forRider(() => ({ ...success, data: rideCodePicture('METRO') })),

  getAllPayChannelList: told(metroAccount.channels),
  setDefaultPayChannel: done(() => {}),
  signPayChannel: done(metroAccount.sign),
  unSignPayChannel: done(metroAccount.unSign),

  getTripRecordList: told(metroAccount.trips),
  getTripRecordDetail: told(metroAccount.trip),
  tripPay: done(metroAccount.pay),
};
