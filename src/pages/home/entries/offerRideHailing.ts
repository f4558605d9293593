import { settings } from '@/app/settings/settings';
import { showDialog } from '@/components/overlay/dialog';
import { WechatHelper } from '@/platform/WechatHelper';

const { miniProgramId, channelCode } = settings.rideHailing;
const START = `/pages/index/index?p=wyc-carpool-minibus&dchn=${channelCode}`;

/** Rides on call are the partner's: the rider has to agree before its mini program opens. */
export function offerRideHailing(): void {
  showDialog({
    title: '关联应用启动授权',
    content: '澈港公交APP将关联启动[滴滴出行小程序]，为您提供更多出行服务。是否同意此次关联启动?',
    buttons: [
      { text: '不同意' },
      {
        text: '同意',
        primary: true,
        onPress: () => WechatHelper.toWXMiniProgram(miniProgramId, START),
      },
    ],
  });
}
