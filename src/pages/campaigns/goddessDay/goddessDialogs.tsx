/*
 * Provides the campaign's pop-ups: the result of claiming a skin, the sharing of an invitation,
 * the animation while a box opens, and the prize that came out. They hold no state; the caller
 * decides when each is mounted. Apart from the animation, which takes no props, each reports
 * closing through onClose and leaves the removal to the caller.
 */
import { StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { RemoteImage } from '@/components/RemoteImage';
import { s } from '@/utils/scaleSize';

import { CampaignDialog, DialogText, DialogTitle } from '../kit/dialogs/CampaignDialog';
import type { Invitation } from '../kit/invitations/invitations';
import { InviteShareModal } from '../kit/invitations/InviteShareModal';
import { SquarePicture } from '../kit/looks/SquarePicture';

import type { BoxFace } from './goddessView';

type Closing = { onClose: () => void };

const BARRED = [
  '女神皮肤仅限女性用户领取',
  '下方活动更精彩，',
  '邀2人解锁3.8元出行盲盒',
  '最高可开出30张乘车券!',
];
const UNLOCKED = ['已解锁澈韵女神皮肤 (7天) ', '扫码再出发，福利不停歇!'];

export function ErliuGoddessSkinResultModal({
  isBarred,
  onClose,
}: Closing & { isBarred: boolean }) {
  // The first entry is the title and the others become the body, one per line: BARRED gives a
  // title and three lines, UNLOCKED a title and one. Keep the title first when editing those
  // lists.
  const [title = '', ...lines] = isBarred ? BARRED : UNLOCKED;
  return (
    <CampaignDialog label={title} onClose={onClose}>
      <DialogTitle>{title}</DialogTitle>
      <DialogText>{lines.join('\n')}</DialogText>
    </CampaignDialog>
  );
}

/**
 * An empty title from the invitation falls back as well as a missing one, because of ||. The
 * description is fixed and does not come from the invitation.
 */
export const ErliuGoddessShareModal = (props: Closing & { invitation: Invitation }) => (
  <InviteShareModal
    url={props.invitation.url}
    title={props.invitation.title || '26年女神节邀请'}
    description="下载澈港公交APP参与活动，开盲盒最高可得30张乘车券"
    thumb={props.invitation.img}
    onClose={props.onClose}
  />
);

/** Nothing that the rider does ends it. */
export const ErliuGoddessPrizeAnimationModal = () => (
  <Overlay label="正在拆盲盒">
    <Dimmed deep>
      <RemoteImage source={imgs.erliuGoddessDay.prize_gif} style={StyleSheet.absoluteFill} />
    </Dimmed>
  </Overlay>
);

/**
 * A prize without a picture, be it null or an empty text, shows the general box picture instead.
 */
export const ErliuGoddessPrizeModal = ({ box, onClose }: Closing & { box: BoxFace }) => (
  <CampaignDialog label={`恭喜获得${box.goodsName}`} closeMark={false} onClose={onClose}>
    <DialogTitle>恭喜获得</DialogTitle>
    <SquarePicture picture={box.imgUrl || imgs.erliuGoddessDay.mh_prize} size={s(147)} />
    <DialogText>{box.goodsName}</DialogText>
  </CampaignDialog>
);
