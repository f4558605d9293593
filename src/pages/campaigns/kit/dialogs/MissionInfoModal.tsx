/*
 * Shows a mission's picture and description in a dialog, with a heading only if a title is given.
 */
import type { Mission } from '@/api/missionRecords';
import { settingsOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { SquarePicture, type PictureSource } from '../looks/SquarePicture';

import { CampaignDialog, DialogText, DialogTitle, type DialogWays } from './CampaignDialog';

interface Props extends DialogWays {
  mission: Mission;
  picture?: PictureSource;
  title?: string;
}

/** What there is to know about a place. */
export function MissionInfoModal({ mission, picture, title, ...ways }: Props) {
  // Without a description, `DialogText` draws nothing. The dialog's label doesn't need a title: it
  // falls back to the mission's name, then to a fixed word.
  const { desc } = settingsOf<{ desc: string }>(mission);
  return (
    <CampaignDialog label={title ?? mission.missionName ?? '详情'} {...ways}>
      <SquarePicture picture={picture} size={s(120)} />
      {!!title && <DialogTitle>{title}</DialogTitle>}
      <DialogText>{desc}</DialogText>
    </CampaignDialog>
  );
}
