/*
 * Draws the dialog that an action on a landmark page has led to, chosen by its `kind`: a place
 * just lit, a prize received, or a code to show at a counter. It keeps no state; the page owns the
 * dialog and gets taps back through `onTake` and `onClose`.
 */
import type { OfflineTakeCode } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { TakeStatus } from '@/missions/codes';
import { giftsLeft, noticeOfText } from '@/missions/pickUp';
import { GiftStock } from '@/missions/PickUpContent';
import { s } from '@/utils/scaleSize';

import { LitUpPrizeModal } from '../../kit/dialogs/LitUpPrizeModal';
import { OfflinePrizeCodeModal } from '../../kit/dialogs/OfflinePrizeCodeModal';
import { PrizeRewardModal } from '../../kit/dialogs/PrizeRewardModal';
import { packagedPlace } from '../packagedPlace';

import type { DialogsProps } from './LandmarkCampaign';
import { plainIcon } from './prizeCells';

/** Here a code without a `takeStatus` is a good one. */
function noticeOf(code: OfflineTakeCode): string | undefined {
  const { takeStatus } = code;
  // `Number` gives NaN for a missing status and 0 for "0", and both end here. What follows
  // therefore deals with non-zero states only.
  if (!Number(takeStatus)) return noticeOfText(code);
  if (sameCode(takeStatus, TakeStatus.collected)) return '奖励已领取';
  // A state that is not known here asks the rider to try again instead of passing for a good code.
  return sameCode(takeStatus, TakeStatus.noneLeft) ? '奖励已发完' : '请重试';
}

/**
 * The count is read as a number, so a missing one fails the comparison and leaves the footer
 * empty.
 */
const stockOf = (code: OfflineTakeCode) =>
  sameCode(code.takeStatus, TakeStatus.waiting) && Number(giftsLeft(code)) > 0 ? (
    <GiftStock code={code} timeForm="YYYY年MM月DD日 HH:mm:ss" wording={['还剩 ', '元宵福袋']} />
  ) : null;

export function LanternDialogs({ dialog, onTake, onClose }: DialogsProps) {
  switch (dialog.kind) {
    // The only kind that can go on to another dialog: `onTake` fetches the prize of the mission
    // just lit.
    case 'litUp':
      return (
        <LitUpPrizeModal
          mission={dialog.mission}
          picture={packagedPlace(imgs.janHalf, dialog.mission.missionId, true)}
          title={`您已点亮${dialog.name}`}
          greeting=""
          iconOf={plainIcon}
          onTake={onTake}
          onClose={onClose}
        />
      );
    case 'reward':
      return (
        <PrizeRewardModal
          prize={dialog.prize}
          iconOf={plainIcon}
          closeMark={false}
          onClose={onClose}
        />
      );
    case 'code':
      return (
        <OfflinePrizeCodeModal
          code={dialog.code}
          title={`您已点亮了${dialog.name}`}
          size={s(100)}
          noticeOf={noticeOf}
          footer={stockOf(dialog.code)}
          closeMark={false}
          onClose={onClose}
        />
      );
  }
}
