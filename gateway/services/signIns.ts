import dayjs from 'dayjs';

import type { DriverSignInRecord, SafetySignInRecord } from '../../src/api/signInRecords';
import { rideCode } from '../rideCodes';
import type { Call, Service } from '../service';

const DAYS = 25;
const duty = { deptName: '第一分公司', lineName: '12路', busNo: '0812' };

/** The start of the early shift on each of the last days, the newest first. */
const shifts = (now: number): string[] =>
  Array.from({ length: DAYS }, (_, days) =>
    dayjs(now).subtract(days, 'day').format('YYYY-MM-DD 05:12:00'),
  );

const officersSignIns = (now: number): SafetySignInRecord[] =>
  shifts(now).map((signTime) => ({ ...duty, signTime }));

/** All six kinds in turn: by code or by the system, in, out or out by force. */
const driversSignIns = (now: number): DriverSignInRecord[] =>
  shifts(now).map((signInTime, index) => ({
    ...duty,
    signInTime,
    signInMode: Math.floor(index / 3) % 2 === 0 ? 1 : 2,
    signInType: (index % 3) + 1,
    exceptionCode: index === 2 ? 9001 : 9000,
  }));

const statusOf = ({ signInMode, signInType }: DriverSignInRecord) =>
  (Number(signInMode) - 1) * 3 + Number(signInType);

/** The asked page of the rows whose time lies in the asked range. */
function page<Row>({ data }: Call, rows: Row[], timeOf: (row: Row) => unknown) {
  const { starTime = '', endTime = '9' } = data;
  const found = rows.filter((row) => {
    const time = String(timeOf(row));
    return time >= String(starTime) && time <= String(endTime);
  });
  const start = (Number(data.page) - 1) * Number(data.pageSize);
  return { total: found.length, records: found.slice(start, start + Number(data.pageSize)) };
}

function driversPage(call: Call) {
  const { status } = call.data;
  const rows = driversSignIns(call.now).filter((row) => !status || statusOf(row) === status);
  return page(call, rows, ({ signInTime }) => signInTime);
}

/** How drivers and safety officers sign in on their buses. */
export const signIns: Service = {
  '/zd/getSingInData': ({ data, now }) =>
    driversSignIns(now).find(({ signInType }) => signInType === data.signInStatus),
  '/zd/getSingInDataAll': driversPage,
  '/safetyCard/getSafetyCardQrcode': ({ data }) => rideCode(data.cardNo),
  '/safetyCard/getSafetyRecentData': ({ now }) => officersSignIns(now)[0],
  '/safetyCard/getSafetyRightData': (call) =>
    page(call, officersSignIns(call.now), ({ signTime }) => signTime),
};
