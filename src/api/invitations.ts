import { myConfig } from '@/app/config';
import { AppSystemId } from '@/utils/enums';

import { service } from './endpoint';
import { market } from './market';
import type { Numeric } from './numeric';
import { apiRequestRaw } from './request';

const { baseUrl6 } = myConfig.request;
const rawMarket = service(baseUrl6, apiRequestRaw.post);

type Campaign = { groupCode: Numeric; missionId?: Numeric };
type Code = { spreadKey: string };

/**
 * `invFlag` 2: the rider may enter a friend's code; 3: has entered one. `shareCode` is the rider's own
 * code, in a campaign the one entered.
 */
export type Binding = { invFlag?: number | null; shareCode?: string | null };

export interface InvitedFriend {
  invUserNo: Numeric;
  invUserPhone: string;
  createTime: string;
}

export const getUserInvitationCode = rawMarket<void, Binding>('/market/checkUserIsBind');
export const checkUserIsBindV2 = market<Campaign, Binding>('/checkUserIsBindV2');

/** The server wants both slashes. */
const bindAccessCode = '//market/bindAccessCode';
export const postSubmitInvitationCode = service(baseUrl6)<Code>(bindAccessCode);
export const postSubmitInvitationCodeV2 = service(baseUrl6)<Code & Campaign>(bindAccessCode);

/** Counts a login for whoever invited the rider. `token` is the new session's, not yet stored. */
export const getBUserLogin = (body: { InvUserPhone: string }, token: string) =>
  apiRequestRaw.post(`${baseUrl6}/market/bUserLogin`, body, {
    headers: { authToken: token, systemId: AppSystemId.cgbusappNew },
  });

/** The invitation's link, or JSON text with its `url`. */
export const shareFriendCode = market<Campaign, string>('/shareFriendCode');
export const shareFriendList = market<
  { missionGroupCode: Numeric; missionId?: Numeric },
  InvitedFriend[]
>('/shareFriendList');
export const getShareImg = market<void, { url?: string | null; content?: string | null }>('/share');
