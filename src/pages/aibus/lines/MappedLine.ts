/*
 * Loads one line step by step, keeps what arrives in the observed state and sends drawing commands
 * to the attached map. `load` blanks the state, then fetches the plan beside a chain in which the
 * geometry leads to the basic record, that to the nearest stop, and that to the polled vehicles. A
 * request takes a check from `begin` before it waits, so that an answer for a line since left, or
 * after `close`, can be dropped. Failures recorded by `settle` wait in a map until `retry` runs
 * them again.
 */
import { rowsOf } from '@/api/answers';
import { queryAllLine, queryLineBasic, queryPlan } from '@/api/driverless';
import type {
  DriverlessStop,
  DriverlessVehicle,
  LineGeometry,
  PlanDay,
} from '@/api/driverlessRecords';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import type { AiBusMapCommand } from '@/maps/AiBusMapV2';
import type { MapHandle } from '@/maps/AmapWebView';
import { askVehicles } from '@/transit/live/askVehicles';
import { lastPosition } from '@/transit/position/riderPosition';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { Poll } from '@/utils/poll';

import { answerOrTell } from '../shared/answerOrTell';
import { tints } from '../shared/look';

import { askNearestStops, loadGeometry, noGeometry, type Geometry } from './lineCalls';
import { downHalfOf, stopCount, type LineBasic, type LoadedLine } from './lineRecords';
import { drawLine, drawStops, pathOf, vehiclesIn, type VehicleAnswer } from './mapCommands';
import { nextDeparture } from './nextDeparture';

const POLL_MS = 20_000;
const DRAWING_MS = 100;
const LINE_BLUE = '#2897FF';

export interface MappedLineState extends Geometry {
  selLine?: LoadedLine;
  lineBasic?: LineBasic;
  planData?: PlanDay[];
  nearestTime: string;
  nearestSite?: DriverlessStop;
  operate: Numeric;
  up: DriverlessVehicle[];
  down: DriverlessVehicle[];
  /** Something of the line is missing: `retry` asks for it again. */
  hasFailed: boolean;
}

/**
 * The keys set to undefined are needed: `set` takes partial states, so a key left out would keep
 * the last line's value. `operate` is left out on purpose of that rule and survives a `select`
 * that does not bring it.
 */
const noLine = {
  ...noGeometry,
  selLine: undefined,
  lineBasic: undefined,
  planData: undefined,
  nearestTime: '',
  nearestSite: undefined,
  up: [],
  down: [],
  hasFailed: false,
};

export type Load =
  'lines' | 'geometry' | 'basic' | 'plan' | 'nearest' | 'vehicles' | 'instructions';

/**
 * A line on a screen's map, with its vehicles. Each screen's own kind says which line, and in which
 * order it loads.
 */
export abstract class MappedLine extends Observed<MappedLineState> {
  private map: MapHandle<AiBusMapCommand> | null = null;
  /**
   * One `Latest` for each kind of load, so a newer geometry request overtakes an older one without
   * touching a plan still under way.
   */
  private readonly loads = new Map<Load, Latest>();
  /**
   * Keyed by load: a second failure of the same kind replaces its retry instead of queuing
   * another.
   */
  private readonly failed = new Map<Load, () => Promise<void>>();
  private readonly poll = new Poll(() => void this.loadVehicles(), POLL_MS);
  private drawing: ReturnType<typeof setTimeout> | undefined;
  private hasPollFailed = false;
  private isClosed = false;

  constructor(operate: Numeric = 1) {
    super({ ...noLine, operate });
  }

  /**
   * An arrow property keeps `this` when the method is handed over as a callback. While the map is
   * null, `post` drops commands and does not queue them.
   */
  attach = (map: MapHandle<AiBusMapCommand> | null): void => {
    this.map = map;
  };

  close(): void {
    this.isClosed = true;
    this.poll.stop();
    clearTimeout(this.drawing);
  }

  fitStops = (): void => this.post({ action: 'set_FitView', data: {} });

  centreOnRider = async (): Promise<void> =>
    this.post({ action: 'set_center', data: await lastPosition() });

  retry = async (): Promise<void> => {
    // Copied before the map is cleared, since a load that fails again puts itself back through
    // `settle` while the others still run.
    const due = [...this.failed.values()];
    this.failed.clear();
    this.set({ hasFailed: false });
    await Promise.all(due.map((again) => again()));
  };

  /** Also when the map's page has loaded: what was sent before is lost. */
  loadPath = async (): Promise<void> => {
    const { selLine } = this.current();
    if (!selLine) return;
    const isCurrent = this.begin('geometry');
    const geometry = await loadGeometry(selLine.lineUuid);
    if (!isCurrent()) return;
    // Undefined means a call failed and leaves a retry; null means the line has no path, which
    // asking again would not change. Both go to `onNoGeometry`, and the basic record, nearest stop
    // and vehicles are not loaded from here.
    this.settle('geometry', geometry !== undefined, this.loadPath);
    if (!geometry) return this.onNoGeometry();
    this.set(geometry);
    this.drawAfter(DRAWING_MS);
    await this.onGeometry();
  };

  protected onGeometry(): Promise<void> {
    return this.loadBasic();
  }

  protected onNoGeometry(): void {}

  protected onNearestSite(_stop: DriverlessStop): void {}

  protected post(command: AiBusMapCommand): void {
    this.map?.postMessage(command);
  }

  /** What a call gives, for which the rider can ask again. */
  protected async ask<Data>(
    load: Load,
    call: Promise<ResponseEnvelope<Data>>,
    again: () => Promise<void>,
  ) {
    const isCurrent = this.begin(load);
    const answer = await answerOrTell(call, isCurrent);
    // An overtaken answer must neither clear nor record a failure, because the entry may by now
    // belong to a newer request.
    if (isCurrent()) this.settle(load, !!answer, again);
    return answer;
  }

  protected settle(load: Load, isThere: boolean, again: () => Promise<void>): void {
    if (isThere) this.failed.delete(load);
    else this.failed.set(load, again);
    // Taken from what is left: if plan and basic both failed and the plan then succeeds, one entry
    // remains and `hasFailed` stays true.
    this.set({ hasFailed: this.failed.size > 0 });
  }

  /** The check says whether the load's answer still counts. */
  protected begin(load: Load): () => boolean {
    if (!this.loads.has(load)) this.loads.set(load, new Latest());
    const isCurrent = this.loads.get(load)!.begin();
    return () => isCurrent() && !this.isClosed;
  }

  /** Another line, or none: whatever was asked about the last one no longer counts. */
  protected select(line: Partial<MappedLineState> = {}): void {
    // The cancelling comes before the new state is set, and the retries go too, as they may hold
    // the last line's id. A drawing still pending would otherwise fire for the new state early.
    this.loads.forEach((load) => load.cancel());
    this.failed.clear();
    clearTimeout(this.drawing);
    this.set({ ...noLine, ...line });
  }

  /** Shows the one that `pick` finds among all lines. One on view stays while they can't be had. */
  protected async showFromList(
    pick: (lines: LoadedLine[]) => LoadedLine | undefined,
  ): Promise<void> {
    const isCurrent = this.begin('lines');
    const lines = await rowsOf(queryAllLine());
    if (!isCurrent()) return;
    // A list that can't be had counts as a failure only while no line is on view. A list in which
    // `pick` finds nothing is no failure and leaves the view as it is.
    this.settle('lines', !!lines || !!this.current().selLine, () => this.showFromList(pick));
    const selLine = lines && pick(lines);
    if (selLine) await this.load(selLine);
  }

  protected async load(selLine: LoadedLine): Promise<void> {
    // Must come first: it cancels the checks given out so far, and `loadPath` reads its line from
    // the state set here.
    this.select({ selLine });
    await Promise.all([this.loadPlan(selLine.lineUuid), this.loadPath()]);
  }

  protected async loadBasic(): Promise<void> {
    const { selLine } = this.current();
    if (!selLine) return;
    const call = queryLineBasic({ lineUuid: selLine.lineUuid });
    const lineBasic = (await this.ask('basic', call, () => this.loadBasic()))?.data;
    if (!lineBasic) return;
    this.set({ lineBasic });
    await this.loadNearestStop();
  }

  protected async loadPlan(lineUuid: string): Promise<void> {
    const again = () => this.loadPlan(lineUuid);
    const planData = (await this.ask('plan', queryPlan({ lineUuid }), again))?.data;
    if (!planData) return;
    // The empty text replaces the earlier time, undefined keeps it. With departures at 08:00 and
    // 09:00, at 09:30 the result is empty; on a day without a plan the time already shown stays.
    const nearestTime = nextDeparture(planData, Date.now()) ?? this.current().nearestTime;
    this.set({ planData, nearestTime });
  }

  /** The vehicles begin with its answer, even one without a stop. */
  protected async loadNearestStop(): Promise<void> {
    const { lineBasic } = this.current();
    if (!lineBasic) return;
    // Begun before the position is awaited, so a change of line during that wait is noticed as
    // well. A failure here is not recorded for `retry`.
    const isCurrent = this.begin('nearest');
    const call = askNearestStops(await lastPosition(), lineBasic.lineUuid);
    const stops = (await answerOrTell(call, isCurrent))?.data;
    if (!stops) return;
    const [nearestSite] = stops;
    this.set({ nearestSite });
    if (nearestSite) this.onNearestSite(nearestSite);
    this.poll.start();
    await this.loadVehicles();
  }

  protected drawAfter(ms: number): void {
    // Restarting the timer turns several requests in quick succession into one drawing.
    clearTimeout(this.drawing);
    this.drawing = setTimeout(() => this.drawNow(), ms);
  }

  protected drawNow(): void {
    clearTimeout(this.drawing);
    const { linePoints, statList, operate } = this.current();
    this.post(drawLine(linePoints, operate === 0 ? tints.grey : LINE_BLUE));
    this.post(drawStops(statList));
  }

  private async loadVehicles(): Promise<void> {
    // Line and halves are read together before the first wait, so the answers are drawn on the
    // paths they were asked for.
    const { selLine, upPoint, downPoint } = this.current();
    if (!selLine) return;
    const isCurrent = this.begin('vehicles');
    const downUuid = downHalfOf(selLine.lineUuid);
    const upAnswer = await this.askHalf(selLine.lineUuid, upPoint);
    const downAnswer = upAnswer && isCurrent() && (await this.askHalf(downUuid, downPoint));
    if (!isCurrent()) return;
    // Also true when the up half failed, since the down half is then not asked. The next round
    // hands this on to `askVehicles`.
    this.hasPollFailed = !downAnswer;
    if (!upAnswer || !downAnswer) return;

    const up = vehiclesIn(upAnswer);
    if (!up) return;
    // In direction 1 both calls name the down half: each bus would also stand on the opposite road.
    const drawn = selLine.lineUuid === downUuid ? [] : up;
    // With any code but success the half counts as empty in the state, but no command goes to the
    // map.
    if (upAnswer.code === SUCCESS) this.drawVehicles('bus_maker', drawn, upPoint);
    const down = vehiclesIn(downAnswer);
    if (!down) return;
    if (downAnswer.code === SUCCESS) this.drawVehicles('bus_maker_down', down, downPoint);
    // Both halves are stored together, so each return above leaves the previous pair in the state.
    // `up` keeps its vehicles even where `drawn` is empty.
    this.set({ up, down });
  }

  /** A half without stops is not asked for. Nothing where the call failed. */
  private async askHalf(lineUuid: string, half?: LineGeometry): Promise<VehicleAnswer | undefined> {
    const statSeq = stopCount(half);
    // An answer rather than undefined, so that a half without stops does not make the whole round
    // count as failed.
    if (!statSeq) return { code: '' };
    return (await askVehicles({ lineUuid, statSeq }, this.hasPollFailed)).answer;
  }

  private drawVehicles(
    action: 'bus_maker' | 'bus_maker_down',
    data: DriverlessVehicle[],
    half?: LineGeometry,
  ): void {
    const name = this.current().lineBasic?.stName ?? undefined;
    this.post({ action, data, lineArr: pathOf(half?.linePoints), name });
  }
}
