import dayjs from 'dayjs';

import type { InvitedFriend } from '../../src/api/invitations';
import { kept } from '../kept';
import type { Visit } from '../missions/GroupData';
import { serverTime } from '../missions/period';
import type { Rider, Riders } from '../Riders';

const friend = (invUserNo: number, phone: string, time: dayjs.Dayjs): InvitedFriend => ({
  invUserNo,
  invUserPhone: `${phone.slice(0, 3)}****${phone.slice(-4)}`,
  createTime: serverTime(time),
});

/** Friends whom the phone's owner invited on the last days; nobody else has any. */
export const earlierFriends = ({ rider, riders, now }: Visit, count: number): InvitedFriend[] =>
  Array.from({ length: rider === riders.owner ? count : 0 }, (_, at) =>
    friend(
      2001 + at,
      `1390000${2468 + at * 1013}`,
      dayjs(now)
        .subtract(at + 1, 'day')
        .startOf('hour'),
    ),
  );

/** Those who have entered the rider's code. */
export const friendsByCode = ({ rider, riders, now }: Visit): InvitedFriend[] =>
  riders.invitedBy(rider).map(({ id, phone }) => friend(id, phone, dayjs(now).startOf('hour')));

/** Codes entered in single campaigns. They have nothing to do with the account's own invitation. */
export const campaignCodes = kept(
  (_: Riders): { rider: Rider; groupCode: number; code: string; time: number }[] => [],
);

/** Those who have entered the rider's code in one campaign. */
export const helpersIn = (group: number, { rider, riders }: Visit): InvitedFriend[] =>
  campaignCodes(riders)
    .filter(({ groupCode, code }) => groupCode === group && code === rider.shareCode)
    .map((helper) => friend(helper.rider.id, helper.rider.phone, dayjs(helper.time)))
    .reverse();
