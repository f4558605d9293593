import type { QiyuanMoudle as Module } from '../qiyuan/qiyuanAndroid';

import type { StandIn } from './modules';
import { qiyuanAccount } from './qiyuanAccount';

export const QiyuanMoudle: StandIn<Module> = {
  getPayChannel: qiyuanAccount.channels,
  paySign: qiyuanAccount.contract,
  payRelease: qiyuanAccount.release,
  openQrCode: qiyuanAccount.card,
  getSelfOnlineQrCode: qiyuanAccount.code,
};
