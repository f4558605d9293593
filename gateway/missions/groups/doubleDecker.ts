/*
 * Describes a paid bus pass as a group of four missions plus a group prize, and completes those
 * missions once the pass is bought. doubleDeckerBought walks through MISSION, the table from which
 * the mission entries take their ids, and hands the ticket's card number to the engine each time.
 * The customData functions later read the resulting records back for the page.
 */
import type { HeldTicket } from '../../coupons/riderTickets';
import { prizeAnswer } from '../answers';
import { completeMission } from '../engine';
import type { GroupData, Visit } from '../GroupData';
import { giftPrize, lotteryChance, pointsPrize, ticketPrize } from '../prizeKinds';

/**
 * Used as the mission's times and as the fSize sent with its settings, so the two stay equal.
 */
const RIDES = 3;
/**
 * An id added here is also completed on purchase, because doubleDeckerBought goes through all
 * values.
 */
const MISSION = { has: 3401, rides: 3402, station: 3403, timed: 3404 };

/**
 * Feeds both the lottery and its raffleDetail, so the prizes on display are the ones that can be
 * drawn. The spread puts a bus in place of the usual gift picture.
 */
const draws = [
  { ...giftPrize(3411, '双层巴士模型'), imgUrl: '/images/things/bus.svg' },
  ticketPrize(3412, '公交体验券'),
  pointsPrize(3413, 50),
];

const postcard = '/images/img/cg_bus_app/bus/doubleBus/qd_t6.png';

export const doubleDecker: GroupData = {
  groupCode: 34,
  groupName: '双层巴士畅行包',
  settings: { title: '9.9元 三日畅行,双层巴士' },
  groupRoleDesc:
    '<p>1. 每位用户限购一份畅行包，购买后即刻生效。</p><p>2. 购买后可参与一次抽奖，并领取站点好礼。</p><p>3. 实物奖品请在截止时间前到公交服务中心领取。</p>',
  missions: [
    {
      missionId: MISSION.has,
      missionCode: 'ticketHas',
      missionName: '畅行票',
      settings: { title: '三日内可乘坐10次双层巴士#上车出示票夹二维码即可' },
      // The pass's account is the evidence that it was bought.
      customData: ([record]) => record && { cardNo: record.finishLocation },
    },
    {
      missionId: MISSION.rides,
      missionCode: 'ticketUseCount',
      missionName: '幸运抽奖',
      times: RIDES,
      settings: { title: '购买畅行包，即可抽奖一次', fSize: RIDES },
      // Before the purchase there is no record, and the count falls back to 0.
      customData: ([record]) => ({ usedCount: record?.reports ?? 0 }),
    },
    {
      missionId: MISSION.station,
      missionCode: 'stationPrize',
      missionName: '数字纪念票',
      settings: { title: '把双层巴士收进你的典藏馆' },
      pictures: [postcard],
      prizes: [{ prizeId: 3414, prizeType: 4, prizeName: '双层巴士纪念票', imgUrl: postcard }],
    },
    {
      missionId: MISSION.timed,
      missionCode: 'stationPrizeTime',
      missionName: '限时福袋',
      settings: { title: '市民广场站限量发放，先到先得' },
      pictures: ['/images/things/gift.svg'],
      prizes: [giftPrize(3415, '双层巴士福袋', 200)],
    },
  ],
  groupPrize: {
    after: 1,
    prizes: [{ ...lotteryChance(3410, draws), raffleDetail: draws.map(prizeAnswer) }],
  },
};

/** Nobody rides in the stand-in city: the pass itself opens all prizes, and counts as a first ride. */
export function doubleDeckerBought(visit: Visit, { cardNo }: HeldTicket): void {
  for (const id of Object.values(MISSION)) completeMission(doubleDecker, id, visit, cardNo);
}
