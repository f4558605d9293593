import type { LineDetail } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import { store } from '@/app/store';

/** False for a one-way line, by the list that the phone keeps. */
export async function hasWayBack(line?: LineDetail | null): Promise<boolean> {
  const oneWayLines = (await store.get('lineSingleDir')) ?? [];
  return !oneWayLines.some(({ lineName }) => sameCode(lineName, line?.s2eNum));
}
