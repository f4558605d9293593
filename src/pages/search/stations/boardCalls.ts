import { dataOf } from '@/api/answers';
import { getNearTransitionInfo } from '@/api/lineData';
import type { TransferLine } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import { addVehicles } from '@/transit/live/addVehicles';

export const boardCalls = {
  /** Nothing for a station that the service does not know. */
  async getLines(stationZhpid: Numeric): Promise<TransferLine[] | undefined> {
    const data = await dataOf(getNearTransitionInfo({ chzhids: String(stationZhpid) }));
    const station = data?.retList?.[0];
    return station && (station.lineList ?? []);
  },

  /** Nothing where the vehicles could not be had. */
  addVehicles: (lines: TransferLine[]) => addVehicles(lines, lines.length),
};
