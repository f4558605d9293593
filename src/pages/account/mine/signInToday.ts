import { successOf } from '@/api/endpoint';
import type { Prize } from '@/api/missionRecords';
import { getSignAdd } from '@/api/points';

import { askMaySignIn } from './loadMine';

/**
 * What today's sign-in has brought; nothing where there was none. It never goes out before the server
 * has told that it is due.
 */
export async function signInToday(isDue: boolean | undefined): Promise<Prize[] | undefined> {
  const maySignIn = isDue ?? (await askMaySignIn().catch(() => false));
  const answer = maySignIn ? await successOf(getSignAdd({ missionId: '1' })) : undefined;
  return answer && (answer.data?.signRewards ?? []);
}
