import { SUCCESS } from '@/api/envelope';
import { sameCode, type Numeric } from '@/api/numeric';
import type { DriverSignInRecord } from '@/api/signInRecords';

import type { SignStatus } from '../records/recordFilter';

/** How a driver was signed in or out: by the code or by the system, and in which way. */
const events = [
  { signInMode: 1, signInType: 1, label: '刷码签到', text: '刷码签到成功' },
  { signInMode: 1, signInType: 2, label: '刷码签退', text: '刷码签退成功' },
  { signInMode: 1, signInType: 3, label: '被动签退', text: '被动签退成功' },
  { signInMode: 2, signInType: 1, label: '系统签到', text: '系统签到成功' },
  { signInMode: 2, signInType: 2, label: '系统签退', text: '系统签退成功' },
  { signInMode: 2, signInType: 3, label: '收车签退', text: '收车签退成功' },
];

/** The kinds to filter records by, as the server counts them. */
export const statusArr: SignStatus[] = events.map(({ label }, index) => ({
  value: index + 1,
  label,
}));

/** The empty text for a kind that the app does not know. */
export const enumText = (signInMode: Numeric, signInType: Numeric): string =>
  events.find(
    (event) => sameCode(event.signInMode, signInMode) && sameCode(event.signInType, signInType),
  )?.text ?? '';

export const isAbnormal = ({ exceptionCode }: DriverSignInRecord): boolean =>
  !sameCode(exceptionCode, SUCCESS);
