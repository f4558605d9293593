/*
 * Describes the two linking forms as data and turns what was typed into the body of a request. The
 * sheet draws its rows from `linkForms` and `fields`, and `linkOf` checks the values when the
 * rider confirms.
 */
import type { FamilyCardLink } from '@/api/familyCard';
import type { Numeric } from '@/api/numeric';
import { Encrypt } from '@/utils/ciphers';

import { isIdNumber } from '@/utils/isIdNumber';
import type { FamilyCardKind } from '../familyCardKind';

/**
 * The keys name the rows and also index the typed text, since `Field` is derived from them.
 */
export const fields = {
  cardNo: { label: '卡号', placeholder: '请输入卡号' },
  name: { label: '姓名', placeholder: '请输入姓名' },
  idCardAll: { label: '身份证', placeholder: '请输入身份证号' },
  phone: { label: '手机号', placeholder: '请输入手机号' },
  code: { label: '验证码', placeholder: '请输入验证码' },
  studentNo: { label: '学号', placeholder: '请输入学号' },
};

export type Field = keyof typeof fields;

/** What the rider has typed, in either form. */
export type Typed = Partial<Record<Field, string>>;

export const linkForms: Record<FamilyCardKind, { title: string; rows: Field[] }> = {
  elderly: { title: '老年公交卡用户信息', rows: ['cardNo', 'name', 'idCardAll', 'phone', 'code'] },
  school: { title: '护学公交卡用户信息', rows: ['cardNo', 'name', 'studentNo', 'idCardAll'] },
};

export const WRONG_PHONE = '请输入正确的手机号码';
/**
 * Counts characters only: eleven letters would pass as well.
 */
export const isPhone = (phone: string): boolean => phone.length === 11;

/** The body that links the card, or else the first thing that the rider has to mend. */
export function linkOf(
  kind: FamilyCardKind,
  homeType: Numeric,
  typed: Typed,
): FamilyCardLink | string {
  const { cardNo, phone = '', code, studentNo } = typed;
  if (!cardNo) return '请输入卡号';
  // Enciphered before the check, so a name for which `Encrypt` gives nothing, such as one of 90
  // characters, is complained of like an empty one.
  const name = typed.name && Encrypt(typed.name);
  if (!name) return '请输入姓名';
  const idCardAll = typed.idCardAll && isIdNumber(typed.idCardAll) && Encrypt(typed.idCardAll);
  if (!idCardAll) return '请输入正确身份证号';

  const card = { homeType, cardNo, name, idCardAll };
  // Returns before the phone is looked at, so a phone or code typed earlier in the elderly form is
  // neither checked nor sent.
  if (kind === 'school') return studentNo ? { ...card, studentNo } : '请输入学号';
  if (!isPhone(phone)) return WRONG_PHONE;
  return code ? { ...card, phone, code } : '请输入验证码';
}
