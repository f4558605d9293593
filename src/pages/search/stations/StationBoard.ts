import { RequestFailure } from '@/api/envelope';
import { NETWORK_FAILURE } from '@/api/http';
import type { TransferLine } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import { AnswerAge } from '@/transit/live/AnswerAge';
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
  private readonly age = new AnswerAge();
  private view: BoardView = { station: {}, lines: [], state: 'loading' };

  constructor(
    private readonly calls: BoardCalls,
    private readonly onChange: (view: BoardView) => void,
  ) {}

  /** Says whether the station's lines have come; not for a station that was left meanwhile. */
  show = (station: Partial<StationRef>): Promise<boolean> => {
    this.change({ station, lines: [], state: 'loading' });
    return this.load(this.calls.tell);
  };

  /** The buses have driven on. What is known of them stays until the answer, unless it is too old. */
  renew = async (): Promise<void> => {
    const { lines, state } = this.view;
    if (lines.length === 0 && state !== 'failed') return;
    if (lines.length > 0 && this.age.isTooOld()) this.change({ lines: [], state: 'loading' });
    await this.load();
  };

  close = (): void => this.loads.close();

  private change(change: Partial<BoardView>): void {
    this.view = { ...this.view, ...change };
    this.onChange(this.view);
  }

  /** Without `tell` nothing is said: the rider has not asked. */
  private async load(tell?: BoardCalls['tell']): Promise<boolean> {
    const counts = this.loads.begin();
    const lines = await this.ask(counts, tell);
    if (!counts()) return false;
    if (lines) {
      this.age.renew();
      this.change({ lines, state: 'idle' });
    } else if (this.view.lines.length === 0 || this.age.isTooOld()) {
      this.change({ lines: [], state: 'failed' });
    }
    return !!lines?.length;
  }

  /** Nothing where the service could not tell. */
  private async ask(
    counts: () => boolean,
    tell?: BoardCalls['tell'],
  ): Promise<LiveLine[] | undefined> {
    const { stationZhpid } = this.view.station;
    if (!stationZhpid) return [];
    try {
      const lines = await this.calls.getLines(stationZhpid);
      if (!lines || !counts()) return this.view.lines.length > 0 ? undefined : [];
      if (lines.length > 0) return await this.calls.addVehicles(lines);
      tell?.('没有线路经过此公交站');
      return [];
    } catch (error) {
      const code = error instanceof RequestFailure && error.code;
      if (counts()) tell?.(code || NETWORK_FAILURE);
      return undefined;
    }
  }
}
