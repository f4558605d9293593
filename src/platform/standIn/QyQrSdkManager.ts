/*
 * Hands its calls to the same `qiyuanAccount` as `QiyuanMoudle`; here the rider comes as JSON
 * text, whose `token` opens the account.
 */
import type { QyQrSdkManager as Module } from '../qiyuan/qiyuanIos';

import type { StandIn } from './modules';
import { qiyuanAccount } from './qiyuanAccount';

export const QyQrSdkManager: StandIn<Module> = {
  setUserInfo: (rider: string) =>
    qiyuanAccount.open((JSON.parse(rider) as { token: string }).token),
  GetPayChannel: qiyuanAccount.channels,
  codePaySignWithChannelId: qiyuanAccount.contract,
  // The answer follows the release, so a release that throws gives no `sucess`.
  payChannelReleseWithChannelId() {
    qiyuanAccount.release();
    return 'sucess';
  },
  openQrcodeWithkIssureCode: qiyuanAccount.card,
  getOnlineQrCodeWithIssureCode: qiyuanAccount.code,
};
