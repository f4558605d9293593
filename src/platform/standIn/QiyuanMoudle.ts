/*
 * Opens `qiyuanAccount` with the fifth argument of `initSDK`, turned into text, and hands the
 * other calls straight to that account.
 */
import type { QiyuanMoudle as Module } from '../qiyuan/qiyuanAndroid';

import type { StandIn } from './modules';
import { qiyuanAccount } from './qiyuanAccount';

export const QiyuanMoudle: StandIn<Module> = {
  initSDK: (...rider: unknown[]) => qiyuanAccount.open(String(rider[4])),
  getPayChannel: qiyuanAccount.channels,
  paySign: qiyuanAccount.contract,
  payRelease: qiyuanAccount.release,
  openQrCode: qiyuanAccount.card,
  getSelfOnlineQrCode: qiyuanAccount.code,
};
