/*
 * Shows a mission's picture and title and, if it has a prize, the prize with a button to take it.
 * The button hands the whole mission to the caller, who does the taking and the closing.
 */
import type { Mission } from '@/api/missionRecords';
import { s } from '@/utils/scaleSize';

import { SquarePicture, type PictureSource } from '../looks/SquarePicture';
import { CampaignPill } from '../looks/CampaignPill';
import { prizeTypeIcon } from '../missions/prizeTypeIcon';

import { CampaignDialog, DialogText, DialogTitle, type DialogWays } from './CampaignDialog';
import { PrizeTile } from './PrizeTile';

interface Props extends DialogWays {
  mission: Mission;
  picture?: PictureSource;
  title?: string;
  /** Stands above the prize. */
  greeting?: string;
  iconOf?: typeof prizeTypeIcon;
  onTake: (mission: Mission) => Promise<void>;
}

/** A place has just been lit, and its prize can be taken. */
export function LitUpPrizeModal({ mission, picture, onTake, ...props }: Props) {
  const { title = `您已点亮了「${mission.missionName ?? ''}」`, greeting = '恭喜获得' } = props;
  const { iconOf = prizeTypeIcon } = props;
  // Only the first prize counts. Without one, the greeting, tile and button are all left out.
  const prize = mission.missionPrizes?.[0];
  // `closeButton` stands before the spread, so a caller can bring the button back; `label` stands
  // after it and can't be replaced.
  return (
    <CampaignDialog closeButton={null} {...props} label={title}>
      <SquarePicture picture={picture} size={s(104)} />
      <DialogTitle>{title}</DialogTitle>
      {prize && (
        <>
          <DialogText small>{greeting}</DialogText>
          <PrizeTile icon={iconOf(prize.prizeType)} />
          <DialogText>{prize.prizeName}</DialogText>
          <CampaignPill label="立即领取" size="large" onPress={() => onTake(mission)} />
        </>
      )}
    </CampaignDialog>
  );
}
