/*
 * Checks `linkOf` from both sides: which complaint an unfinished form gets, and what body a full
 * one yields for each kind.
 */
import type { FamilyCardLink } from '@/api/familyCard';

import { decryptRsa } from '../../../../../gateway/ciphers';

import { linkOf } from './linkForms';

/**
 * Fills every field of both forms, so that a case has to name only what it spoils.
 */
const typed = {
  cardNo: '300012',
  name: '王秀英',
  idCardAll: '110101550102123',
  phone: '13900000000',
  code: '123456',
  studentNo: 'S1',
};

// Where a row spoils two fields, the complaint expected is the one checked first. The last row has
// no phone and is still asked for the student number, since the school form never looks at the
// phone.
it.each([
  ['elderly', { cardNo: '', name: '' }, '请输入卡号'],
  ['elderly', { name: undefined, idCardAll: '' }, '请输入姓名'],
  ['elderly', { name: '长'.repeat(90) }, '请输入姓名'],
  ['elderly', { idCardAll: '1'.repeat(17), phone: '' }, '请输入正确身份证号'],
  ['elderly', { phone: '1390000000', code: '' }, '请输入正确的手机号码'],
  ['elderly', { code: '' }, '请输入验证码'],
  ['school', { idCardAll: '1', studentNo: '' }, '请输入正确身份证号'],
  ['school', { phone: '', studentNo: '' }, '请输入学号'],
] as const)('the %s form with %j says %s', (kind, change, complaint) => {
  expect(linkOf(kind, 1, { ...typed, ...change })).toBe(complaint);
});

it.each([
  ['elderly', { phone: typed.phone, code: typed.code }],
  ['school', { studentNo: 'S1' }],
] as const)('the %s form sends its own fields, the holder enciphered', (kind, own) => {
  // The enciphered pair is taken out and compared after deciphering; the exact match on the rest
  // proves that no field of the other form slips in.
  const { name, idCardAll, ...rest } = linkOf(kind, 2, typed) as FamilyCardLink;
  expect(rest).toEqual({ homeType: 2, cardNo: typed.cardNo, ...own });
  expect([name, idCardAll].map(decryptRsa)).toEqual([typed.name, typed.idCardAll]);
});
