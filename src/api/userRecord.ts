/** The rider's record. The server may send more; the app stores it whole. */
export interface UserRecord {
  id: number | string;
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
  defaultCity?: string | number;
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

/** What login and the user query answer. */
export interface UserAnswer {
  tblUsers: UserRecord;
  zdIfDriverUserVo?: DriverRecord;
  safetyEmployVo?: Record<string, unknown> | null;
  /** 1 when the rider was verified with a mainland identity card. */
  cardType?: number;
  transDate?: string;
}
