import type { RefObject } from 'react';

import type { MapHandle } from '@/maps/AmapWebView';
import type { MapPoint } from '@/maps/MapMessage';
import { Latest } from '@/utils/latest';
import { pause } from '@/utils/pause';

import type { StationMarker } from '../records';

import type { PickerMapAnswer, PickerMapCommand } from './TravelPlanningMap';

interface CentreCalls {
  findMarkers(around: MapPoint): Promise<StationMarker[] | undefined>;
  riderPosition(): Promise<MapPoint | undefined>;
}

/** The map opens on the city before it moves to the rider. */
const PAUSE_MS = 1000;

/** The place around which the rider searches: their own, or where they drag the map. */
export class SearchCentre {
  point?: MapPoint;
  private readonly moves = new Latest();

  /** `onKnown` hears each time when there is a new place, though not at each step of a drag. */
  constructor(
    private readonly map: RefObject<MapHandle<PickerMapCommand> | null>,
    private readonly calls: CentreCalls,
    private readonly onKnown: () => void,
  ) {}

  /** Moves to the rider, unless they have dragged the map meanwhile. */
  locate = async (): Promise<void> => {
    const isCurrent = this.moves.begin();
    const data = await this.calls.riderPosition();
    if (!data || !isCurrent()) return;
    this.point = data;
    this.onKnown();
    await pause(PAUSE_MS);
    if (!isCurrent()) return;
    this.map.current?.postMessage({ action: 'init_current_position_marker', data });
    void this.addStations(data);
  };

  hear = (answer: PickerMapAnswer): void => {
    if (answer.action === 'draging_map') {
      this.moves.cancel();
      this.point = answer.data;
    }
    if (answer.action === 'draged_map') {
      const [lng = '', lat = ''] = answer.data.split(',');
      this.point = { lng, lat };
      this.onKnown();
      void this.addStations(this.point);
    }
  };

  close = (): void => this.moves.close();

  private async addStations(around: MapPoint): Promise<void> {
    const data = await this.calls.findMarkers(around);
    if (data?.length) this.map.current?.postMessage({ action: 'set_stations', data });
  }
}
