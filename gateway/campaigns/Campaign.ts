import type { Picture } from '../../scripts/pictures/picture';
import type { CampaignTheme } from '../../src/pages/campaigns/kit/looks/CampaignTheme';
import type { GroupData } from '../missions/GroupData';

/** All that the stand-in knows of a campaign. Its advert and its card are made from it. */
export interface Campaign {
  route: string;
  theme: CampaignTheme;
  /** An icon of the open set, for its card in the collection hall. Without one it has no card. */
  emblem?: string;
  /** A group that two campaigns share is listed by one of them. */
  groups: GroupData[];
  /** Its pictures on the operator's image server, by their path below "bus_act/". */
  remote?: Record<string, () => Picture>;
}

/** The `days` of a campaign that runs. */
export const RUNNING: [number, number] = [-7, 23];
