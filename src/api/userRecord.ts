import type { Numeric } from './numeric';

/** The id that the store keeps for the rider: none before the login. */
export type RiderId = Numeric | null;

/** The rider's record. The server may send more; the app stores it whole. */
export interface UserRecord {
  id: Numeric;
  /** The phone number that is the login name. */
  loginName: string;
  /** The phone number that the metro account is bound to. */
  truePhone?: string | null;
  nickName?: string | null;
  /** The personal signature. */
  remark?: string | null;
  registerDate?: string | null;
  /** "1" when the rider has passed real-name verification. */
  isTrue?: string | null;
  /** Legal name, enciphered. */
  trueName?: string | null;
  /** Identity-card number, enciphered. */
  idCardAll?: string | null;
  /** Ride-code city, "1" to "6". */
  defaultCity?: Numeric | null;
  /** 1 after the rider authorised the ride-code service. */
  isAuthApp?: number | null;
}

export interface DriverRecord {
  /** 1 when the rider is a bus driver. */
  ifDriver: number;
  driverName?: string | null;
  driverImageUrl?: string | null;
  accountNo?: string | null;
  accountStaffNo?: string | null;
}

export interface SafetyOfficerRecord {
  /** 1 when the rider is a safety officer. */
  ifSafety: number;
  safetyName?: string | null;
  /** The card that the officer's codes are made for. */
  accountNo?: string | null;
  /** Staff number, asked for as `safetyId`. */
  accountSafetyNo?: string | null;
  driverImageUrl?: string | null;
}

/** What the user query answers; a login answers it too. */
export interface UserAnswer {
  tblUsers: UserRecord;
  zdIfDriverUserVo?: DriverRecord | null;
  safetyEmployVo?: SafetyOfficerRecord | null;
  /** 1 when the rider was verified with a mainland identity card. */
  cardType?: number | null;
  /** Time of registration, where the record has none. */
  transDate?: string | null;
}
