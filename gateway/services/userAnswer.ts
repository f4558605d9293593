/*
 * Builds the account data that the app gets about its rider. Name and identity number leave only
 * encrypted, and every staff member gets the same fixed driver and safety officer records.
 */
import type { DriverRecord, SafetyOfficerRecord, UserRecord } from '../../src/api/userRecord';
import { encryptAES } from '../ciphers';
import type { Rider } from '../Riders';

/**
 * Without an identity isTrue is '0', and the && passes the missing value on, so that encryptAES is
 * never called for it.
 */
const userRecord = (rider: Rider): UserRecord => ({
  id: rider.id,
  loginName: rider.phone,
  truePhone: rider.phone,
  nickName: rider.nickName,
  remark: rider.remark,
  registerDate: rider.registerDate,
  isTrue: rider.identity ? '1' : '0',
  trueName: rider.identity && encryptAES(rider.identity.name),
  idCardAll: rider.identity && encryptAES(rider.identity.idCard),
  defaultCity: rider.defaultCity,
  isAuthApp: rider.isAuthorised ? 1 : 0,
});

const driver: DriverRecord = {
  ifDriver: 1,
  driverName: '周安',
  accountStaffNo: 'D0007',
  accountNo: 'A900007',
};

const officer: SafetyOfficerRecord = {
  ifSafety: 1,
  safetyName: '周安',
  accountSafetyNo: 'S0007',
  accountNo: 'A900008',
};

/** What the servers tell a rider's app about its rider. */
export const userAnswer = (rider: Rider) => ({
  tblUsers: userRecord(rider),
  cardType: rider.identity ? 1 : 0,
  zdIfDriverUserVo: rider.isStaff ? driver : { ifDriver: 0 },
  safetyEmployVo: rider.isStaff ? officer : null,
});
