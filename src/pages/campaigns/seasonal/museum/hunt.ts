import type { Mission, UserGroupStatus } from '@/api/missionRecords';
import { numberOf, sameCode } from '@/api/numeric';
import { PrizeType, RunStatus } from '@/missions/codes';
import { customDataOf, entryOf, settingsOf } from '@/missions/groups';
import { loadStatus, type GroupWithStatus } from '@/missions/loadGroup';

import type { CampaignPlan } from '../../kit/CampaignFeed';
import { entriesOf, isDoneToday, missionsOf, runStatusOf } from '../../kit/groupView';
import { loadGroups } from '../../kit/loadGroups';
import { CLAIM, TAKEN, VIEW, type Badge } from '../../kit/missions/badges';
import { fixText, metresApart, pointsOf, type PlaceSettings, type Point } from '../../kit/places';

export const PIECES = 59;
export const SYNTHESES = 60;

/** `runStatus` of a piece whose prize can be looked at. */
const ON_SHOW = 5;

export interface Hunt {
  pieces: GroupWithStatus;
  syntheses: GroupWithStatus;
  /** Only the statuses are new. */
  isAfterAction?: boolean;
}

async function withNewStatuses({ pieces, syntheses }: Hunt): Promise<Hunt | undefined> {
  const dug = await loadStatus(PIECES);
  const joined = dug && (await loadStatus(SYNTHESES));
  if (!dug || !joined) return undefined;
  return {
    pieces: { ...pieces, status: dug },
    syntheses: { ...syntheses, status: joined },
    isAfterAction: true,
  };
}

/** A fix that fails takes the last one away: the rider is then at no place. */
export const huntPlan: CampaignPlan<Hunt, { fix?: Point }> = {
  ticks: true,
  async load({ cause, held }) {
    if (cause === 'reload' && held) return withNewStatuses(held);
    const loaded = await loadGroups(PIECES, SYNTHESES);
    return loaded && { pieces: loaded[0], syntheses: loaded[1] };
  },
  survey: async ({ data, isFresh, held, locate }) =>
    isFresh && data.isAfterAction && held ? held : { fix: await locate() },
};

/** What a dig is sent with: a ride, else the place, else nothing. Undefined: no dig is left today. */
export function digCode({ group, status }: GroupWithStatus, fix?: Point): string | undefined {
  if (customDataOf<{ busTrade: boolean }>(status).busTrade) return '0_';
  const place = settingsOf<PlaceSettings>(group);
  const [site] = pointsOf(place);
  if (fix && site && metresApart(fix, site) < numberOf(place.about)) return `1_${fixText(fix)}`;
  return isDoneToday(status) ? undefined : '';
}

export const isDug = (piece: Mission, status: UserGroupStatus): boolean =>
  !sameCode(entryOf(status, piece.missionId)?.runStatus, RunStatus.notDone);

const BADGES: Record<number, Badge | undefined> = {
  [RunStatus.toTake]: CLAIM,
  [RunStatus.toPickUp]: CLAIM,
  [RunStatus.taken]: TAKEN,
  [ON_SHOW]: VIEW,
};

/** Without one the piece's prize is locked. */
export const rewardBadge = (piece: Mission, status: UserGroupStatus): Badge | undefined =>
  BADGES[runStatusOf(entryOf(status, piece.missionId))];

/** What a tap on a piece's prize does. */
export function rewardStep(piece: Mission, status: UserGroupStatus) {
  const state = runStatusOf(entryOf(status, piece.missionId));
  const type = piece.missionPrizes?.[0]?.prizeType;
  if (state === RunStatus.toTake) return 'take';
  if (state !== RunStatus.toPickUp && state !== ON_SHOW) return undefined;
  if (sameCode(type, PrizeType.gift)) return 'code';
  return sameCode(type, PrizeType.picture) ? 'hall' : undefined;
}

export interface Synthesis {
  mission?: Mission;
  progress: number;
  maxProgress: number;
  /** None without an entry. */
  stage?: 'locked' | 'ready' | 'done';
}

function stageOf(state: number): Synthesis['stage'] {
  if (state > RunStatus.toTake) return 'done';
  if (state === RunStatus.toTake) return 'ready';
  return state === RunStatus.notDone ? 'locked' : undefined;
}

/** By position: 0 is the one of five pieces, whose count stops at its goal; 1 the one of eight. */
export function synthesisOf({ pieces, syntheses }: Hunt, at: 0 | 1): Synthesis {
  const mission = missionsOf(syntheses.group)[at];
  const needed = Number(mission?.codeDicJs?.fSize) || undefined;
  const count = entriesOf(pieces.status).filter(
    (entry) => !sameCode(entry.runStatus, RunStatus.notDone),
  ).length;
  return {
    mission,
    progress: at === 0 ? Math.min(count, needed ?? count) : count,
    maxProgress: needed ?? 3,
    stage: stageOf(numberOf(entriesOf(syntheses.status)[at]?.runStatus)),
  };
}

/** The lottery that follows the last synthesis. */
export const lotteryStage = (status: UserGroupStatus) => stageOf(numberOf(status.runStatus));
