import { successOf } from '@/api/answers';
import { getmypoints } from '@/api/points';

/** The rider's points; nothing where the call failed, so that the last known ones stay. */
export async function loadPoints(ask = getmypoints): Promise<number | undefined> {
  const answer = await successOf(ask());
  return answer && (answer.data?.balance ?? 0);
}
