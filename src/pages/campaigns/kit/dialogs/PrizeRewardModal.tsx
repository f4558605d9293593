import type { Prize } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { SquarePicture } from '../looks/SquarePicture';
import { prizeTypeIcon } from '../missions/prizeTypeIcon';

import { CampaignDialog, DialogText, DialogTitle, type DialogWays } from './CampaignDialog';
import { PrizeTile } from './PrizeTile';

interface Props extends DialogWays {
  prize: Prize;
  /** Without one, a tick says that the prize is the rider's. */
  title?: string;
  /** The prize's own picture stands in the place of its icon. */
  showsPicture?: boolean;
  iconOf?: typeof prizeTypeIcon;
}

/** A prize has been taken. */
export function PrizeRewardModal(props: Props) {
  const { prize, title, showsPicture, iconOf = prizeTypeIcon, ...ways } = props;
  return (
    <CampaignDialog label={`恭喜获得${prize.prizeName ?? ''}`} {...ways}>
      {title ? (
        <DialogTitle>{title}</DialogTitle>
      ) : (
        <SquarePicture picture={imgs.labour.hook_icon} size={s(40)} />
      )}
      {showsPicture ? (
        <SquarePicture picture={prize.imgUrl} size={s(120)} />
      ) : (
        <PrizeTile icon={iconOf(prize.prizeType)} />
      )}
      <DialogText>{prize.prizeName}</DialogText>
    </CampaignDialog>
  );
}
