import type { CampaignTheme } from '../../../src/pages/campaigns/kit/looks/CampaignTheme';
import { byDistance, callsAt } from '../../city/directions';
import { landmarks } from '../../city/landmarks';
import { toDegrees } from '../../city/places';
import { stops } from '../../city/plan';
import { completeMission } from '../../missions/engine';
import type { GroupData, MissionData, PrizeData, Report, Visit } from '../../missions/GroupData';
import { ledgerOf, RUN } from '../../missions/Ledger';
import { isToday } from '../../missions/period';
import { giftPrize, lotteryChance, pointsPrize, ticketPrize } from '../../missions/prizeKinds';
import { Refusal } from '../../refusal';
import { placePictures } from '../artwork';
import { RUNNING } from '../Campaign';

/** A place's name, its icon where the server has the pictures, and settings of its own. */
export type PlaceRow = [name: string, icon?: string, settings?: object];

/** Of the landmarks, only the first is this near to the city's centre. */
const REACH = 160;

/** The landmarks that a group's places lie on, in its order. */
const SITES = [0, 2, 3, 4, 6, 7, 9, 10, 11, 8].map((at) => landmarks[at]!);

function siteSettings(at: number, name: string) {
  const site = SITES[at]!;
  const { gCJ02Lng, gCJ02Lat } = toDegrees(site);
  const xys = `${gCJ02Lng.toFixed(6)}_${gCJ02Lat.toFixed(6)}`;
  const near = byDistance(site, stops).slice(0, 2);
  const lines = callsAt(near[0]!.id).map(({ direction }) => `${direction.line.number}路`);
  return {
    ...{ xys, about: REACH, busXy: xys },
    desc: `乘公交到${near[0]!.name}站，下车步行几分钟就是${name}。`,
    busStation: near.map((stop) => stop.name),
    busLine: [...new Set(lines)].slice(0, 3),
  };
}

/** Points, a gift and a ticket in turn; the fifth place's gifts have run out. */
export function placePrize(groupCode: number, at: number): PrizeData {
  const prizeId = 100_000 + groupCode * 100 + at;
  if (at % 3 === 0) return pointsPrize(prizeId, 20 + at * 10);
  if (at % 3 === 2) return ticketPrize(prizeId, '公交体验券');
  return at === 4 ? giftPrize(prizeId, '纪念徽章', 0) : giftPrize(prizeId, '公交福袋');
}

export const lotteryOf = (groupCode: number, gift: string): PrizeData => ({
  ...lotteryChance(100_090 + groupCode * 100, [giftPrize(100_091 + groupCode * 100, gift)]),
  prizeName: gift,
});

/** A place whose record has been opened for the rider needs no proof. */
function oncePerDayWithoutProof({ mission, finishLocation, records }: Report, { now }: Visit) {
  if (finishLocation || records.some(({ missionId }) => missionId === mission.missionId)) return;
  const isSpent = records.some(
    (one) =>
      one.missionId && one.runStatus !== RUN.open && !one.finishLocation && isToday(one.time, now),
  );
  if (isSpent) throw new Refusal('3115', '今日点亮次数已用完');
}

const RULES =
  '<h3>活动规则</h3><p>活动期间乘坐公交，或到达打卡点附近，即可点亮。</p><p>未乘车也未到达时，每天可点亮一处。</p><p>每点亮一处可领取一份奖励，数量有限，领完即止。实物奖品凭二维码到公交服务中心领取。</p>';

interface Plan {
  groupCode: number;
  theme: CampaignTheme;
  firstId: number;
  places: PlaceRow[];
  /** What the lottery gives, which opens once all places are lit. */
  grandPrize?: string;
}

export function placeGroup({ groupCode, theme, firstId, places, grandPrize }: Plan): GroupData {
  const missions = places.map(([missionName, icon, settings], at): MissionData => ({
    missionId: firstId + at,
    missionName,
    pictures: icon ? placePictures(`place-${firstId + at}`, icon, theme) : undefined,
    settings: { ...siteSettings(at, missionName), ...settings },
    prizes: [placePrize(groupCode, at)],
  }));
  return {
    ...{ groupCode, missions, groupName: theme.title, groupRoleDesc: RULES, days: RUNNING },
    judge: oncePerDayWithoutProof,
    ...(grandPrize && {
      groupPrize: { after: places.length, prizes: [lotteryOf(groupCode, grandPrize)] },
    }),
  };
}

const DAY_MS = 86_400_000;

/** For `start`: the phone's owner lit the first places yesterday, in the mini program. */
export function litElsewhere(group: GroupData, count: number, visit: Visit): void {
  const { rider, riders, now } = visit;
  if (rider !== riders.owner) return;
  for (const { missionId } of group.missions.slice(0, count)) {
    completeMission(group, missionId, { rider, riders, now: now - DAY_MS }, '0_');
  }
}

/** For `start`: the phone's owner has earned every place, and only has to light it. */
export function earnedAll({ groupCode, missions }: GroupData, { rider, riders, now }: Visit): void {
  if (rider !== riders.owner) return;
  for (const { missionId } of missions)
    ledgerOf(riders).open({ rider, groupCode, missionId, time: now });
}

/** For `onDone`: each place that is lit completes the next mission of another group. */
export const completesNextOf =
  (other: GroupData): GroupData['onDone'] =>
  (_, visit) =>
    void other.missions.some(({ missionId }) => completeMission(other, missionId, visit));
