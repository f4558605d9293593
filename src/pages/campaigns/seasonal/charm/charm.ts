/*
 * Loads the charm campaign's data and holds the rules that its panels share. The loader gathers
 * the points and four mission groups into one object, and the small functions then read a
 * challenge, a score, a sale window or an exchange button out of it. They keep no state, so the
 * same input gives the same answer, except where a group lacks the server's time and the device's
 * clock steps in.
 */
import dayjs from 'dayjs';

import type { Mission, UserGroupStatus, UserMissionStatus } from '@/api/missionRecords';
import { numberOf, type Numeric } from '@/api/numeric';
import { isInWindow } from '@/missions/activityWindow';
import { RunStatus } from '@/missions/codes';
import { customDataOf, entryOf, missionByCode, settingsOf, type Group } from '@/missions/groups';
import { loadGroup, loadGroupAlone, type GroupWithStatus } from '@/missions/loadGroup';
import { loadPoints } from '@/pages/points/loadPoints';

import { entriesOf } from '../../kit/groupView';
import { loadGroups } from '../../kit/loadGroups';

export const CharmGroup = { tasks: 40, ranking: 41, sale: 42, exchange: 43 } as const;

export const CHALLENGE = 'yxLightsA';

export interface Charm {
  points: number;
  tasks: GroupWithStatus;
  ranking: GroupWithStatus;
  sale: Group;
  exchange: GroupWithStatus;
}

/** All, or nothing. */
export async function loadCharm(): Promise<Charm | undefined> {
  // A balance of 0 is a valid answer, hence the check against undefined and not for a falsy value.
  // Each later request waits for the one before and is skipped once something is missing.
  const points = await loadPoints();
  if (points === undefined) return undefined;
  const first = await loadGroups(CharmGroup.tasks, CharmGroup.ranking);
  const sale = first && (await loadGroupAlone(CharmGroup.sale));
  const exchange = sale && (await loadGroup(CharmGroup.exchange));
  return (
    first && sale && exchange && { points, tasks: first[0], ranking: first[1], sale, exchange }
  );
}

/**
 * Goes from the mission code to its id in the group, then from the id to the rider's entry, as the
 * entries are looked up by id.
 */
export const challengeOf = ({ group, status }: GroupWithStatus): UserMissionStatus | undefined =>
  entryOf(status, missionByCode(group, CHALLENGE)?.missionId);

interface Score {
  litPoints: Numeric | null;
  rankingNo: Numeric | null;
  /** Of the place just ahead. */
  beforeLitPoints: Numeric | null;
}

export const scoreOf = (ranking: UserGroupStatus | undefined) =>
  customDataOf<Score>(entriesOf(ranking)[0]);

/** What a task earns. */
export function charmText(task: Mission): string {
  // For a litP of 2, an order task reads 魅力+(订单金额x2) and other tasks read 魅力+2. A missing value
  // leaves the number out.
  const litP = settingsOf<{ litP: Numeric | null }>(task).litP ?? '';
  return task.missionCode === 'cfOrder' ? `魅力+(订单金额x${litP})` : `魅力+${litP}`;
}

type Time = string | null | undefined;

/** By the server's clock, where the group tells it. */
const isOpen = ({ nowTime }: Group, start: Time, end: Time) =>
  isInWindow(nowTime || dayjs().format(), [start, end], 'excluded');

/**
 * Uses the item's own cycle, unlike the exchange, which goes by the window of its whole group.
 */
export const isOnSale = (sale: Group, item: Mission): boolean =>
  isOpen(sale, item.cycleStartTime, item.cycleEndTime);

export interface ExchangeButton {
  label: string;
  /** Without it the button is disabled. */
  does?: 'exchange' | 'take' | 'view';
}

export function exchangeButton(
  item: Mission,
  { group, status }: GroupWithStatus,
  points: number,
): ExchangeButton | undefined {
  // An item without an entry, or with an empty status, gets no button; the empty status must not
  // pass for 0, which means not done.
  const state = numberOf(entryOf(status, item.missionId)?.runStatus);
  if (state === RunStatus.toTake) return { label: '兑换', does: 'take' };
  if (state === RunStatus.taken) return { label: '去查看', does: 'view' };
  if (state !== RunStatus.notDone) return undefined;
  // Reaching the price exactly is enough: 50 points pay for an item of 50, 49 do not. When points
  // or window fail, the button keeps its label but loses its action.
  const canPay = points >= numberOf(settingsOf<{ points: Numeric }>(item).points);
  const isPossible = canPay && isOpen(group, group.actStartTime, group.actEndTime);
  return { label: '兑换', does: isPossible ? 'exchange' : undefined };
}
