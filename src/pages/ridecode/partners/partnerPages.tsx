/*
 * Turns each `Partner` into a page component without props. `pageOf` runs here at load time and
 * not during rendering, where it would make a new component type each time and so remount the
 * page.
 */
import { huaiting, yanwu, yuao } from '@/codes/cities';

import { lanhePartner } from './lanhePartner';
import type { Partner } from './Partner';
import { PartnerCodePage } from './PartnerCodePage';
import { qiyuanPartner } from './qiyuan/qiyuanPartner';
import { thirdPartner } from './thirdPartner';

function pageOf(partner: Partner) {
  return function Page() {
    return <PartnerCodePage partner={partner} />;
  };
}

export const QYCodePage = pageOf(qiyuanPartner);
export const LanheCodePage = pageOf(lanhePartner);
export const HuaitingCodePage = pageOf(thirdPartner(huaiting));
export const YuaoCodePage = pageOf(thirdPartner(yuao));
export const YanwuCodePage = pageOf(thirdPartner(yanwu));
