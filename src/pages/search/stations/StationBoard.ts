import { RequestFailure } from '@/api/envelope';
import { NETWORK_FAILURE } from '@/api/http';
import type { TransferLine } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { LiveLine } from '@/pages/home/nearby/mergeLive';
import { Latest } from '@/utils/latest';

import type { StationRef } from '../records';

export interface BoardView {
  station: Partial<StationRef>;
  lines: readonly LiveLine[];
  isLoading: boolean;
}

export interface BoardCalls {
  getLines(stationZhpid: Numeric): Promise<TransferLine[] | undefined>;
  addVehicles(lines: TransferLine[]): Promise<LiveLine[] | undefined>;
  tell(text: string): void;
}

/** The lines of one station after the other, with their next vehicles. */
export class StationBoard {
  private readonly loads = new Latest();

  constructor(
    private readonly calls: BoardCalls,
    private readonly onChange: (view: BoardView) => void,
  ) {}

  /** Says whether the station's lines have come; not for a station that was left meanwhile. */
  get_lines_by_station = async (station: Partial<StationRef>): Promise<boolean> => {
    const counts = this.loads.begin();
    this.onChange({ station, lines: [], isLoading: true });
    const lines = await this.load(station, counts);
    if (!counts()) return false;
    this.onChange({ station, lines: lines ?? [], isLoading: false });
    return !!lines;
  };

  close = (): void => this.loads.close();

  private async load(
    { stationZhpid }: Partial<StationRef>,
    counts: () => boolean,
  ): Promise<LiveLine[] | undefined> {
    if (!stationZhpid) return undefined;
    try {
      const lines = await this.calls.getLines(stationZhpid);
      if (!lines || !counts()) return undefined;
      if (lines.length > 0) return await this.calls.addVehicles(lines);
      this.calls.tell('没有线路经过此公交站');
    } catch (error) {
      const code = error instanceof RequestFailure && error.code;
      if (counts()) this.calls.tell(code || NETWORK_FAILURE);
    }
    return undefined;
  }
}
