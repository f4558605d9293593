import { myConfig } from '@/app/config';

import { service } from './endpoint';
import type { Numeric } from './numeric';
import type { Skin, UserSkin } from './skin';
import type { RiderId, UserAnswer, UserRecord } from './userRecord';

const { baseUrl5 } = myConfig.request;

// Login and registration

const auth = service(`${baseUrl5}/auth`);
const user = service(`${baseUrl5}/auth/user`);
const thirdParty = service(`${baseUrl5}/thirdParty`);
const mobileLogin = service(`${baseUrl5}/moblieLogin`);

/** The account's phone number. */
interface Account {
  loginName: string;
}

/** One of the operator's applications. */
interface App {
  systemId: string;
}

/** Where the rider logs in, and to which application. */
interface Entry extends App {
  lat: number;
  lnt: number;
}

/** What the phone says about an Apple account, with its identity token as `moblieToken`. */
export interface AppleLogin extends Entry {
  moblieToken: string;
  user: string;
  [credentialField: string]: unknown;
}

export interface LoginAnswer extends UserAnswer {
  token: string;
  loginName?: string | null;
}

type PasswordLogin = Account & Entry & { userPass: string; machineId: 555888 };
type CodeLogin = Account & Entry & { code: string };
type AlipayLogin = App & { authCode: string; flag: 1 };
type CarrierLogin = Entry & { moblieToken: string };
type Registration = Account & { password: string; code: string };
type AppleBinding = AppleLogin & { mobile: string; userid: string; code: string };

/** Answers with the account that has this phone number, if there is one. */
export const checkUser = auth<Account, { id: Numeric }>('/checkUser');
/** True when the account may use the application. */
export const checkUserCanLogin = auth<Account & App, boolean | { id?: Numeric | null }>(
  '/checkUserCanLogin',
);
export const addUserLoginSystem = user<App & { id: Numeric }, boolean>('/addUserLoginSystem');
export const getCode = auth<Account>('/getCode');
export const signUser = user<Registration, { id: Numeric }>('/add');
export const appLogin = auth<PasswordLogin, LoginAnswer>('/loginByPassword');
export const appCodeLogin = auth<CodeLogin, LoginAnswer>('/loginByCode');
export const loginCallBack = thirdParty<AlipayLogin, LoginAnswer>('/ali');
export const appMoblieLogin = mobileLogin<CarrierLogin, LoginAnswer>('/appMoblieLogin');
export const appIosMoblieLogin = mobileLogin<AppleLogin, LoginAnswer>('/appIosMoblieLogin');
export const getCodeByBound = mobileLogin<Account>('/getCodeByBound');
export const appIosLoginBound = mobileLogin<AppleBinding>('/appIosLoginBound');

// The rider's record

interface NewPassword {
  phone: string;
  password: string;
  /** The code of the text message. */
  checkCode: string;
}

export const getUserInfo = user<{ id: RiderId }, UserAnswer>('/getUser');
export const updateUser = user<UserRecord>('/updateUser');
export const changePass = user<NewPassword>('/changePass');
/** `phone` is the new number. */
export const turnPhone = user<NewPassword>('/turnPhone');

// Real-name verification

/** Enciphered, except for the name in `getAutonymInfo`. */
interface Identity {
  idCardNo: string;
  realName: string;
}

/** `result` 1 when name and number belong together. */
export const getAutonymInfo = user<Identity & { truePhone: string }, { result: number }>(
  '/getAutonymInfo',
);
/** `state` 1 when name and number belong together. */
export const updateRealNameInfo = user<Identity, { state: number }>('/updateRealNameInfo');
export const deleteRealNameInfo = user('/deleteRealNameInfo');
export const userInfoAuth = user<{ authChannel: '1'; authCode: string }>('/user-info-auth');

// Cancelling the account

/** "1" while an application is pending. */
type PendingCancellation = { result: '1'; createTime: string } | { result: '0' };

export interface CancellationApplication {
  id: Numeric;
  /** 1 applied, 2 account cancelled, 3 rejected, 4 withdrawn. */
  status: Numeric;
  createTime: string;
  successTime?: string | null;
  failTime?: string | null;
  failReason?: string | null;
  cancelTime?: string | null;
}

export const applyCancellation = user<{ cancellationReason: string }>('/applyCancellation');
export const backoutApplyCancellation = user('/backoutApplyCancellation');
export const getApplyCancellation = user<void, PendingCancellation>('/getApplyCancellation');
export const getApplyCancellationList = user<void, CancellationApplication[]>(
  '/getApplyCancellationList',
);

// Skins and badges

const skins = service(`${baseUrl5}/auth/skin`);
const badges = service(`${baseUrl5}/badge/confirmed`);

export const getDefaultSkin = skins<void, UserSkin>('/getDefaultSkin');
export const getUserSkinList = skins<void, UserSkin[]>('/getUserSkinList');
export const switchSkin = skins<{ skinType: Numeric }>('/switchSkin');
/** The skins of the goddess-day campaign, and those of them that the rider has. */
export const getUserSkinListForGirl = skins<void, Skin[]>('/getUserSkinListForGirl');
export const getUserSkinForGirl = skins<void, UserSkin[]>('/getUserSkinForGirl');
export const getUserSystemSkin = skins('/getUserSystemSkin');
/** Addresses of the rider's badges. */
export const noticeBadgeUser = badges<{ userNo: RiderId }, { url?: string[] | null }>(
  '/noticeBadgeUser',
);

// Retirement age

const retirement = service(`${baseUrl5}/retire/v1`);

/** "1" a man, "2" a woman who would have retired at 55, "3" one at 50; `year` is the birth month. */
interface Birth {
  type: '1' | '2' | '3';
  year: string;
}

/** The age, the month and the months of delay, joined by commas. */
export const retiretime = retirement<Birth, string>('/time');
