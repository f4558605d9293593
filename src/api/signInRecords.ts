import type { Numeric } from './numeric';

/** A safety officer's sign-in on a bus. */
export interface SafetySignInRecord {
  busNo?: string | null;
  deptName?: string | null;
  /** As riders read it, "12路". */
  lineName?: string | null;
  signTime?: string | null;
}

/** A driver's sign-in or sign-out. */
export interface DriverSignInRecord {
  /** 1 by the driver's code, 2 by the system. */
  signInMode: Numeric;
  /** 1 in, 2 out, 3 out by force. */
  signInType: Numeric;
  /** 9000 when all was in order. */
  exceptionCode?: Numeric | null;
  lineName?: string | null;
  busNo?: string | null;
  deptName?: string | null;
  signInTime: Numeric;
}
