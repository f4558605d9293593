import { myConfig } from '@/app/config';

import { service } from './endpoint';
import type { Numeric } from './numeric';
import { apiRequest, apiRequestRaw } from './request';
import type { RideCode } from './rideCode';
import type { LanheRide, Period, QiyuanRide, RidePage, RidesQuery } from './rideRecords';
import type { RiderId } from './userRecord';

/** The card service passes all these calls on to other ride systems. */
const { baseUrl2 } = myConfig.request;

// Metro

const METRO = `${baseUrl2}/subway-call/v1`;
const metro = service(METRO);

/** 7001: the metro account belongs to another phone; the message is JSON text that names it. */
export type MetroIdentity =
  { code: 200; userId: Numeric; token: string } | { code: 7001; message: string };

interface PhoneChange {
  subwayIdBus: Numeric;
  phone?: string | null;
  oldPhone: string;
  userId: RiderId;
}

/** The one call without any body. */
export const getSubwayToken = () => apiRequest.post<MetroIdentity>(`${METRO}/getSubwayToken`);
export const confirmPhone = metro<PhoneChange>('/confirmPhone');

// District bus card

const district = service(`${baseUrl2}/xiwan-call/v1`);

export interface DistrictSession {
  token: string;
  xiwanUserId: string;
}

/** With a `code` the district refused: no session, and in `message` JSON text whose `msg` says why. */
export type DistrictAnswer = DistrictSession & { code?: Numeric | null; message?: string | null };

export const getXiwanToken = district<{ udid: string }, DistrictAnswer>('/getXiwanToken');
export const pushAppSubwayUserForXiwan = district('/pushAppSubwayUserForXiwan');

// 岐原

const QIYUAN = `${baseUrl2}/qiyuan-call/v1`;
const qiyuan = service(QIYUAN);
const qiyuanRaw = service(QIYUAN, apiRequestRaw.post);

export interface QiyuanSession {
  codePlatform: string;
  issureCode: string;
  token: string;
  qiyuanUserId: string;
}

export const getQiyuanToken = qiyuanRaw<void, QiyuanSession>('/getQiyuanToken');
export const getTradesQY = qiyuan<RidesQuery, QiyuanRide[]>('/qiyuanConsume');

// 澜禾

const lanhe = service(`${baseUrl2}/lanhe-call/v1`);

/** `userState` 0 while the account is in use. */
export const getLanheUserInfo = lanhe<void, { userState: Numeric }>('/getLanheUserInfo');
/** `signState` 1 when Alipay may pay without a password. */
export const getZfbSignQuery = lanhe<void, { signState: Numeric }>('/zfbSignQuery');
/** What Alipay is to sign. */
export const getZfbSign = lanhe<void, string>('/zfbSign');
export const getZfbUnsign = lanhe('/zfbUnsign');
/** The ride code as a PNG picture in base64. */
export const getLhQrCode = lanhe<void, string>('/getQrCode');
export const getLhRecord = lanhe<void, LanheRide[]>('/getRecord');
export const zfbDeductionFee = lanhe('/zfbDeductionFee');

// 槐汀 "4", 榆岙 "5", 砚坞 "6"; for rides and their repayment the code is a number

const thirdService = service(`${baseUrl2}/third-service/v1`);

type City = { thirdType: '4' | '5' | '6' };
type RidesCity = { thirdType: 4 | 5 | 6 };
type CityRidesQuery = RidesCity & Period & Pick<RidesQuery, 'page'>;

export const getThirdServiceUserInfo = thirdService<City>('/getThirdServiceUserInfo');
export const getThirdCardInfo = thirdService<City>('/getThirdCardInfo');
/** `signStatus` 1 when Alipay may pay without a password. */
export const zfbSignQuery = thirdService<City, { signStatus: Numeric }>('/zfbSignQuery');
/** What Alipay is to sign. */
export const zfbSign = thirdService<City, { signParams: string }>('/zfbSign');
export const zfbUnsign = thirdService<City>('/zfbUnsign');
export const getThirdQrCode = thirdService<City, RideCode>('/getQrCode');
export const getThirdRecord = thirdService<CityRidesQuery, RidePage>('/getRecord');
export const thirdZfbDeductionFee = thirdService<RidesCity>('/zfbDeductionFee');
