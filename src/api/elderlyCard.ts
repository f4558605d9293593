import type { UserRecord } from './userRecord';

/** The rider's elderly ride code. */
export interface ElderlyCardRecord {
  /** Its account in the ticket wallet. */
  cardNo: string;
  /** Number of the rider's physical card. */
  oldManYktNo?: string;
  startValidTime?: string;
  endValidTime?: string;
  isOrder?: boolean | number;
  /** False while the yearly check is due. */
  isTakeBus?: boolean | number;
  /** The rider's face, a JPEG picture in base64. */
  picture?: string;
  userVo?: { tblUsers?: Pick<UserRecord, 'trueName' | 'idCardAll'> };
}

export interface ElderlyApplyRecord {
  /** 1 application, 2 yearly check. */
  type: number;
  createTime: string;
  startValidTime?: string;
  endValidTime?: string;
}
