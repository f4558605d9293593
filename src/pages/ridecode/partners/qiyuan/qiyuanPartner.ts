/*
 * Describes the city `qiyuan`, whose gate and codes go through `QiyuanTools`. A check opens the
 * session, then looks at the payment channels, and asks for a card only if these do not already
 * show that the rider is unsigned. The rider gets in only with a card number.
 */
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { qiyuan } from '@/codes/cities';
import { qiyuanSession } from '@/codes/qiyuanSession';
import { REFUSED_SESSION, type QiyuanChannels } from '@/platform/qiyuan/QiyuanSdk';
import { QiyuanTools } from '@/platform/QiyuanTools';

import { wechat } from '../../shared/payWays';
import type { Partner } from '../Partner';
import type { GateCalls } from '../partnerGate';

import { qiyuanCodes } from './qiyuanCodes';
import { tellFailure } from './tellFailure';

const RIDE_CODE = '01';

/** Only channels that are there can be unsigned: after any other answer the card decides. */
const isUnsigned = (channels: QiyuanChannels | null): boolean =>
  channels !== REFUSED_SESSION && !!channels?.channelsInfo && !channels.channelsInfo[0]?.signType;

/** The screen where WeChat is signed leaves a mark, which is used up here. */
async function hasJustSigned(): Promise<boolean> {
  const hasSigned = !!(await store.get('QYSignWX'));
  // Without this, each later return would start another check, though nothing new was signed.
  if (hasSigned) await store.save('QYSignWX', false);
  return hasSigned;
}

function gate(): GateCalls {
  // Called once for each gate, so all checks of a visit share what it returns.
  const rider = qiyuanSession();
  return {
    async check(isCurrent) {
      const { session, channels } = await rider.open(isCurrent);
      // The visit may have ended or a newer check begun during the opening; then no card is asked
      // for.
      if (!isCurrent()) return undefined;
      if (isUnsigned(channels)) return 'unsigned';
      const { issureCode, codePlatform } = session;
      const card = await QiyuanTools.openQrCode(RIDE_CODE, issureCode, codePlatform);
      return card?.cardNo ? 'open' : 'unsigned';
    },
    tell: tellFailure,
    mayHaveSigned: hasJustSigned,
  };
}

export const qiyuanPartner: Partner = {
  city: qiyuan,
  payWay: wechat,
  mark: imgs.home.QYLogo2,
  gate,
  codes: qiyuanCodes,
};
