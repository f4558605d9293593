import { myConfig } from '@/app/config';
import { store } from '@/app/store';
import { AppSystemId } from '@/utils/enums';

import { service } from './endpoint';
import { SUCCESS, type ResponseEnvelope } from './envelope';
import { apiRequestRaw } from './request';

const { baseUrl3, baseUrl7, baseUrl8, baseUrl11, baseUrl12 } = myConfig.request;

const customBus = service(`${baseUrl3}/custombus-passenger`);
const customBusRaw = service(baseUrl8, apiRequestRaw.post);

/** The custom-bus service knows a login as the app's rider, and everything else by its own token. */
const asRider = { headers: async () => ({ userId: await store.get('userId') }) };
const inSession = {
  headers: async () => ({
    authToken: await store.get('custoToken'),
    systemId: AppSystemId.定制公交,
  }),
};

interface CustomBusLogin {
  loginName: string;
  systemId: string;
}

export interface CustomBusOrder {
  orderNo: string;
  /** "0" a single trip at a fixed time, "1" a round trip. */
  lineType: string;
  routeName?: string | null;
  startSite?: string | null;
  endSite?: string | null;
  startBusTime?: string | null;
  /** Set on the way back of a round trip. */
  returnTime?: string | null;
  returnStartSiteName?: string | null;
  returnEndSiteName?: string | null;
  adultBuyNum: number;
  withChildrenNumber?: number | null;
}

export interface CustomBusTicket {
  /** 1 when there is a code, 6 when `msg` says why there is none. */
  state: number;
  msg?: string | null;
  /** The code's content, as hex digits. */
  ownerData?: string | null;
}

type Token = { token: string };
/** `journeyType` 1 the way there, 2 the way back, 3 any other trip. */
type Journey = { orderNo: string; journeyType: number };

export const custoAuthCheck = customBus<CustomBusLogin, Token>(
  '/auth/authCheckInternalUse',
  asRider,
);
export const custoAuthCheckHide = customBusRaw<CustomBusLogin, Token>(
  '/auth/authCheckInternalUse',
  asRider,
);
export const custoCrderListQuery = customBus<void, CustomBusOrder[]>('/order/orderListQuery', {
  ...inSession,
  quiet: true,
});
export const custoBuyTicketQuery = customBus<Journey, CustomBusTicket>('/order/buyTicketQuery', {
  ...inSession,
  quiet: true,
});
export const getCountMyOrder = customBusRaw<void, { num?: number | null }>(
  '/order/countMyOrder',
  inSession,
);

interface Behaviour {
  /** 1 a page visit, 2 a tap on a campaign's poster. */
  type: number;
  name: string;
  source: 1;
  tFlag: 0;
  /** Seconds since 1970. */
  createTime: number;
  sign: string;
}

export const addUserBehavior = service(
  baseUrl7,
  apiRequestRaw.post,
)<Behaviour>('/aba/v2/addUserBehavior');

interface Question {
  messages: { role: 'user'; content: string }[];
  type: 1;
  /** Seconds since 1970. */
  time: number;
  sign: string;
}

export const aichat = service(baseUrl11)<Question, { choices: { message: { content: string } }[] }>(
  '/ai/aichat',
);

/** `codeType` 1 signs the driver in, 2 out. */
export const getAPPDriverQrcode = service(baseUrl12)<{ codeType: 1 | 2 }, { qrcode: string }>(
  '/card/getAPPDriverQrcode',
);

const passed = { code: SUCCESS, message: '请求成功', actionId: 'no-request' };

/** No server keeps a black list: everyone passes. */
export const getCheckBlacklist = async (): Promise<ResponseEnvelope> => passed;
