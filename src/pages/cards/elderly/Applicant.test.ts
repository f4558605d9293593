/*
 * Checks that the locks found for a rider's account still hold after its identity has been passed
 * on to the next step.
 */
import { encryptAES } from '@/utils/ciphers';

import { applicantOf, isLocked, verifiedIdentity } from './Applicant';

const fields = ['name', 'idCardNo'] as const;

it.each([
  ['1', '陈建国', '110101195203071212', ['name', 'idCardNo']],
  ['1', '', '110101195203071212', ['idCardNo']],
  ['0', '陈建国', '110101195203071212', []],
])('of a rider with isTrue %s, "%s" and %s only %j can not be changed', (...rider) => {
  const [isTrue, trueName, idCardAll, locked] = rider;
  const user = { id: 1, loginName: '13800000001', isTrue };
  const known = verifiedIdentity({
    ...user,
    trueName: trueName && encryptAES(trueName),
    idCardAll: encryptAES(idCardAll),
  });
  // The name now holds typed text in each case. In the second it must stay open all the same,
  // since the lock follows the gap noted from the account, not whether the field is filled.
  const atNextStep = applicantOf({ ...known, name: '陈建郭' });
  expect(fields.filter((field) => isLocked(atNextStep, field))).toEqual(locked);
});
