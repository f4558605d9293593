import { myConfig } from '@/app/config';

import { service } from './endpoint';
import type { CollectionItem } from './lineRecords';
import type { Numeric } from './numeric';
import type { Page, PageRequest, Paging } from './page';
import { apiRequest } from './request';

const universal = service(myConfig.request.baseUrl);
const unannounced = service(myConfig.request.baseUrl, apiRequest.postNoMsg);

// Favourite lines

/** Kind "2" is a line. */
interface Lines {
  objKind: '2';
}
interface NewFavourite extends Lines {
  city: '澈港';
  objId: string;
  objName: string;
}

export const getCollection = universal<Lines, CollectionItem[]>('/user/v2/getCollection');
export const setCollection = universal<NewFavourite>('/user/v2/setCollection');
export const delCollection = universal<{ objId: string }>('/user/v1/delCollection');

// Messages, news and adverts

export interface Message {
  id: Numeric;
  msgId: Numeric;
  title: string;
  content: string;
  createDate: string;
  /** "0" until it was read. */
  isRead: string;
}

export interface NewsEntry {
  id: Numeric;
  title: string;
  /** HTML. */
  content: string;
  /** File names, joined by commas. */
  imageUrl: string;
  time: string;
  type: Numeric;
}

export interface HomeAdvert {
  id: Numeric;
  imageUrl: string;
  showIrder?: Numeric | null;
}

export interface LineAdjustment {
  title?: string | null;
  /** HTML. */
  content?: string | null;
  createTime?: Numeric | null;
}

/** `isAll` "1" for the newest alone, "2" for the list. */
type MessageQuery = Paging & { isAll: '1' | '2' };

export const getMsgNoRead = universal<Lines, boolean>('/user/v1/getMsgNoRead');
export const getUserMsg = universal<MessageQuery, Page<Message>>('/user/v1/getUserMsg');
export const readMsg = universal<{ msgId: Numeric }>('/user/v1/readMsg');
export const allRead = universal('/user/v1/allRead');
export const getNewsList = universal<void, NewsEntry[]>('/user/v2/getNewsList');
export const getOneNews = universal<NewsEntry & { contentId: Numeric }, NewsEntry>(
  '/user/v2/getOneNews',
);
export const getAdvert = universal<{ isShow: 1; showPlace: number }, HomeAdvert[]>(
  '/user/v2/getAdvert',
);
export const getOneAdvert = universal<{ showIrder: Numeric }, { title: string; content: string }>(
  '/user/v2/getOneAdvert',
);
export const lineSiteAdjust = universal<Paging, Page<LineAdjustment>>(
  '/lineSiteAdjust/v1/getUserMsg',
);

// Articles and agreements

/** By these three the operator's articles are found. */
export interface RichTextKey {
  name: string;
  module: string;
  page: string;
}

export interface RichText {
  name: string;
  /** HTML. */
  content?: string | null;
  createDate?: string | null;
}

/** An agreement by its number: 1 service, 2 privacy, 3 minors' privacy. */
export interface AgreementStatus {
  type: Numeric;
  /** "0" until the rider has accepted its present text. */
  status: string;
}

type Agreements = { agreementType: number[] };

export const richTextV1GetInfo = universal<RichTextKey, RichText>('/richText/v1/getInfo');
export const queryAgreementStatus = unannounced<Agreements, AgreementStatus[]>(
  '/user/agreementread/queryAgreementStatus',
);
export const readAgreementConfirm = universal<Agreements>(
  '/user/agreementread/readAgreementConfirm',
);

// Feedback, questions and customer service

export interface FeedbackType {
  id: Numeric;
  feedBackName: string;
}

export interface FeedbackRecord {
  id: Numeric;
  createTime: string;
  phone?: string | null;
  /** Names of its pictures on the server, joined by commas. */
  filesUrl?: string | null;
}

/** What the rider wrote, or what the operator answered. */
export interface FeedbackText {
  createTime?: string | null;
  feedBackName?: string | null;
  content?: string | null;
}

export interface FaqType {
  id: Numeric;
  name: string;
}

export interface FaqQuestion {
  title: string;
  /** HTML. */
  content: string;
}

export interface QuestionAiRecord {
  /** The `parentId` of its follow-up questions. */
  id: Numeric;
  title: string;
  content?: string | null;
}

interface Advice {
  advice: string;
  phone: string;
  filesUrl: string;
  feedBackId: Numeric;
}

export const getFeedBackData = universal<void, FeedbackType[]>('/user/v1/getFeedBackData');
export const submitAdvice = universal<Advice>('/user/v1/submitAdvice');
export const getUserAdvice = universal<Paging, Page<FeedbackRecord>>('/user/v1/getUserAdvice');
/** The rider's text, then the operator's answer; either may be missing. */
export const getUserAdviceDetail = universal<{ adviceNo: Numeric }, FeedbackText[]>(
  '/user/v1/getUserAdviceDetail',
);
export const getQuestionType = universal<void, FaqType[]>('/user/v1/getQuestionType');
/** `type` is the name of a question type. */
export const getQuestion = universal<
  { type: string; pageSize: number; pageNum: number },
  FaqQuestion[]
>('/user/v1/getQuestion');
export const getQuestionAi = universal<
  { parentId: string; size: string; current: string },
  Page<QuestionAiRecord>
>('/questionAi/v1/getQuestion');
/** A picture that the rider uploaded, as base64 text. */
export const serverImg = universal<{ fileName: string }, string>('/user/v1/downloadPicture', {
  headers: { responseType: 'blob' },
});

// Refund of the wallet's balance

export interface BalanceRefundApplication {
  refundApplyNo: string;
  /** Yuan, as `actualMoney`. */
  money?: Numeric | null;
  applyTime?: string | null;
  state?: Numeric | null;
  refundReason?: string | null;
  rejectReason?: string | null;
  actualMoney?: Numeric | null;
  refundTime?: string | null;
}

/** `state` -1 asks for all. */
export const refundApplyInfo = universal<
  PageRequest & { state: number },
  Page<BalanceRefundApplication>
>('/user/v1/refundApplyInfo');
export const submitRefundApply = universal<{ refundReason?: string }>('/user/v1/submitRefundApply');
export const cancelRefundApply = universal<{ refundApplyNo: string }>('/user/v1/cancelRefundApply');

// Version and phone

/** `systemApp` 1 is Android, 2 iOS. The answer has an address when a newer version must be taken. */
export const upgradeVersion = universal<
  { systemApp: 1 | 2; version: string },
  { apkAddress?: string | null }
>('/user/v1/upgrade-version');
export const savePhoneModel = universal<{ phoneManufacturer: string; phoneModel: string }>(
  '/user/v1/savePhoneModel',
);
