/*
 * Gathers the handlers of several services in one table and adds those for agreements, articles
 * and favourites. Agreements and favourites live on the rider, and changes replace the whole array
 * instead of editing it.
 */
import { guideAdverts } from '../cards/familyGuide';
import { instructions } from '../driverless/instructions';
import type { Rider } from '../Riders';
import { accept, type Call, type Fields, type Service } from '../service';

import { balanceRefunds } from './balanceRefunds';
import { feedback } from './feedback';
import { lineNotices } from './lineNotices';
import { messages } from './messages';
import { photos } from './photos';
import { questions } from './questions';

const AGREEMENTS = [1, 2, 3];

/**
 * A changed agreement has status '0' until it is confirmed: with changedAgreements [2] the
 * statuses are '1', '0', '1'.
 */
const agreementStatus = ({ rider }: Call) =>
  AGREEMENTS.map((type) => ({ type, status: rider.changedAgreements.includes(type) ? '0' : '1' }));

/**
 * Takes the confirmed types off the rider's list, so the next agreementStatus tells '1' for them.
 * Types that weren't on it do no harm.
 */
function confirmAgreements({ data, rider }: Call): void {
  const confirmed = data.agreementType as number[];
  rider.changedAgreements = rider.changedAgreements.filter((type) => !confirmed.includes(type));
}

/** Articles that say more than that there is one. */
const texts: Record<string, string> = {
  关于我们:
    '<p>澈港公交为您提供实时到站、扫码乘车和出行规划服务，每天陪伴百万乘客安全、准点地到达。</p>',
  功能建议:
    '<p style="font-size: 13px; color: #767676">我们会在三个工作日内回复，请在“反馈历史”中查看。</p>',
  app退款说明: '<p>重复扣款或多扣车费的乘车记录可以申请退款，审核通过后原路退回。</p>',
  app退款申请成功温馨提示: '<p>审核结果可在“退款记录”中查看，审核期间可以撤销申请。</p>',
  充值说明:
    '<p>1. 钱包余额可用于澈港公交扫码乘车，乘车享85折。</p><p>2. 充值金额即时到账，余额可在钱包页申请全额退款。</p>',
  智能驾驶乘车须知: instructions('智能驾驶公交'),
  '3001沁东区文旅接驳线乘客须知': instructions('文旅接驳线'),
  广告开关描述: '<p>关闭广告后，看广告得积分等权益将暂停，您可以随时重新打开。</p>',
};

/**
 * A name without a text of its own gets a general article with that name as its first paragraph,
 * so no name is answered with an error.
 */
const article = ({ data }: Call) => ({
  name: data.name,
  content:
    texts[String(data.name)] ??
    `<p>${String(data.name)}</p><p>为了向您提供公交出行服务，请您阅读以下内容。</p>`,
  createDate: '2025-01-01 00:00:00',
});

const otherFavourites = (rider: Rider, { objId }: Fields) =>
  rider.favourites.filter((favourite) => favourite.objId !== objId);

/**
 * The entry with the same objId is left out before the new one is added, so saving it again moves
 * it to the end under its new name instead of doubling it.
 */
function addFavourite({ data, rider }: Call): void {
  const objId = String(data.objId);
  rider.favourites = [
    ...otherFavourites(rider, data),
    { objKind: '2', objId, lineUuid: objId, objName: String(data.objName) },
  ];
}

/**
 * Of two handlers for the same path the later one wins, so the entries below take precedence over
 * those spread in.
 */
export const universal: Service = {
  ...balanceRefunds,
  ...lineNotices,
  ...feedback,
  ...messages,
  ...photos,
  ...questions,
  '/user/v2/getAdvert': guideAdverts,
  '/user/v1/upgrade-version': () => ({}),
  '/user/v1/savePhoneModel': accept,
  '/user/agreementread/queryAgreementStatus': agreementStatus,
  '/user/agreementread/readAgreementConfirm': confirmAgreements,
  '/richText/v1/getInfo': article,
  '/user/v2/getCollection': ({ rider }) => rider.favourites,
  '/user/v2/setCollection': addFavourite,
  '/user/v1/delCollection': ({ data, rider }) =>
    void (rider.favourites = otherFavourites(rider, data)),
};
