/*
 * Holds the two dialogs around a check-in: the words to read again later, and the news that a
 * mission has just been lit up. Both show the second of the mission's pictures, the one for a
 * finished check-in. Neither keeps state or calls the server; taking a prize is left to `onTake`,
 * which the page supplies.
 */
import { Fragment } from 'react';

import type { Mission } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { PrizeType } from '@/missions/codes';
import { picturesOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { CampaignDialog, DialogText, DialogTitle } from '../kit/dialogs/CampaignDialog';
import { SquarePicture } from '../kit/looks/SquarePicture';
import { CampaignPill } from '../kit/looks/CampaignPill';
import { Tiles } from '../kit/looks/Tiles';

import { givesPictures } from './checkIn';

interface Props {
  mission: Mission;
  onClose: () => void;
}

/** The other prizes have buttons of their own on the page. */
const TAKEN_HERE = [PrizeType.points, PrizeType.ticket, PrizeType.gift];

/** The words that come with a check-in. */
export const WarmWinterMissionInfoModal = ({ mission, onClose }: Props) => (
  <CampaignDialog label={mission.missionName ?? '寄语'} closeButton="我知道了" onClose={onClose}>
    <DialogTitle>{mission.missionName}</DialogTitle>
    <SquarePicture picture={picturesOf(mission)[1]} size={s(120)} />
    <WebViewHtmlView content={mission.reachDesc ?? ''} maxHeight={s(300)} keepsPictures />
  </CampaignDialog>
);

export function WarmWinterLightUpModal(props: Props & { onTake: () => Promise<void> }) {
  const { mission, onTake, onClose } = props;
  const title = `您已点亮了「${mission.missionName ?? ''}」`;
  // Pictures are all given at once, so all are listed; of other prizes just the first is. Three
  // pictures show as three tiles, three prizes of points as one. `slice(0, undefined)` keeps the
  // whole list.
  const prizes = mission.missionPrizes?.slice(0, givesPictures(mission) ? undefined : 1) ?? [];
  // The first prize decides for the whole dialog. Where it can be taken here, the take button
  // replaces the plain close button, so there is one main thing to press.
  const canTake = TAKEN_HERE.some((type) => sameCode(prizes[0]?.prizeType, type));
  return (
    <CampaignDialog label={title} closeButton={canTake ? null : '我知道了'} onClose={onClose}>
      <SquarePicture picture={picturesOf(mission)[1]} size={s(104)} />
      <DialogTitle>{title}</DialogTitle>
      {prizes.length > 0 && <DialogText>恭喜获得</DialogText>}
      <Tiles>
        {prizes.map(({ imgUrl, prizeName }, at) => (
          <Fragment key={at}>
            <SquarePicture picture={imgUrl} size={s(56)} />
            <DialogText small>{prizeName}</DialogText>
          </Fragment>
        ))}
      </Tiles>
      {canTake && <CampaignPill label="立即领取" size="large" onPress={onTake} />}
    </CampaignDialog>
  );
}
