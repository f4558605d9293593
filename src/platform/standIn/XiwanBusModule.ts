/*
 * Answers from the same `districtAccount` as `XiwanBusManager`, but in records with a `status`,
 * and with lists as JSON text.
 */
import type { XiwanBusModule as Module } from '../districtCard/districtCardAndroid';

import { districtAccount, forHolder } from './districtAccount';
import type { StandIn } from './modules';
import { rideCodeText } from './rideCodePicture';

const success = { status: '0' };

/**
 * Waits for the operation, so that a failed payment or signing rejects instead of answering
 * `success`.
 */
const done = <Args extends unknown[]>(operation: (...args: Args) => unknown) =>
  forHolder(async (...args: Args) => {
    await operation(...args);
    return success;
  });

/**
 * Takes a function, not the rows, because they belong to whoever holds the session at the call.
 */
const listed = (rows: () => unknown[]) =>
  forHolder(() => ({ ...success, list: JSON.stringify(rows()) }));

/**
 * An unsigned channel is an answer with status `1`, not a rejection.
 */
const code = () =>
  districtAccount.isSigned() ? { ...success, qrInfo: rideCodeText('DISTRICT') } : { status: '1' };

/**
 * The code's record, with its own status, travels as text inside `qrData`.
 */
export const XiwanBusModule: StandIn<Module> = {
  setUserInfo: districtAccount.open,
  clearUserInfo: districtAccount.close,

  getBusQRInfo: forHolder(() => ({ qrData: JSON.stringify(code()) })),
  getByBusData: listed(districtAccount.rides),
  tripPay: done(districtAccount.pay),

  getSignPayInfo: listed(districtAccount.channels),
  setPayChannel: done(() => {}),
  SignPayChannel: done(districtAccount.sign),
  unSignPayChannel: done(districtAccount.unSign),
};
