import { RequestFailure } from '@/api/envelope';
import { NETWORK_FAILURE } from '@/api/http';
import type { TransferLine } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { LiveLine } from '@/transit/live/mergeLive';
import { Latest } from '@/utils/latest';

import type { StationRef } from '../records';

export interface BoardView {
  station: Partial<StationRef>;
  lines: readonly LiveLine[];
  /** "failed": there may be lines, but nobody can tell. */
  state: 'loading' | 'failed' | 'idle';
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
  show = async (station: Partial<StationRef>): Promise<boolean> => {
    const isCurrent = this.loads.begin();
    this.onChange({ station, lines: [], state: 'loading' });
    const lines = await this.load(station, isCurrent);
    if (!isCurrent()) return false;
    this.onChange({ station, lines: lines ?? [], state: lines ? 'idle' : 'failed' });
    return !!lines?.length;
  };

  close = (): void => this.loads.close();

  /** Nothing where the service could not tell. */
  private async load(
    { stationZhpid }: Partial<StationRef>,
    isCurrent: () => boolean,
  ): Promise<LiveLine[] | undefined> {
    if (!stationZhpid) return [];
    try {
      const lines = await this.calls.getLines(stationZhpid);
      if (!lines || !isCurrent()) return [];
      if (lines.length > 0) return await this.calls.addVehicles(lines);
      this.calls.tell('没有线路经过此公交站');
      return [];
    } catch (error) {
      const code = error instanceof RequestFailure && error.code;
      if (isCurrent()) this.calls.tell(code || NETWORK_FAILURE);
      return undefined;
    }
  }
}
