import type { UserRecord } from './userRecord';

/** The rider's elderly ride code. */
export interface ElderlyCardRecord {
  /** Its account in the ticket wallet. */
  cardNo: string;
  /** Number of the rider's physical card. */
  oldManYktNo?: string | null;
  startValidTime?: string | null;
  endValidTime?: string | null;
  isOrder?: boolean | number | null;
  /** False while the yearly check is due. */
  isTakeBus?: boolean | number | null;
  /** The rider's face, a JPEG picture in base64. */
  picture?: string | null;
  userVo?: { tblUsers?: Pick<UserRecord, 'trueName' | 'idCardAll'> | null } | null;
}

export interface ElderlyApplyRecord {
  /** 1 application, 2 yearly check. */
  type: number;
  createTime: string;
  startValidTime?: string | null;
  endValidTime?: string | null;
}
