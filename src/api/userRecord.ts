import type { Numeric } from './numeric';

/** The id that the store keeps for the rider: none before the login. */
export type RiderId = Numeric | null;

/** The rider's record. The server may send more; the app stores it whole. */
export interface UserRecord {
  id: Numeric;
  /** The phone number that is the login name. */
  loginName: string;
  /** The phone number that the metro account is bound to. */
  truePhone?: string;
  nickName?: string;
  /** The personal signature. */
  remark?: string;
  registerDate?: string;
  /** "1" when the rider has passed real-name verification. */
  isTrue?: string;
  /** Legal name, enciphered. */
  trueName?: string;
  /** Identity-card number, enciphered. */
  idCardAll?: string;
  /** Ride-code city, "1" to "6". */
  defaultCity?: Numeric;
  /** 1 after the rider authorised the ride-code service. */
  isAuthApp?: number;
}

export interface DriverRecord {
  /** 1 when the rider is a bus driver. */
  ifDriver: number;
  driverName?: string;
  driverImageUrl?: string;
  accountNo?: string;
  accountStaffNo?: string;
}

export interface SafetyOfficerRecord {
  /** 1 when the rider is a safety officer. */
  ifSafety: number;
  safetyName?: string;
  /** The card that the officer's codes are made for. */
  accountNo?: string;
  /** Staff number, asked for as `safetyId`. */
  accountSafetyNo?: string;
  driverImageUrl?: string;
}

/** What the user query answers; a login answers it too. */
export interface UserAnswer {
  tblUsers: UserRecord;
  zdIfDriverUserVo?: DriverRecord | null;
  safetyEmployVo?: SafetyOfficerRecord | null;
  /** 1 when the rider was verified with a mainland identity card. */
  cardType?: number;
  /** Time of registration, where the record has none. */
  transDate?: string;
}
