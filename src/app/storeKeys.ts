import type { DistrictSession } from '@/api/cardRelays';
import type { Passenger } from '@/api/driverlessRecords';
import type { LineKey, NearbyStation, StationInfo } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { UserSkin } from '@/api/skin';
import type { DriverRecord, UserRecord } from '@/api/userRecord';
import type { Position } from '@/platform/position';

import type { BroadcastLine } from './events';
import type { OpenPayment } from './payments/openPayments';

export interface ReminderEntry {
  station: StationInfo;
  /** Stops ahead at which to remind. */
  num: number | string;
}

export type StoredReminder = LineKey & { warningList: ReminderEntry[] };

/** What the rider has heard of each vehicle, by its number, and when it was last there. */
export type HeardBuses = Record<string, { level: number; at: number }>;

export interface VoiceBroadcastSettings {
  /** Stops ahead for the approach sentence; -1: the arrival sentence only. */
  stationNumber: number;
  /** 1 all lines of the station, 2 favourites. */
  broadcastType: number;
  shake: number;
  /** How many times each sentence is spoken. */
  voiceNum: number;
  /** Metres under which an arriving bus counts. */
  DIST: string;
  /** "5", "10" or "15". */
  speakspeed: string;
}

/** The empty text stands for "none" where a value was cancelled. */
type OrEmpty<T> = T | '';

/** The store's keys with their values. A feature adds those that only it uses in a `storeKeys.ts`. */
export interface StoreValues {
  // Session
  token: string;
  userId: number | string;
  userInfo: UserRecord;
  custoToken: string;
  xiwanTkInfo: DistrictSession;
  defaultSkin: UserSkin;

  /** What may have been paid without the server having said so. It outlives the session. */
  openPayments: OpenPayment[];

  // Rider, phone and settings
  /** Who logged in last, also after their session. */
  lastUserId: Numeric;
  /** How often that was another rider than the one before. */
  riderChanges: number;
  driverUserInfo: DriverRecord;
  cardType: number;
  /** Account of the elderly ride code that is due for its yearly inspection. */
  oldmanCardNo: string;
  /** Account whose bus codes were asked for last. */
  rideCardNo: string;
  /** Those for whom a driverless bus is being booked, or their bare ids. */
  checkedUser: (Passenger | Numeric)[];
  cid: string;
  ADD_FONT_SISE: number;
  splashAdEnabled: boolean;
  userOnceOpen: { time: string; agree: '1' | '2' };
  openCount: '1' | '2';
  firstnotifee: '1';
  modalOpen: 0 | 1;
  ISBindPerson: number;

  // Position and line lists
  myCoords: Position;
  location_bus: { latitude: number; longitude: number };
  discountsLine: { lineName: string }[];
  lineOutage: { lineUuid: string }[];
  lineSingleDir: { lineName: string; lineUuid?: string }[];
  userLineDirection: string[];
  whiteList: string[];

  // Arrival reminder and voice broadcast
  setWarning: OrEmpty<StoredReminder>;
  warningIntervaKey: OrEmpty<string | number>;
  voiceBroadcast: VoiceBroadcastSettings;
  /** The station that the rider chose, and the one that is being announced. */
  voiceBroadcastStation: NearbyStation;
  voiceBroadcastSta: { stationName: string };
  voiceBroadcastLineList: BroadcastLine[];
  broadcastRecord: HeardBuses;

  // Partner cities
  QYData: string;
  nowFormat: string;
  QYSignWX: boolean;
}

export type StoreKey = keyof StoreValues;
