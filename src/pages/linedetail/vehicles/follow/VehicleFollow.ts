import type { RefObject } from 'react';

import { answerOf, dataOr } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { getBusNoList, getLinePointInfoByLineIdNew } from '@/api/lineData';
import type {
  BusInfo,
  LinePoint,
  LineVehicles,
  RoadSections,
  VehicleKindList,
} from '@/api/lineRecords';
import { toastUtil } from '@/components/overlay/toast';
import type { MapHandle } from '@/maps/AmapWebView';
import type { MapVehicleItem } from '@/maps/MapMessage';
import {
  EMPTY_LINE_CROWDING,
  fetchLineCrowding,
  type LineCrowding,
} from '@/transit/crowding/crowding';
import { AnswerAge } from '@/transit/live/AnswerAge';
import { askVehicles } from '@/transit/live/askVehicles';
import { toPath } from '@/transit/records/path';
import { withLooks } from '@/transit/records/vehicles';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { pause } from '@/utils/pause';
import { Poll } from '@/utils/poll';

import type { BusMapAnswer, BusMapCommand } from '../../maps/BusMap';
import type { LinedetailRoutes } from '../../routes';
import {
  crowdingCommand,
  stationsCommand,
  vehiclesCommand,
  vehicleCentre,
  pathCommand,
} from '../../session/mapCommands';
import { askedOf } from '../askedOf';

import { followVehicle } from './followVehicle';
import { nearestPoint } from './nearestPoint';

export interface FollowState {
  /** The followed vehicle; missing while the line has none. */
  busInfo?: BusInfo;
  /** All vehicles of the line, those that have passed the rider's station first. */
  busInfoList: MapVehicleItem[];
  crowding: LineCrowding;
  /** The rider waits for what they have asked for. */
  isLoading: boolean;
  /** Why nobody can tell where the vehicles are now. */
  failure: string;
}

const nothingKnown = {
  busInfoList: [],
  crowding: EMPTY_LINE_CROWDING,
  isLoading: true,
  failure: '',
};

const REFRESH_MS = 20_000;
const FIRST_ZOOM = 14;
/** The map takes in one thing before it gets the next. */
const CENTRING_PAUSE_MS = 900;
const DRAWING_PAUSE_MS = 1000;

type IsCurrent = () => boolean;

/** Follows one vehicle of a line on the line's map. */
export class VehicleFollow {
  readonly line: Observed<FollowState>;
  private roadsArr: RoadSections = [];
  private linePoint: LinePoint[] = [];
  private busTypeArr: VehicleKindList = {};
  private mapZoom = FIRST_ZOOM;
  /** The next load also asks for the line's path. */
  private isOnceLoad = true;
  /** The last call for the vehicles got no answer. */
  private hasFailed = false;
  private readonly age = new AnswerAge();
  /** The rider's vehicle, also while the line has none: one answer may miss them all. */
  private followed: BusInfo;
  /** What lies on the map. */
  private drawing: BusMapCommand[] = [];
  private readonly cycles = new Latest();
  private isBusy = false;
  /** On a slow network a cycle outlasts the period: the next one would end it before it draws. */
  private readonly poll = new Poll(() => {
    if (!this.isBusy) void this.init();
  }, REFRESH_MS);

  constructor(
    private readonly opened: LinedetailRoutes['BusMapPage'],
    private readonly map: RefObject<MapHandle<BusMapCommand> | null>,
  ) {
    this.followed = opened.busInfo;
    this.line = new Observed<FollowState>({ ...nothingKnown, busInfo: opened.busInfo });
  }

  /** Asks at once, and then again and again. */
  open = (): void => {
    if (this.age.isTooOld()) {
      this.takeAway('');
      this.line.set({ isLoading: true });
    }
    this.poll.start();
    void this.init();
  };

  close(): void {
    this.poll.stop();
    this.cycles.close();
  }

  follow = (busInfo: BusInfo): void => {
    this.followed = busInfo;
    this.line.set({ busInfo });
    this.load();
  };

  refresh = (): void => {
    this.isOnceLoad = true;
    this.load();
  };

  hear = (answer: BusMapAnswer): void => {
    if (answer.action === 'clickMarker' && 'busGps' in answer.data) this.follow(answer.data);
    if (answer.action !== 'mapZoomend') return;
    this.mapZoom = answer.data;
    this.isOnceLoad = false;
    this.tell(stationsCommand(this.opened, this.mapZoom));
  };

  /** What was drawn before the map's page had loaded is lost. */
  drawAgain = (): void => {
    if (this.drawing.length === 0) return;
    this.tell(...this.drawing);
    this.centre();
  };

  private centre(): void {
    this.tell(vehicleCentre(this.line.current().busInfo));
  }

  private tell(...commands: BusMapCommand[]): void {
    commands.forEach((command) => this.map.current?.postMessage(command));
  }

  /** For a rider who waits for it. */
  private load(): void {
    this.hasFailed = false;
    this.line.set({ isLoading: true });
    void this.init();
  }

  /** Brings all up to date. Of several such cycles only the newest draws. */
  private async init(): Promise<void> {
    const isCurrent = this.cycles.begin();
    this.isBusy = true;
    if (!this.hasFailed) void this.loadKinds();
    if (await this.loadVehicles(isCurrent)) await this.setMap(isCurrent);
    if (!isCurrent()) return;
    this.isBusy = false;
    this.line.set({ isLoading: false });
  }

  private async loadKinds(): Promise<void> {
    this.busTypeArr = await dataOr(getBusNoList(), this.busTypeArr);
  }

  /** Whether there is something to draw. */
  private async loadVehicles(isCurrent: IsCurrent): Promise<boolean> {
    // Without a path the map shows no vehicles either.
    const needsPath = this.isOnceLoad || this.linePoint.length === 0;
    const { answer, failure } = await askVehicles(askedOf(this.opened), this.hasFailed);
    if (!isCurrent()) return false;
    this.hasFailed = !answer;
    if (!answer) {
      if (this.age.isTooOld()) this.takeAway(failure);
      return false;
    }
    this.age.renew();
    this.line.set({ failure });
    if (answer.code !== SUCCESS) {
      this.line.set({ busInfoList: [] });
      return this.loadPath(isCurrent);
    }
    this.take(answer.data ?? {});
    const { lineUuid } = this.opened.lineDetail;
    void fetchLineCrowding(lineUuid).then((crowding) => isCurrent() && this.line.set({ crowding }));
    return !needsPath || this.loadPath(isCurrent);
  }

  private take(answer: LineVehicles): void {
    const { vehicles, busInfo, isLost } = followVehicle(answer, this.followed);
    this.followed = busInfo ?? this.followed;
    if (isLost && this.line.current().busInfo) {
      toastUtil.message(`车辆已到达终点站${busInfo ? ',已为您切换到最近车辆' : ''}`);
    }
    const busInfoList = withLooks(vehicles, this.busTypeArr).map((vehicle, index) => ({
      ...vehicle,
      isNowBus: vehicles[index] === busInfo,
    }));
    this.roadsArr = answer.roads ?? [];
    this.line.set({ busInfo, busInfoList });
  }

  /** A vehicle stands on the map only where it was seen a moment ago. */
  private takeAway(failure: string): void {
    const { lineDetail } = this.opened;
    const none = vehiclesCommand({ lineDetail, linePoint: this.linePoint }, []);
    if (this.drawing.length > 0) this.tell(none);
    this.drawing = this.drawing.map((drawn) => (drawn.action === none.action ? none : drawn));
    this.line.set({ busInfoList: [], failure });
  }

  private async loadPath(isCurrent: IsCurrent): Promise<boolean> {
    const { lineUuid } = this.opened.lineDetail;
    const answer = await answerOf(
      getLinePointInfoByLineIdNew({ lineUuid, show: '0', compress: '0' }),
    );
    if (answer?.code !== SUCCESS || !isCurrent()) return false;
    this.linePoint = answer.data?.linePoint ?? [];
    return true;
  }

  private async moveCenter(isCurrent: IsCurrent): Promise<void> {
    await pause(CENTRING_PAUSE_MS);
    if (isCurrent()) this.centre();
  }

  private async setMap(isCurrent: IsCurrent): Promise<void> {
    void this.moveCenter(isCurrent);
    const { linePoint, roadsArr } = this;
    const { lineDetail } = this.opened;
    const path = toPath(linePoint);
    const nearest = await nearestPoint(this.line.current().busInfo, path);
    await pause(DRAWING_PAUSE_MS);
    if (!isCurrent()) return;
    this.drawing = [
      pathCommand(path, nearest, this.isOnceLoad),
      vehiclesCommand({ lineDetail, linePoint }, this.line.current().busInfoList),
      stationsCommand(this.opened, this.mapZoom),
      crowdingCommand({ linePoint, roadsArr }),
    ];
    this.tell(...this.drawing);
  }
}
