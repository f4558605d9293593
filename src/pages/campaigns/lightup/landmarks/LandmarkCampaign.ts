import type { ReactNode } from 'react';

import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import type { GroupWithStatus } from '@/missions/loadGroup';

import type { CampaignTheme } from '../../kit/looks/CampaignTheme';
import type { PrizeDialog } from '../../kit/prizeActions';

import type { LightUpRule } from './evaluation';

/** A prize's dialogs name the mission that it came from. */
export type NamedDialog = PrizeDialog & { name: string };

export interface PrizesProps extends GroupWithStatus {
  onClaim: (entry: UserMissionStatus) => Promise<void>;
}

export interface PlacesProps extends GroupWithStatus {
  mayLight: (mission: Mission) => boolean;
  onLight: (mission: Mission) => Promise<void>;
}

export interface DialogsProps {
  dialog: NamedDialog;
  onTake: (mission: Mission) => Promise<void>;
  onClose: () => void;
}

/** One of the campaigns that `LandmarkScreen` runs. */
export interface LandmarkCampaign {
  theme: CampaignTheme;
  scene: number;
  /** See `Landmarks`. */
  groupCodes: number[];
  /** Of a place that names none; without it such a place is nowhere. */
  reach?: number;
  rule: LightUpRule;
  Prizes: (props: PrizesProps) => ReactNode;
  Places: (props: PlacesProps) => ReactNode;
  Dialogs: (props: DialogsProps) => ReactNode;
}
