import { myConfig } from '@/app/config';

import type { ElderlyApplyRecord, ElderlyCardRecord } from './elderlyCard';
import { service } from './endpoint';
import type { Numeric } from './numeric';
import type { Page, Paging } from './page';
import type { PayOrder } from './payRecords';
import type { PremiumLine, PremiumLineDetail, PremiumLineKey } from './premiumLine';
import { apiRequestRaw } from './request';
import type { RideCode } from './rideCode';
import type { DriverSignInRecord, SafetySignInRecord } from './signInRecords';
import type { DayTicketProduct, TicketAccount, TicketPurchase, TimesTicket } from './ticketRecords';
import type { RiderId } from './userRecord';

const { baseUrl10 } = myConfig.request;

/** Times as YYYY-MM-DD HH:mm:ss; the first name is the server's own spelling. */
interface Span {
  starTime?: string;
  endTime?: string;
}

// Ticket wallet

const wallet = service(`${baseUrl10}/code`);

type AccountChoice = { cardNo: string; sort: 0; terminalId: 1 };

export const getTicketAccount = wallet<{ terminal: 1 }, { listAccount?: TicketAccount[] | null }>(
  '/getTicketAccount',
);
/** Makes the account the one in use. */
export const editTicketChannel = wallet<AccountChoice>('/editTicketChannel');
export const getTimesTicketQrcode = wallet<{ cardNo: string }, RideCode[]>(
  '/get-times-ticket-qrcode',
);
export const getTimesTicketCountForTravel = wallet<void, { ticketSum: number }>(
  '/getTimesTicketCount',
);

// Day tickets

const dayTickets = service(`${baseUrl10}/dayTicket`);
const purchases = service(`${baseUrl10}/buy`);

type TicketType = { ticketTypeNo: string };

/** "1" Alipay, "2" WeChat. */
type Purchase = TicketType & { payType: '1' | '2' };
type FreeTicket = TicketType & { payType: '8'; userNo: RiderId };

export const getDayTicketList = dayTickets<TicketType, DayTicketProduct[]>('/getDayTicketList');
/** "1" when the rider may buy; ticket type "2" is the double-decker, "3" the green medal. */
export const queryUserIsBuyTicketOrder = dayTickets<
  { ticketType: '2' | '3' },
  { buyTicketOrderState: string }
>('/queryUserIsBuyTicketOrder');
export const buyDayTicketOrder = dayTickets<Purchase, PayOrder & { orderNo: string }>(
  '/buyDayTicketOrder',
  { timeout: 60_000 },
);
/** 3 and 4 are paid. */
export const orderPayState = purchases<{ orderNo: string }, { orderState: Numeric }>(
  '/orderPayState',
);
export const dayTicketBuyRecord = dayTickets<Paging & { ticketType: '2' }, Page<TicketPurchase>>(
  '/dayTicketBuyRecord',
);
export const getDayTicketOrderList = dayTickets<void, TimesTicket[]>('/getDayTicketOrderList');
/** One ticket may come without a list around it. */
export const getTimesTicketListByTicketType = dayTickets<TicketType, TimesTicket[] | TimesTicket>(
  '/getTimesTicketListByTicketType',
);
export const buyTicketOrderIsFreeV2 = dayTickets<FreeTicket>('/buyTicketOrderIsFreeV2');
/** Today's free ticket: 0 taken, 1 to be had, 2 taken and not used yet. */
export const queryTicketOrderIsFreeState = dayTickets<
  TicketType & { userNo: RiderId },
  { buyTicketOrderIsFreeState: Numeric }
>('/queryTicketOrderIsFreeState');

// Special lines

const premiumLines = service(`${baseUrl10}/premiumLine`);

export const getPremiumLineList = premiumLines<void, PremiumLine[]>('/lineInfoList');
export const getPremiumLineInfo = premiumLines<PremiumLineKey, PremiumLineDetail>('/lineInfo');

// Elderly ride code

const ELDERLY = `${baseUrl10}/oldman`;
const elderly = service(ELDERLY);

type CardNumber = { oldManYktNo: string };

/** Both take a form with the face's photo and video. */
export const elderlyUploads = {
  application: `${ELDERLY}/openCardAndBuy`,
  inspection: `${ELDERLY}/yearInspection`,
};

/** What `checkOpen` and an application answer to a rider who has the code already. */
export const HAS_ELDERLY_CODE = '1558';

/** "9000" when the rider may apply. */
export const checkOpen = service(ELDERLY, apiRequestRaw.post)('/checkOpen');
/** Succeeds when the rider is old enough. */
export const checkAge = elderly('/checkAge');
export const getInstruction = elderly('/getInstruction');
/** How to film one's face. */
export const getVideoUrl = elderly<void, { videoUrl: string }>('/getVideoUrl');
export const getYktCard = elderly<void, Partial<CardNumber>>('/getYktCard');
export const updateYktCard = elderly<CardNumber>('/updateYktCard');
export const getOldInfo = elderly<void, ElderlyCardRecord>('/getOldInfo');
export const getApplyList = elderly<void, ElderlyApplyRecord[]>('/getApplyList');

// Safety officers and drivers

const officers = service(`${baseUrl10}/safetyCard`);
const drivers = service(`${baseUrl10}/zd`);

type Officer = { safetyId?: string | null };
type Driver = { userId: RiderId };

export const getSafetyCardQrcode = officers<{ cardNo?: string | null; userNo: RiderId }, RideCode>(
  '/getSafetyCardQrcode',
);
/** The newest sign-in, if there is one. */
export const getSafetyRecentData = officers<Officer, SafetySignInRecord>('/getSafetyRecentData');
export const getSafetyRightData = officers<Officer & Paging & Span, Page<SafetySignInRecord>>(
  '/getSafetyRightData',
);
/** The newest of its kind: 1 in, 2 out. */
export const getSingInData = drivers<Driver & { signInStatus: 1 | 2 }, DriverSignInRecord>(
  '/getSingInData',
);
/** `status` 1 to 6 filters by kind. */
export const getSingInDataAll = drivers<
  Driver & Paging & Span & { status?: number },
  Page<DriverSignInRecord>
>('/getSingInDataAll');
