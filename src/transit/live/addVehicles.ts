import { SUCCESS } from '@/api/envelope';
import { getLineInfoByIds } from '@/api/lineData';
import type { TransferLine } from '@/api/lineRecords';

import { lineStatIds, mergeLive, type LiveLine } from './mergeLive';

/** The lines, the first `count` with their vehicles. Nothing where the service does not answer. */
export async function addVehicles(
  lines: TransferLine[],
  count: number,
): Promise<LiveLine[] | undefined> {
  const asked = { lineStatIds: lineStatIds(lines.slice(0, count)) };
  try {
    const { code, data } = await getLineInfoByIds(asked);
    return code === SUCCESS ? mergeLive(lines, Object.values(data ?? {})) : undefined;
  } catch {
    return undefined;
  }
}
