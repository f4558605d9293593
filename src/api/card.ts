import { myConfig } from '@/app/config';

import { service } from './endpoint';
import type {
  FamilyCard,
  FamilyCardDetail,
  FamilyCardHint,
  FamilyCardKey,
  FamilyCardLink,
  FamilyCardType,
} from './familyCard';
import type { Numeric } from './numeric';
import type { Page, PageRequest } from './page';
import type { PayChannel, PayOrder, ChannelKind, WalletEntry } from './payRecords';
import type { RideCode } from './rideCode';
import type { RatedRide, RideRating, RidePage, RidesQuery } from './rideRecords';
import type {
  CardSample,
  RefundableTrips,
  RefundReason,
  RideRefundApplication,
  RideRefundForm,
} from './rideRefund';
import type { TimesTicket } from './ticketRecords';

const { baseUrl2 } = myConfig.request;

type CardNo = { cardNo: Numeric };
type Phone = { phone: string };

// Password-free payment; the pay apps are 1 Alipay, 2 WeChat, 3 Douyin

const agreement = service(`${baseUrl2}/agreement/v1`);

type SignChannel = { signChannel: '1' | '2' | '3' };

/** What the pay app is to sign; Douyin's is JSON text. */
export const signApply = agreement<SignChannel, { signParams: string }>('/sign-apply');
/** `signStatus` "1" when signed. */
export const signQuery = agreement<{ payType: 1 | 2 | 3 }, { signStatus?: string | null }>(
  '/sign-query',
);
/** `unsignStatus` "1" when cancelled. */
export const unsignApply = agreement<SignChannel, { unsignStatus?: string | null }>(
  '/unsign-apply',
);

// Account, pay channels and ride codes

const account = service(`${baseUrl2}/user-account/v1`);
const user = service(`${baseUrl2}/user/v1`);

type Opening = Phone & { cardType: '34'; cardSubType: number };

export const getPayChannel = account<void, PayChannel[]>('/get-pay-channel');
/** Makes the channel the default; `sort` is its own. */
export const editPayChannel = account<CardNo & { sort: Numeric }>('/edit-pay-channel');
const getPayTypes = account<Phone & { flag: 1 }, ChannelKind[]>('/get-pay-type');
export const getCardType = (rider: Phone) => getPayTypes({ ...rider, flag: 1 });
export const openSaas = account<Opening>('/openSaasBak');
export const getQrcode = account<CardNo, RideCode[]>('/get-qrcode', { quiet: true });
export const gettimesticketqrcode = account<CardNo, RideCode[]>('/get-times-ticket-qrcode');
export const getArrearages = account<CardNo, unknown[]>('/getArrearages');
export const arrearageFillBuckle = account<CardNo>('/arrearageFillBuckleBak');
export const getTrades = account<RidesQuery, RidePage>('/getTrades', { quiet: true });
/** Succeeds when the rider has authorised the app. */
export const getIsDocumentInfo = user<Phone>('/getUserIsAuthApp', { quiet: true });
export const getDocumentInfo = user<Phone>('/userAuthApp');
export const getChooseDefaultCity = user<{ chooseDefaultCity: number }>('/updateDefaultCity');

// Wallet

const wallet = service(`${baseUrl2}/recharge-order/v1`);

interface TopUp {
  orderType: 1;
  /** 1 Alipay, 2 WeChat, 5 Douyin. */
  regType: 1 | 2 | 5;
  /** Whole yuan. */
  money: string;
  isRefund: 1;
  orderSource: 1;
  tradeType: 1;
}

/** Yuan; may be below zero. */
export const balanceQuery = wallet<void, Numeric>('/balanceQuery');
export const accountDetailsQuery = wallet<PageRequest, Page<WalletEntry>>('/accountDetailsQuery');
export const rechargeOrder = wallet<TopUp, PayOrder>('/rechargeOrder');

// Times tickets

const timesTickets = service(`${baseUrl2}/buy-times-ticket-order/v1`);

/** `isOpen` 1 when it can be used. */
export interface TimesTicketAccount {
  isOpen: number;
  accountNo: string;
  cardTypeName: string;
}

export const getIsOpenTicketAccount = timesTickets<void, TimesTicketAccount[]>(
  '/isOpenTicketAccount',
);
export const getTimesTicketCount = timesTickets<void, { ticketSum: number }>(
  '/getTimesTicketCount',
);
export const getTimesTicketList = timesTickets<void, TimesTicket[]>('/getTimesTicketList');

// Refunds of rides

const refund = service(`${baseUrl2}/appRecord/refund`);

/** The state: "" all, "1" under review, "2" refunded, "3" rejected. */
interface ApplicationFilter {
  refundApplyTradeType: '1' | '2';
  refundApplyState: '' | '1' | '2' | '3';
}

/** Succeeds when the rider may apply again. */
export const judgeApplyCount = refund<void, RefundReason[]>('/judgeApplyCount');
export const queryRefundTradeApp = refund<void, RefundableTrips>('/queryRefundTradeApp');
export const applyRefund = refund<RideRefundForm, RideRefundApplication>('/applyRefund');
export const applyRefundFind = refund<ApplicationFilter, RideRefundApplication[]>(
  '/applyRefundFind',
);
export const applyRefundCancle = refund<{ id: Numeric }>('/applyRefundCancle');
export const queryRefundCardDemo = refund<void, CardSample[]>('/queryRefundCardDemo');

// Ratings and push messages

const ratings = service(`${baseUrl2}/riding_evaluate`);

type RideKey = Pick<RatedRide, 'tradeNo' | 'ridingTime'>;

/** Tells the server where to send the rider's messages. */
export const sendCid = ratings<{ cid: string | null; device: string }>('/cid');
/** `isEvaluation` 1 while a ride waits for its rating. */
export const findOrder = ratings<void, { isEvaluation: number }>('/findOrder');
/** `isForEvaluate` 1 when the ride was rated. */
export const findEvaluateByTrade = ratings<
  RideKey,
  Partial<RideRating> & { isForEvaluate?: number | null }
>('/findEvaluateByTrade');
/** Stores a rating. */
export const getEvaluate = ratings<RatedRide & RideRating>('/riding/evaluate');

// Family cards

const home = service(`${baseUrl2}/home/v1`);

export const queryHomeCardType = home<void, FamilyCardType[]>('/queryHomeCardType');
export const queryHomeInstruction = home<void, FamilyCardHint[]>('/queryHomeInstruction');
/** True while another card of the type may be linked. */
export const homeBildRestrict = home<{ homeType: Numeric }, boolean | number>('/homeBildRestrict');
export const homeSendMessage = home<Phone>('/homeSendMessage');
export const homeCardBind = home<FamilyCardLink>('/homeCardBind');
export const queryHomeCardList = home<void, FamilyCard[]>('/queryHomeCardList');
export const queryHomeCardDataDetail = home<FamilyCardKey, FamilyCardDetail>(
  '/queryHomeCardDataDetail',
);
export const homeCardUnBind = home<FamilyCardKey>('/homeCardUnBind');
export const homeGetTrades = home<FamilyCardKey, RidePage>('/getTrades');
