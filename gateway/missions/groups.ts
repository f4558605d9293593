import type { GroupData } from './GroupData';
import { dailySignIn } from './groups/dailySignIn';
import { dayTask } from './groups/dayTask';
import { doubleDecker } from './groups/doubleDecker';
import { goddessDay } from './groups/goddessDay';
import { mallRules } from './groups/mallRules';
import { pointsPrizes } from './groups/pointsPrizes';

/** Every group that the engine runs. A campaign adds a file of data, and its line here. */
export const groups: GroupData[] = [
  dailySignIn, // 0
  pointsPrizes, // 33
  doubleDecker, // 34
  mallRules, // 38
  dayTask, // 39
  goddessDay, // 74
];

export const findGroup = (code: unknown): GroupData | undefined =>
  groups.find(({ groupCode }) => String(groupCode) === String(code));
