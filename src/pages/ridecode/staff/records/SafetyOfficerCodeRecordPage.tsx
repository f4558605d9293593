/*
 * Lists the sign-ins of one safety officer, who comes in with the route's parameters. The shared
 * list page does the paging and filtering; without a test for wrong records or kinds to filter by,
 * it marks none and offers a period alone.
 */
import type { SafetySignInRecord } from '@/api/signInRecords';
import { getSafetyRightData } from '@/api/tickets';
import type { SafetyOfficerRecord } from '@/api/userRecord';
import type { ScreenProps } from '@/app/navigation/routeTable';
import type { Fact } from '@/components/Facts';

import { SignRecordsPage } from './SignRecordsPage';
import { spellTime } from '../signTimes';

/** Handed from one of the officer's screens to the next. */
export interface OfficerParams {
  safetyEmployVo?: SafetyOfficerRecord | null;
}

const factsOf = (record: SafetySignInRecord): Fact[] => [
  { label: '公司名称', value: record.deptName },
  { label: '线路名称', value: record.lineName },
  { label: '车辆号', value: record.busNo },
  { label: '时间', value: spellTime(record.signTime) },
];

/** A safety officer's sign-ins on the buses. */
export const SafetyOfficerCodeRecordPage = ({ route }: ScreenProps<OfficerParams | undefined>) => {
  // Undefined where the route brought no officer. The list page keeps the `ask` of its first
  // render, so the id of that render stays in use.
  const safetyId = route.params?.safetyEmployVo?.accountSafetyNo;
  return (
    <SignRecordsPage
      ask={(query) => getSafetyRightData({ ...query, safetyId })}
      factsOf={factsOf}
    />
  );
};
