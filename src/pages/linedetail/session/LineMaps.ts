import type { RefObject } from 'react';

import type { MapHandle } from '@/maps/AmapWebView';
import { pause } from '@/utils/pause';

import type { BusMapAnswer, BusMapCommand } from '../maps/BusMap';
import type { TripMapCommand } from '../maps/RouteDetailBottomMap';

import type { LineState, VehicleState } from './LineState';
import {
  centreCommand,
  lineCommands,
  stationsCommand,
  tripCommand,
  vehiclesCommand,
} from './mapCommands';

/** The two maps of the screen. After it has closed they are null, and nothing is told any more. */
export interface MapViews {
  lineMap: RefObject<MapHandle<BusMapCommand> | null>;
  tripMap: RefObject<MapHandle<TripMapCommand> | null>;
}

const FIRST_ZOOM = 14;
/** The map takes in a new drawing before it moves to the station. */
const CENTRING_PAUSE_MS = 100;

/** Draws what is known of a line on its maps. */
export class LineMaps {
  /** The map has reported no zoom since the line was opened or turned. */
  isOnceLoad = true;
  private mapZoom = FIRST_ZOOM;

  constructor(
    private readonly views: MapViews,
    private readonly line: () => LineState,
    private readonly vehicles: () => VehicleState,
  ) {}

  drawStations(): void {
    this.tell(stationsCommand(this.line(), this.mapZoom));
  }

  drawLine(): void {
    void pause(CENTRING_PAUSE_MS).then(() => this.centre());
    this.tell(...lineCommands(this.line(), this.vehicles(), this.isOnceLoad));
  }

  /** For a direction whose path did not come: nothing of the other one may stay. */
  drawWithoutPath(): void {
    this.drawStations();
    this.tell(...lineCommands(this.line(), this.vehicles(), this.isOnceLoad));
    this.views.tripMap.current?.postMessage({ action: 'clear_map' });
  }

  drawVehicles(): void {
    const vehicles = this.vehicles().busPosition.map((bus) => ({ ...bus, isNowBus: true }));
    this.tell(vehiclesCommand(this.line(), vehicles));
  }

  centre(): void {
    const { stationInfo } = this.line();
    if (stationInfo?.gCJ02Lat) this.tell(centreCommand(stationInfo));
  }

  searchTrip = (): void => {
    const { stationInfo, offStation } = this.line();
    if (!stationInfo || !offStation) return;
    this.views.tripMap.current?.postMessage(tripCommand(stationInfo, offStation));
  };

  /** What was drawn before the map's page had loaded is lost. */
  drawAgain = (): void => {
    if (!this.line().stationInfo) return;
    this.drawStations();
    this.drawLine();
    this.drawVehicles();
  };

  hear = (answer: BusMapAnswer): void => {
    if (answer.action !== 'mapZoomend') return;
    this.mapZoom = answer.data;
    this.isOnceLoad = false;
    this.drawStations();
  };

  private tell(...commands: BusMapCommand[]): void {
    commands.forEach((command) => this.views.lineMap.current?.postMessage(command));
  }
}
