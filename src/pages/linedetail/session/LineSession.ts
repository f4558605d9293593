import type { RefObject } from 'react';

import { answerOf, dataOr } from '@/api/endpoint';
import { getLinePointInfoByLineIdNew, getNearTransitionInfo } from '@/api/lineData';
import type { LineDetail, StationInfo, StationLines } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { toggleFavourite } from '@/transit/favourites/favourites';
import {
  inDirection,
  openingDirection,
  otherDirection,
  type LineDirection,
} from '@/transit/records/lineUuid';
import { withTransfers } from '@/transit/records/stations';
import { withTerminals } from '@/transit/records/withTerminals';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { pause } from '@/utils/pause';

import type { LineRef } from '../routes';

import { LineMaps, type MapViews } from './LineMaps';
import { loadFavourite, loadNotice, loadStopStates } from './lineNews';
import { noLine, type LineState } from './LineState';
import { loadLine } from './loadLine';
import { nearestStationName } from './nearestStationName';
import { VehicleWatch } from './VehicleWatch';

interface LineViews extends MapViews {
  strip: RefObject<{ showStation: (index: number) => void } | null>;
}

/** The screen draws a newly chosen station before strip and maps go there. */
const FOCUS_PAUSE_MS = 100;

type Counts = () => boolean;

/** One line on view: what is known of it, and what keeps that up to date. */
export class LineSession {
  readonly line = new Observed(noLine);
  readonly vehicles = new VehicleWatch(() => this.maps.drawVehicles());
  readonly maps: LineMaps;
  private readonly loads = new Latest();
  private stationLines: StationLines[] = [];
  /** Ends when it is known whether the line is a favourite. */
  private favourite = Promise.resolve();
  /** Name of the station to begin with when the line loads; none where the rider's place decides. */
  private init_cur_station_namel = '';
  /** The line may still turn by itself, once, to find that station. */
  private initPageReversal = true;
  /** The direction to begin with. */
  private opening: LineDirection;

  constructor(
    private readonly ref: Partial<LineRef>,
    private readonly views: LineViews,
  ) {
    this.opening = openingDirection(ref.lineUuid);
    this.maps = new LineMaps(views, this.line.current, this.vehicles.state.current);
  }

  /** Begins, or begins again, with the direction and the station that the screen was opened with. */
  init = async (): Promise<void> => {
    this.init_cur_station_namel = this.ref.cur_station_name ?? '';
    void this.vehicles.loadKinds();
    await this.load(this.opening);
  };

  close = (): void => {
    this.loads.close();
    this.vehicles.close();
  };

  /** Shows the other direction, as soon as it is there. */
  reverse = async (): Promise<void> => {
    this.initPageReversal = false;
    this.maps.isOnceLoad = true;
    this.line.set({ buttonIsOK: false });
    await this.load(otherDirection(this.line.current().lineDirection));
  };

  tapStation = (station: StationInfo): void => {
    this.init_cur_station_namel = station.statName;
    this.line.set({ stationInfo: station });
    this.followVehicles();
    this.maps.drawStations();
    this.maps.drawLine();
  };

  chooseOffStation = (offStation: StationInfo): void => {
    this.line.set({ offStation });
    this.maps.searchTrip();
  };

  /** Asks for the vehicles now; where the line or its path could not be had, for all of it. */
  refresh = (): void => {
    const { lineDetail, lineDirection, stationInfo } = this.line.current();
    if (stationInfo) this.followVehicles();
    else void (lineDetail ? this.load(lineDirection) : this.init());
  };

  toggleFavourite = async (): Promise<void> => {
    await this.favourite;
    const { lineDetail, findIsCollection } = this.line.current();
    if (!lineDetail) return;
    const line = { ...lineDetail, lineUuid: this.lineUuid() };
    this.line.set({ findIsCollection: await toggleFavourite(line, findIsCollection) });
  };

  scrollToFocus = async (): Promise<void> => {
    await pause(FOCUS_PAUSE_MS);
    const { stationList, stationInfo } = this.line.current();
    const index = stationList.findIndex(({ statSeq }) => sameCode(statSeq, stationInfo?.statSeq));
    this.views.strip.current?.showStation(index);
  };

  private lineUuid(): string {
    const { lineDetail, lineDirection } = this.line.current();
    return inDirection(lineDetail?.lineUuid ?? '', lineDirection);
  }

  private async load(direction: LineDirection): Promise<void> {
    const counts = this.loads.begin();
    const { isOnceLoad } = this.maps;
    this.line.set({ hasFailed: false });
    const line = await loadLine(this.ref, direction, counts);
    const oneWayLines = (await store.get('lineSingleDir')) ?? [];
    if (!counts()) return;
    if (!line) return this.stay(counts);

    const isOneWay = oneWayLines.some(({ lineName }) => sameCode(lineName, line.s2eNum));
    this.show(line, direction, !isOneWay);
    const needsPath = isOnceLoad || this.line.current().linePoint.length === 0;
    // Side by side: the rider waits for the first arrivals.
    const [hasPath] = await Promise.all([
      !needsPath || this.loadPath(counts),
      this.loadTransfers(counts),
    ]);
    if (hasPath && counts()) await this.chooseFocus(counts);
  }

  /** No line came: the one on view stays, and gets a station if it has none yet. */
  private async stay(counts: Counts): Promise<void> {
    const { lineDetail, stationInfo } = this.line.current();
    this.line.set({ buttonIsOK: !!lineDetail, hasFailed: !lineDetail });
    if (lineDetail && !stationInfo) await this.settle(counts);
  }

  private show(line: LineDetail, lineDirection: LineDirection, canReversing: boolean): void {
    const { statList = [] } = line;
    const isTurned = lineDirection !== this.line.current().lineDirection;
    if (isTurned) this.vehicles.forget();
    this.line.set({
      // What belongs to the other direction must not stand on this one.
      ...(isTurned && { linePoint: [], stationInfo: undefined }),
      lineDirection,
      lineDetail: withTerminals(line),
      stationList: withTransfers(statList, this.stationLines),
      offStation: statList.at(-1),
      buttonIsOK: true,
      canReversing,
    });
    this.vehicles.watchShortTurns(this.lineUuid());
  }

  /** Whether the load can go on. */
  private async loadPath(counts: Counts): Promise<boolean> {
    const asked = { lineUuid: this.lineUuid(), show: '0', compress: '0' } as const;
    const answer = await answerOf(getLinePointInfoByLineIdNew(asked));
    if (!counts()) return false;
    this.line.set(answer ? { linePoint: answer.data?.linePoint ?? [] } : { hasFailed: true });
    return !!answer;
  }

  /** The lines that serve each station. */
  private async loadTransfers(counts: Counts): Promise<void> {
    const { stationList } = this.line.current();
    const chzhids = stationList.flatMap(({ statZhpid }) => statZhpid || []).join();
    const asked = { chzhids, statUuid: this.lineUuid() };
    const { retList } = await dataOr(getNearTransitionInfo(asked), {});
    if (!retList || !counts()) return;
    this.stationLines = retList;
    this.line.set({ stationList: withTransfers(stationList, retList) });
  }

  private async chooseFocus(counts: Counts): Promise<void> {
    const wanted = this.init_cur_station_namel;
    const station = wanted ? this.findStation(wanted) : undefined;
    const canTurn = this.initPageReversal && this.line.current().canReversing;
    if (station || !wanted || !canTurn) return this.settle(counts, station);
    // A return to the app begins where the station is.
    this.opening = otherDirection(this.opening);
    return this.reverse();
  }

  /** This direction it is: asks what is new about it, and goes to the rider's station. */
  private async settle(counts: Counts, station?: StationInfo): Promise<void> {
    const take = async (loading: Promise<Partial<LineState>>) => {
      const change = await loading;
      if (counts()) this.line.set(change);
    };
    void take(loadNotice(this.lineUuid()));
    void take(loadStopStates(this.lineUuid()));
    this.favourite = take(loadFavourite(this.lineUuid()));
    await (station ? this.focus(station) : this.focusNearest(counts));
  }

  private async focusNearest(counts: Counts): Promise<void> {
    const name = await nearestStationName(this.lineUuid());
    if (!counts()) return;
    const station = name && this.findStation(name);
    if (name && !station) toastUtil.message('此方向不经过您所在站点～');
    await this.focus(station || this.line.current().stationList[0]);
  }

  /** By name; by the id that the screen was opened with until the rider taps a station. */
  private findStation(name: string): StationInfo | undefined {
    const { stationList } = this.line.current();
    const { cur_station_name = '', cur_station_stationZhpid: id } = this.ref;
    const isUntouched = this.init_cur_station_namel === cur_station_name;
    return (
      stationList.find(({ statName }) => statName === name) ??
      stationList.find(({ statZhpid }) => isUntouched && sameCode(statZhpid, id))
    );
  }

  private async focus(station: StationInfo | undefined): Promise<void> {
    if (!station) {
      this.line.set({ hasFailed: true });
      return this.vehicles.forget();
    }
    this.line.set({ stationInfo: station });
    void this.scrollToFocus();
    await pause(FOCUS_PAUSE_MS);
    this.maps.drawStations();
    this.followVehicles();
    this.maps.searchTrip();
    this.maps.centre();
    this.maps.drawLine();
  }

  private followVehicles(): void {
    const { stationInfo } = this.line.current();
    if (!stationInfo || !this.loads.isOpen()) return;
    this.vehicles.currentTimeCar({ lineUuid: this.lineUuid(), statSeq: stationInfo.statSeq });
  }
}
