import { dataOr } from '@/api/answers';
import { getNearTransitionInfo, type LineStation } from '@/api/lineData';
import type { LineKey, StationInfo, StationLines } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { Latest } from '@/utils/latest';

import { toggleFavourite } from '../favourites/favourites';
import {
  inDirection,
  openingDirection,
  otherDirection,
  type LineDirection,
} from '../records/lineUuid';
import { withTransfers } from '../records/stations';

import { loadFavourite, loadStopStates, type Loader } from './lineNews';
import { nearestStationName } from './nearestStationName';
import type { AskedLine, ShownLine } from './ShownLine';

/** Whether the answers of a load are still wanted. */
export type IsCurrent = () => boolean;

/**
 * Chooses the direction of a line on view and the rider's station on it. Each screen adds how it
 * loads the line, and what it does at that station.
 */
export abstract class LineOnView {
  abstract readonly line: { current: () => ShownLine; set(change: Partial<ShownLine>): void };
  protected abstract readonly loadNotice: Loader;
  protected readonly loads = new Latest();
  /** What serves the stations, as far as it was told. */
  protected stationLines: StationLines[] = [];
  /** Name of the station to begin with when the line loads; none where the rider's place decides. */
  protected wantedStation = '';
  /** The line may still turn by itself, once, to find that station. */
  private mayTurn = true;
  /** The direction to begin with. */
  private opening: LineDirection;
  /** What asks for the favourite or changes it, one after the other: an old answer undoes no change. */
  private favourite = Promise.resolve();

  constructor(protected readonly ref: AskedLine) {
    this.opening = openingDirection(ref.lineUuid);
  }

  /** Shows the other direction, as soon as it is there. */
  reverse = (): Promise<void> => this.turn();

  toggleFavourite = (): Promise<void> => {
    const isWanted = !this.line.current().favourite;
    // Without the delay a box would flash where the favourite is known already.
    this.favourite = withProgress('请稍后', this.favourite, 1).then(async () => {
      const { lineDetail, favourite } = this.line.current();
      // A tap on "收藏" must not take away a favourite of which the rider could not know yet.
      if (!lineDetail || isWanted === !!favourite) return;
      const line = { ...lineDetail, lineUuid: this.lineUuid() };
      this.line.set({ favourite: await toggleFavourite(line, favourite) });
    });
    return this.favourite;
  };

  /** Shows the direction and ends in `chooseFocus`; where it can't be had, in `stay`. */
  protected abstract load(direction: LineDirection): Promise<void>;

  /** Makes it the rider's station. There is none on a line without stations. */
  protected abstract focus(station: StationInfo | undefined): Promise<void>;

  /** Goes to the direction and the station that the screen was opened with. */
  protected begin(): Promise<void> {
    this.wantedStation = this.ref.cur_station_name ?? '';
    return this.load(this.opening);
  }

  protected turn(): Promise<void> {
    this.mayTurn = false;
    this.line.set({ isReady: false });
    return this.load(otherDirection(this.line.current().lineDirection));
  }

  /** For what is asked by an id alone. */
  lineUuid(): string {
    const { lineDetail, lineDirection } = this.line.current();
    const line = lineDetail?.lineUuid || this.ref.lineUuid || this.lineNum();
    return inDirection(line, lineDirection);
  }

  /** What the line's vehicles are asked for by. */
  lineKey(): LineKey {
    const { lineDetail, lineDirection } = this.line.current();
    return lineDetail?.lineUuid
      ? { lineUuid: this.lineUuid() }
      : { lineNum: this.lineNum(), upDownType: lineDirection };
  }

  askedAt({ statSeq }: StationInfo): LineStation {
    return { ...this.lineKey(), statSeq };
  }

  private lineNum(): string {
    return String(this.ref.lineNum || this.line.current().lineDetail?.s2eNum || '1');
  }

  /** No line came: the one on view stays, and gets a station if it has none yet. */
  protected async stay(isCurrent: IsCurrent): Promise<void> {
    const { lineDetail, stationInfo } = this.line.current();
    this.line.set({ isReady: !!lineDetail });
    if (lineDetail && !stationInfo) await this.settle(isCurrent);
  }

  /** The lines that serve each station. */
  protected async loadTransfers(isCurrent: IsCurrent, statUuid?: string): Promise<void> {
    const { stationList } = this.line.current();
    const chzhids = stationList.flatMap(({ statZhpid }) => statZhpid || []).join();
    const { retList } = await dataOr(getNearTransitionInfo({ chzhids, statUuid }), {});
    if (!retList || !isCurrent()) return;
    this.stationLines = retList;
    this.line.set({ stationList: withTransfers(stationList, retList) });
  }

  protected async chooseFocus(isCurrent: IsCurrent): Promise<void> {
    const wanted = this.wantedStation;
    const station = wanted ? this.findStation(wanted) : undefined;
    const canTurn = this.mayTurn && this.line.current().canReverse;
    if (station || !wanted || !canTurn) return this.settle(isCurrent, station);
    // A return to the app begins where the station is.
    this.opening = otherDirection(this.opening);
    return this.turn();
  }

  /** This direction it is: asks what is new about it, and goes to the rider's station. */
  private async settle(isCurrent: IsCurrent, station?: StationInfo): Promise<void> {
    const take = async (load: Loader) => {
      if (!isCurrent()) return;
      const change = await load(this.lineUuid());
      if (isCurrent()) this.line.set(change);
    };
    void take(this.loadNotice);
    void take(loadStopStates);
    this.favourite = this.favourite.then(() => take(loadFavourite));
    await (station ? this.focus(station) : this.focusNearest(isCurrent));
  }

  private async focusNearest(isCurrent: IsCurrent): Promise<void> {
    const name = await nearestStationName(this.lineUuid(), this.ref);
    if (!isCurrent()) return;
    const station = name && this.findStation(name);
    if (name && !station) toastUtil.message('此方向不经过您所在站点～');
    await this.focus(station || this.line.current().stationList[0]);
  }

  /** By name; by the id that the screen was opened with until the rider taps a station. */
  private findStation(name: string): StationInfo | undefined {
    const { stationList } = this.line.current();
    const { cur_station_name, cur_station_stationZhpid: id } = this.ref;
    const isUntouched = this.wantedStation === (cur_station_name ?? '');
    return (
      stationList.find(({ statName }) => statName === name) ??
      stationList.find(({ statZhpid }) => isUntouched && sameCode(statZhpid, id))
    );
  }
}
