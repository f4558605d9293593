import { isIdNumber } from '../isIdNumber';

export interface Identity {
  name: string;
  idCardNo: string;
}

/** What the steps of an application or a yearly inspection hand on. */
export interface Applicant extends Identity {
  /** "1" an application, "2" an inspection. */
  type: '1' | '2';
  /** "1" where the identity is the one that the rider has had verified. */
  isTrue: string;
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
  oldManYktNo: params.oldManYktNo ?? '',
});

/** What the rider has to mend first, if anything. */
export function complaintAbout({ name, idCardNo }: Identity): string | undefined {
  if (!name) return '请输入您的姓名';
  return isIdNumber(idCardNo) ? undefined : '请输入正确身份证号';
}
