import { sameCode } from '@/api/numeric';
import { RulesHtmlModal } from '@/components/RulesHtmlModal';
import { PrizeType } from '@/missions/codes';

import { DialogText } from '../../kit/dialogs/CampaignDialog';
import { LitUpPrizeModal } from '../../kit/dialogs/LitUpPrizeModal';
import { MiniProgramJumpModal } from '../../kit/dialogs/MiniProgramJumpModal';
import { MissionInfoModal } from '../../kit/dialogs/MissionInfoModal';
import { OfflinePrizeCodeModal } from '../../kit/dialogs/OfflinePrizeCodeModal';
import { PrizeRewardModal } from '../../kit/dialogs/PrizeRewardModal';
import { InviteShareModal } from '../../kit/invitations/InviteShareModal';
import type { CampaignDialogs } from '../../kit/useCampaignDialog';

import { decisionLine } from './decisions';
import type { StationActions, StationDialog } from './stationActions';
import type { StationCampaign } from './stationCampaigns';
import type { Standing } from './stationPlan';

interface Props extends Standing {
  campaign: StationCampaign;
  actions: StationActions;
  dialogs: CampaignDialogs<StationDialog>;
}

export function StationDialogs({ campaign, actions, situation, decision, dialogs }: Props) {
  const { shown, close } = dialogs;
  switch (shown?.kind) {
    case 'litUp':
      return (
        <LitUpPrizeModal
          mission={shown.mission}
          picture={campaign.pictureOf(shown.mission, true)}
          onTake={actions.take}
          onClose={close}
        />
      );
    case 'info':
      return (
        <MissionInfoModal
          mission={shown.mission}
          picture={campaign.pictureOf(shown.mission, true)}
          onClose={close}
        />
      );
    case 'reward': {
      const isPicture = sameCode(shown.prize.prizeType, PrizeType.picture);
      const showsPicture = isPicture && campaign.showsPicturePrize;
      return <PrizeRewardModal prize={shown.prize} showsPicture={showsPicture} onClose={close} />;
    }
    case 'code':
      return (
        <OfflinePrizeCodeModal
          code={shown.code}
          hasBanner={campaign.hasCodeBanner}
          onClose={close}
        />
      );
    case 'jump':
      return <MiniProgramJumpModal question={campaign.jumps?.question ?? ''} onClose={close} />;
    case 'invite':
      return (
        <InviteShareModal
          url={shown.invitation.url}
          title={campaign.invitations?.title ?? ''}
          description="下载澈港公交APP，更多好礼等你拿"
          onClose={close}
        />
      );
    case 'rules':
      return (
        <RulesHtmlModal
          shareVisible
          closeShare={close}
          text={situation.group.groupRoleDesc}
          height={500}
          footer={
            campaign.showsDecision && (
              <DialogText small>{decisionLine(decision, situation.fix)}</DialogText>
            )
          }
        />
      );
    default:
      return null;
  }
}
