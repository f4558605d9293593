/*
 * Holds the questionnaire's data and its rules, apart from drawing. `loadQuestionnaire` joins the
 * white list, the mission group and the stored login name into one object. From that object
 * `viewOf` derives what the page shows and `nextStep` what it does unasked. Both first ask whether
 * the group is unstarted and then read the first entry of the rider, so they have to agree on what
 * a status means.
 */
import { successOf } from '@/api/answers';
import type { Mission, Prize } from '@/api/missionRecords';
import { QueryUserWhiteDto } from '@/api/missions';
import { numberOf, sameCode } from '@/api/numeric';
import { store } from '@/app/store';
import { PrizeType, RunStatus, TakeStatus } from '@/missions/codes';
import { missionById, picturesOf } from '@/missions/groups';
import { loadGroup, type GroupWithStatus } from '@/missions/loadGroup';
import { openOwnPage } from '@/missions/prizeAddress';

import { entriesOf, missionsOf } from '../../kit/groupView';

const WHITE_LIST = 44;
const GROUP = 58;

/** `runStatus` of a questionnaire that has not been handed in. */
const STARTED = -1;

export type QuestionnaireView = 'choice' | 'review' | 'accepted' | 'rejected';

export interface Participation extends GroupWithStatus {
  /** Riders on the white list choose their questionnaire; the others get the first one. */
  isStaff: boolean;
}

export interface Questionnaire extends Participation {
  view?: QuestionnaireView;
  loginName: string;
}

/**
 * Looked up by the status as text, so 1 and '1' find the same view. A status that isn't listed,
 * such as -1 or 4, gives none.
 */
const VIEWS: Record<string, QuestionnaireView | undefined> = {
  0: 'review',
  1: 'accepted',
  2: 'accepted',
  3: 'accepted',
  99: 'rejected',
};

const isUnstarted = ({ status }: Participation) => sameCode(status.runStatus, RunStatus.notDone);

/** None where the page stays as it is. */
export function viewOf(participation: Participation): QuestionnaireView | undefined {
  // The group's status comes first; the entry is read only once the group counts as started.
  if (isUnstarted(participation)) return participation.isStaff ? 'choice' : undefined;
  return VIEWS[String(entriesOf(participation.status)[0]?.runStatus)];
}

export async function loadQuestionnaire(held?: Questionnaire): Promise<Questionnaire | undefined> {
  // A failed white list call ends the load before the group is asked for, since `isStaff` could
  // not be told.
  const listed = await successOf(QueryUserWhiteDto({ missionGroupCode: WHITE_LIST }));
  const loaded = listed && (await loadGroup(GROUP));
  if (!loaded) return undefined;
  const participation = { ...loaded, isStaff: !!listed.data };
  const loginName = (await store.get('userInfo'))?.loginName ?? '';
  // A load without a view keeps the last one. If staff choose a card and the next load finds their
  // entry at -1, `viewOf` gives undefined and the held 'choice' stays on the page.
  return { ...participation, loginName, view: viewOf(participation) ?? held?.view };
}

/** The one that the rider has started. */
export const ownQuestionnaire = ({ group, status }: Participation): Mission | undefined =>
  missionById(group, entriesOf(status)[0]?.missionId);

export function addressOf(mission: Mission | undefined): string | undefined {
  const [page] = picturesOf(mission);
  const { csqUrlData } = (mission?.codeDicJs ?? {}) as { csqUrlData?: string | null };
  return page ? page + (csqUrlData ?? '') : undefined;
}

export const openQuestionnaire = (mission: Mission | undefined): void =>
  openOwnPage(addressOf(mission), '问卷调查');

export type NextStep = { does: 'leave' } | { does: 'start' | 'remind'; mission: Mission };

/** What the page does by itself after a load. */
export function nextStep(participation: Participation): NextStep | undefined {
  const { group, status, isStaff } = participation;
  // An empty group must be caught first; otherwise staff would stay on a page that has no cards.
  if (Object.keys(group).length === 0) return { does: 'leave' };
  if (isUnstarted(participation)) {
    const [first] = missionsOf(group);
    // Staff pick from the cards, so nothing starts for them.
    if (isStaff) return undefined;
    return first && addressOf(first) ? { does: 'start', mission: first } : { does: 'leave' };
  }
  const mission = ownQuestionnaire(participation);
  const isStarted = sameCode(entriesOf(status)[0]?.runStatus, STARTED);
  // A reminder needs both a started entry and its mission in the group, because its button opens
  // that mission.
  return isStarted && mission ? { does: 'remind', mission } : undefined;
}

export const isConsent = (prize: Prize): boolean => sameCode(prize.prizeType, PrizeType.consent);

/** The texts of a prize's card; none for a kind that has no card. */
export function prizeCard(prize: Prize) {
  const name = prize.prizeName ?? '';
  if (isConsent(prize)) {
    // A consent is over only at the collected status; at 1 it can still be given.
    const isOver = sameCode(prize.takeStatus, TakeStatus.collected);
    return { news: `成功解锁${name}！`, label: isOver ? '已授权' : '同意授权', isOver };
  }
  if (![PrizeType.points, PrizeType.ticket].some((type) => sameCode(prize.prizeType, type))) {
    return undefined;
  }
  // Here 1 is enough, unlike for a consent: a points prize at 1 reads as taken, and one at null
  // can still be taken.
  const isOver = numberOf(prize.takeStatus) >= 1;
  return { news: `获得${name}！`, label: isOver ? '已领取' : '立即领取', isOver };
}
