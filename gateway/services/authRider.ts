/*
 * Reads and changes a rider's own record: names, password and phone. The checks come from
 * authLogin and throw a Refusal, and they all run before the first assignment, so a refused change
 * leaves the record as it was.
 */
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

import { checkCode, ownerOf } from './authLogin';
import { userAnswer } from './userAnswer';

/** At least six characters, among them a letter and a digit. */
const PASSWORD = /^(?=.*[a-z])(?=.*\d).{6,}$/i;

/**
 * Returns the password as text for the callers to store. "abc123" passes; "abcdef" has no digit
 * and "ab12" is too short.
 */
function checkPassword(password: unknown): string {
  if (!PASSWORD.test(String(password))) throw new Refusal('2008', '密码过于简单，请重新设置');
  return String(password);
}

/**
 * The rider is looked up by data.phone, not taken from the call's rider as in changePhone.
 */
function changePassword({ data, riders }: Call): void {
  const rider = ownerOf(data.phone, riders);
  checkCode(data.checkCode);
  rider.password = checkPassword(data.password);
}

function changePhone({ data, rider, riders }: Call): void {
  if (riders.byPhone(data.phone)) throw new Refusal('2007', '该手机号已注册');
  checkCode(data.checkCode);
  rider.password = checkPassword(data.password);
  rider.phone = String(data.phone);
}

/** What the record lacks is empty from now on. */
function updateUser({ data, rider }: Call): void {
  rider.nickName = String(data.nickName ?? '');
  rider.remark = String(data.remark ?? '');
}

export const authRider: Service = {
  '/auth/user/getUser': ({ rider }) => userAnswer(rider),
  '/auth/user/updateUser': updateUser,
  '/auth/user/changePass': changePassword,
  '/auth/user/turnPhone': changePhone,
  '/badge/confirmed/noticeBadgeUser': () => ({ url: [] }),
};
