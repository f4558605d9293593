/*
 * Lets a rider enter another rider's share code and tells whether one has been entered. With a
 * `groupCode` the entry goes to the list from `campaignCodes`, where rider and group together
 * identify it. Without one, or with zero, it is kept in `rider.invitedBy`.
 */
import { campaignCodes } from '../campaigns/friends';
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

const MAY_ENTER = 2;
const HAS_ENTERED = 3;

const enteredInCampaign = ({ data, rider, riders }: Call) =>
  campaignCodes(riders).find(
    (one) => one.rider === rider && one.groupCode === Number(data.groupCode),
  )?.code;

/** With a `groupCode` the code counts for that campaign alone. */
function enterCode(call: Call): void {
  const { data, rider, riders, now } = call;
  const groupCode = Number(data.groupCode);
  const entered = groupCode ? enteredInCampaign(call) : rider.invitedBy;
  const friend = riders.byShareCode(data.spreadKey);
  // This comes before the check on the friend, so a rider who has entered a code gets 3301 even
  // for an unknown one.
  if (entered) throw new Refusal('3301', '您已填写过邀请码');
  if (!friend) throw new Refusal('3302', '邀请码不存在');
  if (friend === rider) throw new Refusal('3303', '不能填写自己的邀请码');
  if (groupCode)
    campaignCodes(riders).push({ rider, groupCode, code: friend.shareCode, time: now });
  else rider.invitedBy = friend.shareCode;
}

export const marketInvitations: Service = {
  '/market/checkUserIsBind': ({ rider }) => ({
    invFlag: rider.invitedBy ? HAS_ENTERED : MAY_ENTER,
    shareCode: rider.shareCode,
  }),
  '/market/checkUserIsBindV2': (call) => {
    // The code that was entered, not the rider's own as in `checkUserIsBind`.
    const shareCode = enteredInCampaign(call);
    return { invFlag: shareCode ? HAS_ENTERED : MAY_ENTER, shareCode };
  },
  '//market/bindAccessCode': enterCode,
};
