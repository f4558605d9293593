/*
 * Fills the strip of one card in stages, so that the card can draw what the line already holds
 * while the rest is on its way. `open` starts three loads side by side: the stops, the stop
 * nearest to the rider and the vehicles. Fresh stops start the vehicles again, and the newer round
 * takes over from the older through the shared `loads`. Each part is published with `set` for
 * whoever observes the strip.
 */
import { answerOf, dataOr, rowsOf } from '@/api/answers';
import type { DriverlessStop, LineGeometry } from '@/api/driverlessRecords';
import { getLineInfoById } from '@/api/lineData';
import { store } from '@/app/store';
import { toLatLng } from '@/transit/position/homePoint';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { askNearestStops, pointsOf } from '../lines/lineCalls';
import { downHalfOf, stopCount, upHalfOf, type LoadedLine } from '../lines/lineRecords';
import { placed } from '../lines/mapCommands';
import type { StripVehicles } from '../lines/stripVehicles';

interface Strip {
  stops: DriverlessStop[];
  nearest?: DriverlessStop;
  vehicles?: StripVehicles;
}

async function vehiclesOn(lineUuid: string, half?: LineGeometry) {
  // The request needs the number of stops of this half. Without any, nothing is asked and the list
  // is empty.
  const statSeq = stopCount(half);
  const lists = statSeq ? await dataOr(getLineInfoById({ lineUuid, statSeq }), {}) : {};
  return [...(lists.busListAfter ?? []), ...(lists.busListBefore ?? [])].map(placed);
}

/** What one card of the switcher shows of its line. Each part comes by itself, and only once. */
export class LineStrip extends Observed<Strip> {
  private readonly loads = new Latest();

  constructor(private readonly line: LoadedLine) {
    super({ stops: line.statList ?? [] });
  }

  async open(): Promise<void> {
    await Promise.all([this.loadStops(), this.loadNearestStop(), this.loadVehicles()]);
  }

  close(): void {
    this.loads.close();
  }

  private async loadStops(): Promise<void> {
    const own = await answerOf(pointsOf(this.line.lineUuid));
    if (!own || !this.loads.isOpen()) return;
    const downPoint = await answerOf(pointsOf(downHalfOf(this.line.lineUuid)));
    this.set({ stops: own.statList ?? [] });
    // The first round gave up if the line came without stops, so the vehicles are loaded again.
    // The half just fetched is passed on and need not be asked for twice.
    await this.loadVehicles(downPoint);
  }

  private async loadNearestStop(): Promise<void> {
    const position = await store.get('myCoords');
    if (!position) return;
    const stops = await rowsOf(askNearestStops(toLatLng(position), this.line.lineUuid));
    this.set({ nearest: stops?.[0] });
  }

  private async loadVehicles(downPoint?: LineGeometry): Promise<void> {
    if (this.current().stops.length === 0 || !this.loads.isOpen()) return;
    const isCurrent = this.loads.begin();
    const { lineUuid } = this.line;
    let upPoint: LineGeometry | undefined;
    try {
      upPoint = await pointsOf(upHalfOf(lineUuid));
      downPoint ??= await pointsOf(downHalfOf(lineUuid));
    } catch {
      // A half that is missing has no vehicles.
    }
    // A newer round, or a closed strip, makes this one drop out before it asks for vehicles.
    if (!isCurrent()) return;
    const up = await vehiclesOn(lineUuid, upPoint);
    const down = await vehiclesOn(downHalfOf(lineUuid), downPoint);
    if (isCurrent()) this.set({ vehicles: { up, down, downStops: stopCount(downPoint) } });
  }
}
