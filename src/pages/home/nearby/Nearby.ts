import { RequestFailure } from '@/api/envelope';
import type { NearbyStation, TransferLine } from '@/api/lineRecords';
import type { LoadState } from '@/components/loaded/useLoad';
import type { BadgeLists } from '@/transit/badges/getBadgeLists';
import { isOutdated } from '@/transit/live/AnswerAge';
import type { LiveLine } from '@/transit/live/mergeLive';
import type { Finding } from '@/transit/position/findPosition';
import { homePoint, type LatLng } from '@/transit/position/homePoint';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { Poll } from '@/utils/poll';

import { FIRST_LINES, hasId, newEntry, type StationEntry } from './StationEntry';

export interface NearbyCalls {
  findPosition: () => Promise<Finding>;
  /** Nothing where the service does not answer. */
  getStations: (around: LatLng) => Promise<NearbyStation[] | undefined>;
  getBadgeLists: () => Promise<BadgeLists>;
  /** A refusal fails with its code. */
  getLines: (station: NearbyStation) => Promise<TransferLine[]>;
  /** The lines, the first `count` with their vehicles. Nothing where the service does not answer. */
  addVehicles: (lines: TransferLine[], count: number) => Promise<LiveLine[] | undefined>;
  tell: (text: string) => void;
}

interface NearbyState extends BadgeLists {
  position: LatLng;
  /** Whether the rider lets the app locate the phone. */
  isLocationAllowed: boolean;
  /** The first look for stations has ended. */
  isFirstLoaded: boolean;
  /** How the newest look for stations stands. */
  load: LoadState<unknown>['state'];
  nearbyStationList: readonly StationEntry[];
  /** From a new list until the first vehicles for it. */
  awaitsVehicles: boolean;
}

const NEAR_METRES = 500;
const OPENED_AT_FIRST = 2;
const REFRESH_MS = 30_000;
/** More than a rider opens by hand: a slow station holds up no other. */
const AT_A_TIME = 8;

/** The stations around the rider with their arrivals, kept up to date while the tab is in front. */
export class Nearby extends Observed<NearbyState> {
  private readonly fixes = new Latest();
  private readonly lists = new Latest();
  private readonly loop = new Poll(() => {
    this.dropOldArrivals();
    this.refreshOpenCards();
  }, REFRESH_MS);
  private isInFront = true;

  constructor(private readonly calls: NearbyCalls) {
    super({
      position: homePoint,
      isLocationAllowed: false,
      isFirstLoaded: false,
      load: 'loading',
      nearbyStationList: [],
      awaitsVehicles: false,
      discountsLine: [],
      lineOutage: [],
    });
  }

  /** Finds the rider, and then the stations around. */
  async locate(): Promise<void> {
    const isCurrent = this.fixes.begin();
    this.beginLoad();
    this.dropOldArrivals();
    const { isPermitted, position, failure } = await this.calls.findPosition();
    if (!isCurrent()) return;
    if (position) {
      this.set({ isLocationAllowed: isPermitted, position });
      return this.getList();
    }
    const load = this.current().load === 'there' ? 'there' : 'failed';
    this.set({ isLocationAllowed: isPermitted, isFirstLoaded: true, load });
    if (failure) this.calls.tell(failure);
  }

  /** Puts a new list in the place of the old one: an empty one where there is none to be had. */
  async getList(): Promise<void> {
    const isCurrent = this.lists.begin();
    this.beginLoad();
    const [stations, badgeLists] = await Promise.all([
      this.calls.getStations(this.current().position),
      this.calls.getBadgeLists(),
    ]);
    if (!isCurrent()) return;
    this.dropLoads();
    const near = (stations ?? []).filter(
      ({ stationDist }) => Number(stationDist ?? 0) <= NEAR_METRES,
    );
    const opened = near.filter(hasId).slice(0, OPENED_AT_FIRST);
    const nearbyStationList = near.map((station) => newEntry(station, opened.includes(station)));
    const load = stations ? 'there' : 'failed';
    const awaitsVehicles = opened.length > 0;
    this.set({ ...badgeLists, isFirstLoaded: true, load, nearbyStationList, awaitsVehicles });
    this.refreshOpenCards();
  }

  /** Opens or closes a card. It always opens with its first lines only. */
  toggleStation = (index: number): void => {
    this.dropOldArrivals();
    const { isOpen } = this.current().nearbyStationList[index]!;
    this.setEntry(index, { isOpen: !isOpen, showLength: FIRST_LINES });
    void this.loadLines(index);
  };

  /** After a failure: the rider sees that it is tried again. */
  reloadLines = (index: number): void => {
    this.setEntry(index, { hasFailed: false });
    void this.loadLines(index);
  };

  /** Shows two more lines of a station; after the last ones, only the first again. */
  moreLines = (index: number): void => {
    const { lines = [], showLength } = this.current().nearbyStationList[index]!;
    const isMore = showLength < lines.length;
    this.setEntry(index, { showLength: isMore ? showLength + FIRST_LINES : FIRST_LINES });
    void this.loadLines(index);
  };

  /** The tab is in front: the next refresh comes a whole period from now, or at once after a long absence. */
  startRefreshing(): void {
    this.isInFront = true;
    this.loop.start();
    if (this.dropOldArrivals()) this.refreshOpenCards();
  }

  /** The tab was left. An answer still under way must not start the loop again. */
  stopRefreshing(): void {
    this.isInFront = false;
    this.loop.stop();
  }

  /** The page has gone: nothing that is under way counts any more. */
  close(): void {
    this.stopRefreshing();
    this.fixes.close();
    this.lists.close();
    this.dropLoads();
  }

  /** The rider sees that it is tried again. Stations that are there stay until it has ended. */
  private beginLoad(): void {
    if (this.current().load === 'failed') this.set({ load: 'loading' });
  }

  private setEntry(
    index: number,
    change: Partial<StationEntry>,
    rest?: Partial<NearbyState>,
  ): void {
    const nearbyStationList = this.current().nearbyStationList.map((entry, at) =>
      at === index ? { ...entry, ...change } : entry,
    );
    this.set({ ...rest, nearbyStationList });
  }

  /** The rows stay, without what they say of the buses. Tells whether there was any of it. */
  private dropOldArrivals(): boolean {
    const isOld = ({ liveAt }: StationEntry) => liveAt !== undefined && isOutdated(liveAt);
    const list = this.current().nearbyStationList;
    if (!list.some(isOld)) return false;
    const nearbyStationList = list.map((one) => (isOld(one) ? { ...one, liveAt: undefined } : one));
    this.set({ nearbyStationList });
    return true;
  }

  private dropLoads(): void {
    this.current().nearbyStationList.forEach(({ loads }) => loads.close());
  }

  /** Refreshes the open cards from the top, few at a time: a long list must go on scrolling. */
  private refreshOpenCards(): void {
    const list = this.current().nearbyStationList;
    const open = [...list.keys()].filter((index) => list[index]!.isOpen);
    const refreshNext = async () => {
      for (let next = open.shift(); next !== undefined; next = open.shift()) {
        if (this.current().nearbyStationList[next]?.isOpen) await this.loadLines(next);
      }
    };
    for (let lane = 0; lane < AT_A_TIME; lane++) void refreshNext();
  }

  /** Loads a station's lines, and the vehicles of those that are to show. */
  private async loadLines(index: number): Promise<void> {
    const entry = this.current().nearbyStationList[index]!;
    const { station, showLength, loads, lines: known = [] } = entry;
    if (!hasId(station)) return;
    const isCurrent = loads.begin();
    try {
      const asked = await this.calls.getLines(station);
      if (!isCurrent()) return;
      if (asked.length === 0) {
        return this.setEntry(index, { lines: known, hasFailed: false }, { awaitsVehicles: false });
      }
      const lines = await this.calls.addVehicles(asked, showLength);
      if (!isCurrent()) return;
      if (!lines) return this.failLines(index);
      const live = { lines, liveLength: showLength, liveAt: Date.now(), hasFailed: false };
      this.setEntry(index, live, { awaitsVehicles: false });
      if (this.isInFront) this.loop.start();
    } catch (error) {
      if (!isCurrent()) return;
      this.failLines(index);
      if (error instanceof RequestFailure && error.code) this.calls.tell(error.code);
    }
  }

  private failLines(index: number): void {
    this.setEntry(index, { hasFailed: true }, { awaitsVehicles: false });
  }
}
