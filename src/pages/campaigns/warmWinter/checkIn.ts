/*
 * Decides whether a user may check in, how the card looks, and what is sent when they do. The
 * plan's `survey` locates the user after a fresh load and `modeAt` turns the position into a mode.
 * `cardOf` uses that mode to open or lock a card, and `checkIn` uses it to decide whether to send
 * the position along. Here, too, picture prizes are told from the rest.
 */
import type { Mission } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { PrizeType, RunStatus } from '@/missions/codes';
import { entryOf, picturesOf, settingsOf } from '@/missions/groups';
import type { JustDone } from '@/missions/JustDone';
import { loadGroup, type GroupWithStatus } from '@/missions/loadGroup';
import { takeOnce } from '@/missions/takePrize';

import type { CampaignPlan } from '../kit/CampaignFeed';
import { entriesOf, isDoneToday, knownStatusOf } from '../kit/groupView';
import { fixText, metresApart, pointsOf, type PlaceSettings, type Point } from '../kit/places';
import { reportMission } from '../kit/prizeActions';

const WINTER_GROUP = 66;

/** At the campaign's point; away from it; away, and today's one check-in has been made. */
export type Nearness = 'near' | 'away' | 'spent';

export interface Whereabouts {
  fix: Point;
  /**
   * Undefined when nothing could be decided; cards not yet done then stay locked.
   */
  mode?: Nearness;
}

/** Nothing where the server's data decide nothing. Only the first point counts, for all missions. */
export function modeAt(fix: Point, { group, status }: GroupWithStatus): Nearness | undefined {
  if (!group.missionList) return undefined;
  if (group.missionList.length > 0) {
    const place = settingsOf<PlaceSettings>(group);
    const [point] = pointsOf(place);
    if (!point) return undefined;
    // A missing radius becomes NaN, and no distance is at most NaN, so the user counts as away.
    // Without `?? NaN`, a null would turn into a radius of 0.
    if (metresApart(fix, point) <= Number(place.about ?? NaN)) return 'near';
  }
  // Without any entries it can't be known whether today's check-in has been used.
  if (entriesOf(status).length === 0) return undefined;
  return isDoneToday(status) ? 'spent' : 'away';
}

export const plan: CampaignPlan<GroupWithStatus, Whereabouts> = {
  ticks: true,
  load: () => loadGroup(WINTER_GROUP),
  async survey({ data, isFresh, held, locate }) {
    const fix = isFresh ? await locate() : undefined;
    // No position gives no result. If the data decide nothing, the mode held from before is kept,
    // so a card doesn't lock again on that account.
    return fix && { fix, mode: modeAt(fix, data) ?? held?.mode };
  },
};

export interface CheckInCard {
  picture?: string;
  /** None for a mission of which the server knows no state. */
  state?: 'open' | 'locked' | 'done';
}

export function cardOf(
  mission: Mission,
  { status }: GroupWithStatus,
  mode?: Nearness,
): CheckInCard {
  const entry = entryOf(status, mission.missionId);
  // NaN for an unknown status fails the test for done and then differs from `notDone`, so the card
  // gets a picture and no state.
  const runStatus = knownStatusOf(entry) ?? NaN;
  const [before, after] = picturesOf(mission);
  if (runStatus > RunStatus.notDone) return { picture: after, state: 'done' };
  if (runStatus !== RunStatus.notDone) {
    return { picture: entriesOf(status).length > 0 ? after : before };
  }
  // Near or away, the card is open. Once today's check-in from afar is spent, it opens just for an
  // entry with a `finishLocation`; with no mode it is locked.
  const mayCheckIn = mode === 'spent' ? !!entry?.finishLocation : mode !== undefined;
  return { picture: before, state: mayCheckIn ? 'open' : 'locked' };
}

export const givesPictures = ({ missionPrizes }: Mission): boolean =>
  sameCode(missionPrizes?.[0]?.prizeType, PrizeType.picture);

/** Pictures go to the collection hall at once; other prizes are taken from the dialog. */
export async function checkIn(justDone: JustDone, mission: Mission, here: Whereabouts | undefined) {
  // The position is sent from near the point alone; from elsewhere the mission is reported without
  // evidence.
  const evidence = here?.mode === 'near' ? `1_${fixText(here.fix)}` : undefined;
  const litUp = await reportMission(justDone, mission, evidence);
  // The order matters: pictures are taken after the report has succeeded. If that take yields
  // nothing, no dialog follows. For other prizes `takeOnce` isn't called and the dialog is
  // returned as it came.
  return litUp && givesPictures(mission) && !(await takeOnce(justDone, mission))
    ? undefined
    : litUp;
}
