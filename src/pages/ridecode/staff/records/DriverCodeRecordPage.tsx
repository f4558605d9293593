/*
 * Lists the sign-ins of the logged-in driver. It gives the shared list page a request, a way to
 * turn a record into labelled facts, a test for wrong ones and the kinds to filter by; paging and
 * filtering happen there.
 */
import type { DriverSignInRecord } from '@/api/signInRecords';
import { getSingInDataAll } from '@/api/tickets';
import { store } from '@/app/store';
import type { Fact } from '@/components/Facts';

import { enumText, isAbnormal, statusArr } from '../driver/signEvents';

import type { RecordQuery } from './SignRecords';
import { SignRecordsPage } from './SignRecordsPage';
import { spellTime } from '../signTimes';

/**
 * The id is read anew for every request and spread last, so nothing in the query can replace it.
 */
const ask = async (query: RecordQuery) =>
  getSingInDataAll({ ...query, userId: await store.get('userId') });

const factsOf = (record: DriverSignInRecord): Fact[] => [
  { label: '公司名称', value: record.deptName },
  { label: '线路名称', value: record.lineName },
  { label: '车辆号', value: record.busNo },
  { label: '时间', value: spellTime(record.signInTime) },
  { label: '签到情况', value: enumText(record.signInMode, record.signInType) },
];

/** When and how a driver signed in and out. */
export const DriverCodeRecordPage = () => (
  <SignRecordsPage ask={ask} factsOf={factsOf} isWrong={isAbnormal} statusArr={statusArr} />
);
