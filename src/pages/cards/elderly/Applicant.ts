import type { UserRecord } from '@/api/userRecord';
import { decryptAES } from '@/utils/ciphers';

import { isIdNumber } from '@/utils/isIdNumber';

export interface ApplicantIdentity {
  name: string;
  idCardNo: string;
}

/** What the steps of an application or a yearly inspection hand on. */
export interface Applicant extends ApplicantIdentity {
  /** "1" an application, "2" an inspection. */
  type: '1' | '2';
  /** "1" where the rider has been verified. */
  isTrue: string;
  /** What the rider had to type all the same, and can still mend. */
  gaps: (keyof ApplicantIdentity)[];
  /** Number of the rider's physical card. */
  oldManYktNo: string;
}

/** Addresses on the phone. */
export interface FaceFiles {
  mp4Url: string;
  photoUrl: string;
}

/** Params may come from an advert, with gaps, and with numbers for texts. */
export const applicantOf = (params: Partial<Applicant> = {}): Applicant => ({
  type: String(params.type ?? '1') === '1' ? '1' : '2',
  name: params.name ?? '',
  idCardNo: params.idCardNo ?? '',
  isTrue: String(params.isTrue ?? ''),
  gaps: params.gaps ?? [],
  oldManYktNo: params.oldManYktNo ?? '',
});

/** Who the rider has proved to be, if anybody. */
export function verifiedIdentity(user: UserRecord | null): Partial<Applicant> {
  const isTrue = String(user?.isTrue ?? '');
  if (!user || isTrue !== '1') return { isTrue };
  const identity = {
    name: decryptAES(user.trueName ?? ''),
    idCardNo: decryptAES(user.idCardAll ?? ''),
  };
  const gaps = (['name', 'idCardNo'] as const).filter((field) => !identity[field]);
  return { isTrue, ...identity, gaps };
}

/** Only a verified text can't be changed. */
export const isLocked = ({ isTrue, gaps }: Applicant, field: keyof ApplicantIdentity): boolean =>
  isTrue === '1' && !gaps.includes(field);

/** What the rider has to mend first, if anything. */
export function complaintAbout({ name, idCardNo }: ApplicantIdentity): string | undefined {
  if (!name) return '请输入您的姓名';
  return isIdNumber(idCardNo) ? undefined : '请输入正确身份证号';
}
