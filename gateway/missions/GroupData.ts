import type { InvitedFriend } from '../../src/api/invitations';
import type {
  Mission,
  MissionGroup,
  Prize,
  UserGroupStatus,
  UserMissionStatus,
} from '../../src/api/missionRecords';
import type { Call } from '../service';

import type { MissionRecord } from './Ledger';

/** Who does something, and when. Every `Call` is one. */
export type Visit = Pick<Call, 'rider' | 'riders' | 'now'>;

export interface PrizeData extends Pick<
  Prize,
  'imgUrl' | 'viewUrl' | 'prizeNotes' | 'prizeRoleDesc' | 'customData' | 'raffleDetail'
> {
  prizeId: number;
  prizeType: number;
  prizeName: string;
  /** Credited when it is taken. */
  points?: number;
  /** Copies for all riders together; without it they never run out. */
  stock?: number;
  /** What a lottery chance turns into, draw after draw, and then from the start. */
  draws?: PrizeData[];
  /** Choosing it leaves the other prizes of its mission to be taken, too. */
  isTakenAlone?: boolean;
  /** What else taking it does: a ticket, a coupon, a card. */
  onTake?: (visit: Visit) => void;
}

/** The rider's records of the mission or of the group, the oldest first. A record becomes JSON text. */
type Progress = (records: MissionRecord[], visit: Visit) => object | string | undefined;

export interface MissionData extends Pick<
  Mission,
  'missionId' | 'missionCode' | 'missionName' | 'codeDicJs' | 'reachDesc'
> {
  /** Sent as the JSON texts `imgUrl` and `customObj`. */
  pictures?: string[];
  settings?: object;
  /** Reports that complete it; one unless it says so. */
  times?: number;
  /** How often it can be completed; once unless it says so. */
  repeat?: 'once' | 'daily' | 'free';
  /** First and last day of its own period, counted from today. */
  days?: [first: number, last: number];
  /** Points that each report costs. */
  cost?: number;
  prizes?: PrizeData[];
  customData?: Progress;
  /** Where the rider's entry says something else than the record that counts. */
  entry?: (records: MissionRecord[], visit: Visit) => Partial<UserMissionStatus> | undefined;
}

export interface Report {
  mission: MissionData;
  finishLocation: unknown;
  /** The rider's records of the whole group. */
  records: MissionRecord[];
}

/** All that the engine knows of a group. */
export interface GroupData extends Pick<
  MissionGroup,
  'groupName' | 'groupRoleDesc' | 'groupPrizeDesc'
> {
  groupCode: number;
  pictures?: string[];
  settings?: object | string;
  /** In their place, where they name days. */
  settingsAt?: (now: number) => object;
  /** First and last day, counted from today. Without it the group always runs. */
  days?: [first: number, last: number];
  onHomeList?: boolean;
  /** Only these riders take part, by phone number. */
  whiteList?: Record<string, NonNullable<MissionGroup['white']>>;
  missions: MissionData[];
  /** The status is a list of prizes: a mission that the rider has no record of has no entry. */
  listsWonOnly?: boolean;
  /** Won with so many different missions. */
  groupPrize?: { after: number; prizes: PrizeData[] };
  customData?: Progress;
  customResp?: Progress;
  /** The `runStatus` of missions that the rider has no record of; 0 unless it says so. */
  untouchedStatus?: (records: MissionRecord[]) => number;
  /** Throws a Refusal where the evidence does not do. */
  judge?: (report: Report, visit: Visit) => void;
  /** What else a completed mission does. */
  onDone?: (record: MissionRecord, visit: Visit) => void;
  /** Runs before a rider first meets the group: what they have done already. */
  start?: (visit: Visit) => void;
  /** Runs before each status: what has been completed without a report. */
  catchUp?: (visit: Visit) => void;
  /** Turns the engine's status into one with the campaign's own codes. */
  restate?: (status: UserGroupStatus, visit: Visit) => UserGroupStatus;
  /** Whom the rider has invited; without it, those who have entered the rider's code. */
  friends?: (visit: Visit) => InvitedFriend[];
}
