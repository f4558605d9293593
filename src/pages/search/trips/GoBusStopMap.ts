import type { MapMessage, MapPolylineSpec } from '@/maps/MapMessage';
import { mapPage } from '@/maps/mapPage';

import content from './planMap/planMap.html';

/** A ride or a walk. */
export type PlanPiece = Omit<MapPolylineSpec, 'outlineColor'>;

interface SetPolyLine extends MapMessage {
  action: 'set_polyLine';
  /** GCJ-02 degrees; an end without them gets no pin. */
  data: {
    polyLine: PlanPiece[];
    startLon?: number;
    startLat?: number;
    endLon?: number;
    endLat?: number;
  };
}

export type PlanMapCommand = SetPolyLine | { action: 'clear_map' };

/** The map of one way to make a trip. */
export const GoBusStopMap = (): string =>
  mapPage({
    content,
    version: '2.0',
    preload: ['aiAgent/start_icon.png', 'aiAgent/end_iocn.png'],
  });
