import type { NearbyStation } from '@/api/lineRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import type { LoadState } from '@/components/loaded/useLoad';
import type { BadgeLists } from '@/transit/badges/getBadgeLists';
import type { LatLng } from '@/transit/position/homePoint';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { pause } from '@/utils/pause';

import { pairDirections } from './pairDirections';
import { RADIUS, type StationCalls } from './stationCalls';
import { withArrivals, withoutArrivals, type VoiceLine } from './VoiceLine';

export interface VoiceStationsState {
  /** One card for each name, nearest first. */
  nearbyStationList: NearbyStation[];
  /** The station whose lines are unfolded. */
  openId?: Numeric;
  /** By `stationZhpid`. */
  lines: Record<Numeric, VoiceLine[] | undefined>;
  /** The open station's lines could not be loaded, and none are known from before. */
  lacksLines: boolean;
  badges: BadgeLists;
  /** How the newest load has ended. After one that failed, the cards of the last answer stay. */
  load: LoadState<unknown>['state'];
}

const FIX_TO_LOAD_MS = 300;

/** The stations around the rider, each in the direction chosen, and the lines of the open one. */
export class VoiceStations {
  readonly state = new Observed<VoiceStationsState>({
    nearbyStationList: [],
    lines: {},
    lacksLines: false,
    badges: { discountsLine: [], lineOutage: [] },
    load: 'loading',
  });
  private position?: LatLng;
  /** The last answer, with both directions. */
  private allStationList: NearbyStation[] = [];
  private readonly directions = new Map<NearbyStation['stationName'], Numeric>();
  private readonly fixes = new Latest();
  private readonly loads = new Latest();
  private hasFixFailed = false;

  /** `onShown` hears of the stations of each answer. A load ends no sooner than it does. */
  constructor(
    private readonly calls: StationCalls,
    private readonly onShown: (stations: NearbyStation[]) => Promise<void>,
  ) {}

  /** Reads the position and loads what is around it. False where the phone could not be located. */
  async loadAroundRider(): Promise<boolean> {
    const isCurrent = this.fixes.begin();
    const { position, failure } = await this.calls.findPosition();
    if (!isCurrent()) return true;
    if (failure && !this.hasFixFailed) this.calls.tell(failure);
    this.hasFixFailed = !position;
    if (!position) {
      this.fail();
      return false;
    }
    this.position = position;
    await pause(FIX_TO_LOAD_MS);
    if (isCurrent()) await this.load();
    return true;
  }

  async load(): Promise<void> {
    if (!this.position) return;
    const isCurrent = this.loads.begin();
    const [answer, badges] = await Promise.all([
      this.calls.stations(this.position),
      this.calls.badges(),
    ]);
    if (!isCurrent()) return;
    if (!answer) return this.fail();
    this.allStationList = answer;
    const shown = pairDirections(this.allStationList, this.directions).filter(
      ({ stationDist }) => !(Number(stationDist) > RADIUS),
    );
    shown.forEach((station) => this.keepDirection(station));
    this.state.set({ nearbyStationList: shown, badges, load: 'there' });

    const open = shown.find((one) => this.isOpen(one)) ?? shown.find((one) => one.stationZhpid);
    this.open(open);
    await Promise.all([open && this.loadLines(open, isCurrent), this.onShown(shown)]);
  }

  isShown({ stationZhpid }: NearbyStation): boolean {
    const { nearbyStationList } = this.state.current();
    return nearbyStationList.some((one) => sameCode(one.stationZhpid, stationZhpid));
  }

  isOpen({ stationZhpid }: NearbyStation): boolean {
    return sameCode(stationZhpid, this.state.current().openId);
  }

  /** Makes it the only open station; without one all are closed. */
  open(station?: NearbyStation): void {
    if (station && this.isOpen(station)) return;
    this.state.set({ openId: station?.stationZhpid, lacksLines: false });
    this.dropArrivals();
  }

  /** Its name is shown in this direction from now on. */
  keepDirection({ stationName, stationZhpid }: NearbyStation): void {
    this.directions.set(stationName, stationZhpid);
  }

  /** Puts the station across the street in this one's place, and gives it. */
  reverse(station: NearbyStation): NearbyStation | undefined {
    const found = this.allStationList.find((one) =>
      sameCode(one.stationZhpid, station.brotherStaId),
    );
    if (!found) return undefined;
    const namesake = { ...found, brotherStaId: station.stationZhpid };
    this.loads.cancel();
    this.keepDirection(namesake);
    if (this.isOpen(station)) this.open(namesake);
    const nearbyStationList = this.state
      .current()
      .nearbyStationList.map((one) => (one.stationName === station.stationName ? namesake : one));
    this.state.set({ nearbyStationList });
    return namesake;
  }

  /** Where the station's first line goes. A closed card has no rows, so its lines are asked for. */
  async destinationOf(station: NearbyStation): Promise<string | undefined> {
    const lines =
      this.state.current().lines[station.stationZhpid] ?? (await this.calls.lines(station));
    return lines?.[0]?.etName;
  }

  close(): void {
    this.fixes.close();
    this.loads.close();
  }

  private async loadLines(station: NearbyStation, isCurrent: () => boolean): Promise<void> {
    const lines = await this.calls.lines(station);
    if (!isCurrent()) return;
    const live = lines?.length ? await this.calls.vehicles(lines) : undefined;
    if (!isCurrent()) return;
    const known = this.state.current().lines;
    const rows =
      lines && live
        ? withArrivals(lines, live, this.calls.now())
        : withoutArrivals(known[station.stationZhpid] ?? lines ?? []);
    // No rows at all are as good as none loaded: the next lines that come are shown.
    this.state.set({
      lines: { ...known, [station.stationZhpid]: rows.length > 0 ? rows : undefined },
      lacksLines: !lines && rows.length === 0,
    });
  }

  private fail(): void {
    this.state.set({ load: 'failed' });
    this.dropArrivals();
  }

  /** Arrivals that nobody renews would be read out long after the bus has gone. */
  private dropArrivals(): void {
    const known = Object.entries(this.state.current().lines);
    const lines = known.map(([id, rows]) => [id, rows && withoutArrivals(rows)] as const);
    this.state.set({ lines: Object.fromEntries(lines) });
  }
}
