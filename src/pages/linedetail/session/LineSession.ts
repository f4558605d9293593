/*
 * Loads one line, settles on a station and keeps the vehicles seen from there up to date. A load
 * fetches the line, shows it, gets path and transfers side by side and then chooses the station;
 * focusing on it moves the strip, draws the maps and starts following vehicles. Line and vehicles
 * are kept in separate observed states, which the maps read whenever they draw. Each load carries
 * an `isCurrent` check, to be repeated after every wait before anything is written, so that a
 * newer load or a closed screen leaves no late changes.
 */
import type { RefObject } from 'react';

import { dataOf, whyFailed } from '@/api/answers';
import { getLinePointInfoByLineIdNew } from '@/api/lineData';
import type { LineDetail, StationInfo } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import { hasWayBack } from '@/transit/lineView/hasWayBack';
import { LineOnView, type IsCurrent } from '@/transit/lineView/LineOnView';
import type { LineDirection } from '@/transit/records/lineUuid';
import { withTransfers } from '@/transit/records/stations';
import { withTerminals } from '@/transit/records/withTerminals';
import { Observed } from '@/utils/Observed';
import { pause } from '@/utils/pause';

import type { LineRef } from '../routes';

import { LineMaps, type MapViews } from './LineMaps';
import { noLine } from './LineState';
import { loadLine, loadNotice } from './loadLine';
import { VehicleWatch } from './VehicleWatch';

interface LineViews extends MapViews {
  strip: RefObject<{ showStation: (index: number) => void } | null>;
}

/** The screen draws a newly chosen station before strip and maps go there. */
const FOCUS_PAUSE_MS = 100;

/** One line on view: what is known of it, and what keeps that up to date. */
export class LineSession extends LineOnView {
  readonly line = new Observed(noLine);
  /**
   * The arrow looks up `maps` only when called; the field is still unset while this initialiser
   * runs.
   */
  readonly vehicles = new VehicleWatch(() => this.maps.drawVehicles());
  readonly maps: LineMaps;
  protected readonly loadNotice = loadNotice;
  constructor(
    ref: Partial<LineRef>,
    private readonly views: LineViews,
  ) {
    super(ref);
    this.maps = new LineMaps(views, this.line.current, this.vehicles.state.current);
  }

  /** Begins, or begins again, with the direction and the station that the screen was opened with. */
  init = async (): Promise<void> => {
    // Comes before any wait, so that a rider who returns after a long time doesn't see old
    // vehicles until the answers arrive.
    this.vehicles.dropOutdated();
    void this.vehicles.loadKinds();
    await this.begin();
  };

  close = (): void => {
    this.loads.close();
    this.vehicles.close();
  };

  tapStation = (station: StationInfo): void => {
    this.wantedStation = station.statName ?? '';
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
    // With a line but no station, as after a failed path, the same direction is loaded again;
    // without a line everything begins anew.
    if (stationInfo) this.followVehicles();
    else void (lineDetail ? this.load(lineDirection) : this.init());
  };

  scrollToFocus = async (): Promise<void> => {
    await pause(FOCUS_PAUSE_MS);
    // Read after the pause, so a station tapped meanwhile is the one shown.
    const { stationList, stationInfo } = this.line.current();
    const index = stationList.findIndex(({ statSeq }) => sameCode(statSeq, stationInfo?.statSeq));
    this.views.strip.current?.showStation(index);
  };

  protected override turn(): Promise<void> {
    // Set before the turn starts its load, which reads the flag at its beginning and then fetches
    // the path.
    this.maps.isOnceLoad = true;
    return super.turn();
  }

  protected async load(direction: LineDirection): Promise<void> {
    const isCurrent = this.loads.begin();
    const { isOnceLoad } = this.maps;
    this.line.set({ failure: '' });
    let failure = '';
    const line = await loadLine(this.ref, direction, isCurrent).catch((reason: unknown) => {
      failure = whyFailed(reason);
      return undefined;
    });
    const canReverse = await hasWayBack(line);
    if (!isCurrent()) return;
    if (!line) {
      // A line already on view stays as it is; the reason is shown only where there is nothing
      // else.
      if (!this.line.current().lineDetail) this.line.set({ failure });
      return this.stay(isCurrent);
    }

    this.show(line, direction, canReverse);
    // A reload in the same direction keeps its path; a turn has emptied it in `show`.
    const needsPath = isOnceLoad || this.line.current().linePoint.length === 0;
    // Side by side: the rider waits for the first arrivals.
    const [hasPath] = await Promise.all([
      !needsPath || this.loadPath(isCurrent),
      this.loadTransfers(isCurrent, this.lineUuid()),
    ]);
    // Without a path no station is chosen, which is what lets `refresh` load again.
    if (hasPath && isCurrent()) await this.chooseFocus(isCurrent);
  }

  private show(line: LineDetail, lineDirection: LineDirection, canReverse: boolean): void {
    const statList = line.statList ?? [];
    // Compared before the state is set below, which overwrites the old direction.
    const isTurned = lineDirection !== this.line.current().lineDirection;
    if (isTurned) this.vehicles.forget();
    this.line.set({
      // What belongs to the other direction must not stand on this one.
      ...(isTurned && { linePoint: [], stationInfo: undefined, lineMsg: '', stopStates: [] }),
      lineDirection,
      lineDetail: withTerminals(line),
      stationList: withTransfers(statList, this.stationLines),
      offStation: statList.at(-1),
      isReady: true,
      canReverse,
    });
    this.vehicles.watchShortTurns(this.lineUuid());
  }

  /** Whether the load can go on. */
  private async loadPath(isCurrent: IsCurrent): Promise<boolean> {
    const asked = { lineUuid: this.lineUuid(), show: '0', compress: '0' } as const;
    // Both outcomes become a change of state. An answer without points counts as an empty path,
    // not as a failure.
    const change = await dataOf(getLinePointInfoByLineIdNew(asked)).then(
      (path) => ({ linePoint: path?.linePoint ?? [] }),
      (reason: unknown) => ({ failure: whyFailed(reason) }),
    );
    if (!isCurrent()) return false;
    this.line.set(change);
    const hasPath = 'linePoint' in change;
    if (!hasPath && !this.line.current().stationInfo) this.maps.drawWithoutPath();
    return hasPath;
  }

  protected async focus(station: StationInfo | undefined): Promise<void> {
    if (!station) {
      this.line.set({ failure: '暂无站点' });
      return this.vehicles.forget();
    }
    this.line.set({ stationInfo: station });
    void this.scrollToFocus();
    // `scrollToFocus` has begun the same pause just before, so the strip moves first and the maps
    // follow.
    await pause(FOCUS_PAUSE_MS);
    this.maps.drawStations();
    this.followVehicles();
    this.maps.searchTrip();
    this.maps.centre();
    this.maps.drawLine();
  }

  private followVehicles(): void {
    const { stationInfo } = this.line.current();
    // `focus` may resume after the screen has closed; following then would start a poll that
    // nobody stops.
    if (!stationInfo || !this.loads.isOpen()) return;
    this.vehicles.follow(this.askedAt(stationInfo));
  }
}
