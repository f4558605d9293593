import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

const MAY_ENTER = 2;
const HAS_ENTERED = 3;

function enterCode({ data, rider, riders }: Call): void {
  const friend = riders.byShareCode(data.spreadKey);
  if (rider.invitedBy) throw new Refusal('3301', '您已填写过邀请码');
  if (!friend) throw new Refusal('3302', '邀请码不存在');
  if (friend === rider) throw new Refusal('3303', '不能填写自己的邀请码');
  rider.invitedBy = friend.shareCode;
}

export const marketInvitations: Service = {
  '/market/checkUserIsBind': ({ rider }) => ({
    invFlag: rider.invitedBy ? HAS_ENTERED : MAY_ENTER,
    shareCode: rider.shareCode,
  }),
  '//market/bindAccessCode': enterCode,
};
