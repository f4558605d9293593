/*
 * Holds the campaign's dialogs, each a thin layer over a shared dialog, share sheet or code modal.
 * None keeps state: a dialog is open for as long as its caller mounts it, and the caller learns of
 * the rider's choice through onClose, onConfirm or onLeave. Reporting missions and loading data
 * are left to those callbacks.
 */
import type { OfflineTakeCode, UserMissionStatus } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { RemoteImage } from '@/components/RemoteImage';
import { ShareSheet } from '@/components/ShareSheet';
import { RunStatus } from '@/missions/codes';
import { OS } from '@/platform/os';
import { WechatHelper } from '@/platform/WechatHelper';
import { s } from '@/utils/scaleSize';

import { CampaignDialog, DialogText, DialogTitle } from '../kit/dialogs/CampaignDialog';
import { OfflinePrizeCodeModal } from '../kit/dialogs/OfflinePrizeCodeModal';
import { knownStatusOf } from '../kit/groupView';
import type { Invitation } from '../kit/invitations/invitations';
import { InviteShareModal } from '../kit/invitations/InviteShareModal';
import { SquarePicture } from '../kit/looks/SquarePicture';
import { CampaignPill } from '../kit/looks/CampaignPill';

import type { CardKind } from './cardKinds';
import { FuCard } from './FuCard';

type Closing = { onClose: () => void };
type Confirming = Closing & { onConfirm: () => Promise<void> };

/** An iPhone has no back key: there a tap above a sheet stands for it. */
const backdropCloses = OS === 'ios';

export const ErliuSynthesisSuccessModal = ({ onClose }: Closing) => (
  <CampaignDialog label="合成成功" onClose={onClose}>
    <DialogTitle>恭喜您</DialogTitle>
    <DialogText>{'“澈门福"主题海报合成成功!'}</DialogText>
  </CampaignDialog>
);

/**
 * No close button is passed, so the outline pill is the visible way to decline. It ends in the
 * same onClose as the dialog itself.
 */
export const ErliuExchangeConfirmModal = ({ onConfirm, onClose }: Confirming) => (
  <CampaignDialog label="是否确认兑换抽奖机会？" closeButton={null} onClose={onClose}>
    <DialogTitle>{'是否确认兑换\n抽奖机会？'}</DialogTitle>
    <CampaignPill label="确认兑换" size="large" onPress={onConfirm} />
    <CampaignPill label="再想想" size="large" tone="outline" onPress={onClose} />
  </CampaignDialog>
);

/**
 * The aspect ratio gives the picture its height from the width alone: 335 wide makes 470 high.
 */
export const ErliuPosterModal = ({ onClose }: Closing) => (
  <CampaignDialog label="主题海报" width={345} closeButton={null} onClose={onClose}>
    <RemoteImage
      source={imgs.erliuYearAct.wfhb}
      alt="澈门福主题海报"
      style={{ width: '100%', aspectRatio: 335 / 470 }}
    />
  </CampaignDialog>
);

/**
 * Only the picture shows which card this is, so its alt text has to name it.
 */
export const ErliuFuCardModal = ({ card, onClose }: Closing & { card: CardKind }) => (
  <CampaignDialog label={card.name} closeButton={null} onClose={onClose}>
    <FuCard kind={card} width={s(260)} alt={card.name} />
  </CampaignDialog>
);

/**
 * Choosing a scene sends the picture without waiting for the result and does not call onLeave.
 * That runs when the sheet closes.
 */
export const ErliuShareModal = ({ onLeave }: { onLeave: () => Promise<void> }) => (
  <ShareSheet
    visible
    backdropCloses={backdropCloses}
    onClose={() => void onLeave()}
    onShare={(scene) =>
      void WechatHelper.shareImage({ imageUrl: imgs.erliuYearAct.share_bg, scene })
    }
  />
);

/**
 * An empty title falls back to the fixed one too, not just a missing one.
 */
export const ErliuInviteShareModal = (props: Closing & { invitation: Invitation }) => (
  <InviteShareModal
    url={props.invitation.url}
    title={props.invitation.title || '26年新春活动邀请'}
    description="下载澈港公交APP，更多好礼等你拿"
    thumb={props.invitation.img}
    backdropCloses={backdropCloses}
    onClose={props.onClose}
  />
);

/**
 * The button shows for every status but taken, an unknown one included. The handler of onConfirm
 * must therefore sort the states itself, as FortuneCampaign.userTakePrize does.
 */
export function ErliuRankPrizeModal(props: Confirming & { entry: UserMissionStatus }) {
  // Without a prize the dialog still opens, with no picture address and no name.
  const prize = props.entry.prizeVoList?.[0];
  return (
    <CampaignDialog label="排行奖励" closeButton={null} onClose={props.onClose}>
      <SquarePicture picture={prize?.imgUrl} size={s(96)} />
      <DialogText>{prize?.prizeName}</DialogText>
      {knownStatusOf(props.entry) !== RunStatus.taken && (
        <CampaignPill label="去领取" size="large" onPress={props.onConfirm} />
      )}
    </CampaignDialog>
  );
}

/**
 * Expects a code that has already been fetched; it asks for none itself.
 */
export const ErliuPrizeCodeModal = (props: Closing & { code: OfflineTakeCode }) => (
  <OfflinePrizeCodeModal {...props} footer={null} />
);
