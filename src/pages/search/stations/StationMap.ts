import type { RefObject } from 'react';

import type { Numeric } from '@/api/numeric';
import type { MapHandle } from '@/maps/AmapWebView';
import type { MapPoint } from '@/maps/MapMessage';
import { Latest } from '@/utils/latest';
import { pause } from '@/utils/pause';

import type { StationMarker } from '../records';

import type { HomeMapAnswer, HomeMapCommand } from './HomeMap';

interface StationMapCalls {
  findMarkers(around: MapPoint): Promise<StationMarker[] | undefined>;
  lastPosition(): Promise<MapPoint>;
  riderPosition(): Promise<MapPoint | undefined>;
}

/** How long a map rests when the rider is found: before it moves there, and after. */
export interface LocatingPauses {
  before: number;
  after: number;
}

/** Where a screen was asked to begin, as far as its caller knew. */
export type MaybePoint = { lng?: Numeric; lat?: Numeric };

/** The map of a screen, with the stations around its middle. */
export class StationMap {
  private readonly queries = new Latest();
  private readonly moves = new Latest();

  constructor(
    private readonly map: RefObject<MapHandle<HomeMapCommand> | null>,
    private readonly calls: StationMapCalls,
    private readonly pauses: LocatingPauses,
  ) {}

  /** Begins at a place, or at the rider where that has no position, once the map is there. */
  open = async (place: MaybePoint): Promise<void> => {
    const isCurrent = this.moves.begin();
    const point = await this.pointOf(place);
    if (!isCurrent()) return;
    void this.getList(point);
    this.moveTo(point);
  };

  /** Moves to a station once its `lines` have come, unless the rider has moved the map meanwhile. */
  follow = async (station: MaybePoint, lines: Promise<boolean>): Promise<void> => {
    const isCurrent = this.moves.begin();
    if (!(await lines)) return;
    const point = await this.pointOf(station);
    if (isCurrent()) this.moveTo(point);
  };

  /** Moves to the rider, unless they have moved the map meanwhile. */
  locate = async (): Promise<void> => {
    const isCurrent = this.moves.begin();
    const found = await this.calls.riderPosition();
    if (!found || !isCurrent()) return;
    void this.getList(found);
    await pause(this.pauses.before);
    if (!isCurrent()) return;
    this.moveTo(found);
    await pause(this.pauses.after);
  };

  hear = (answer: HomeMapAnswer): void => {
    if (answer.action === 'mapDragstart') this.moves.cancel();
    if (answer.action !== 'mapMoveend') return;
    this.moves.cancel();
    const [lng = '', lat = ''] = answer.data.split(',');
    void this.getList({ lng, lat });
  };

  close = (): void => {
    this.queries.close();
    this.moves.close();
  };

  private moveTo({ lng, lat }: MapPoint): void {
    this.map.current?.postMessage({ action: 'add_current_position_marker', data: { lng, lat } });
  }

  private async getList(around: MapPoint): Promise<void> {
    const isCurrent = this.queries.begin();
    const data = await this.calls.findMarkers(around);
    if (data && isCurrent()) this.map.current?.postMessage({ action: 'set_stations', data });
  }

  private async pointOf({ lng, lat }: MaybePoint): Promise<MapPoint> {
    return lng && lat ? { lng, lat } : this.calls.lastPosition();
  }
}
