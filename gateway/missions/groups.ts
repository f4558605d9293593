/*
 * Gathers the groups that the engine runs into one array and finds them by code. The campaigns'
 * groups are copied in when the module loads, so one added to a campaign later is not found here.
 */
import { campaigns } from '../campaigns/campaigns';
import { pastGroups } from '../campaigns/pastGroups';

import type { GroupData } from './GroupData';
import { dailySignIn } from './groups/dailySignIn';
import { dayTask } from './groups/dayTask';
import { doubleDecker } from './groups/doubleDecker';
import { mallRules } from './groups/mallRules';
import { pointsPrizes } from './groups/pointsPrizes';
import { staffQuestionnaire } from './groups/staffQuestionnaire';
import { staffWelfare } from './groups/staffWelfare';

/** Every group that the engine runs. Those of campaigns come with their list. */
export const groups: GroupData[] = [
  dailySignIn, // 0
  pointsPrizes, // 33
  doubleDecker, // 34
  mallRules, // 38
  dayTask, // 39
  ...campaigns.flatMap((campaign) => campaign.groups),
  ...pastGroups,
  staffWelfare, // 76
  staffQuestionnaire, // 77
];

/**
 * Codes are compared as text, so 33 and '33' match; of two groups with the same code the earlier
 * wins, and an unknown code gives undefined.
 */
export const findGroup = (code: unknown): GroupData | undefined =>
  groups.find(({ groupCode }) => String(groupCode) === String(code));
