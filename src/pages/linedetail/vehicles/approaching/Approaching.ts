import dayjs from 'dayjs';

import { dataOr } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { getBusTimePlan } from '@/api/lineData';
import type { BusInfo } from '@/api/lineRecords';
import {
  EMPTY_LINE_CROWDING,
  fetchLineCrowding,
  type LineCrowding,
} from '@/transit/crowding/crowding';
import { AnswerAge } from '@/transit/live/AnswerAge';
import { askVehicles } from '@/transit/live/askVehicles';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { Poll } from '@/utils/poll';

import type { StationOnLine } from '../../routes';
import { askedOf } from '../askedOf';

import { nextDeparture } from './nextDeparture';

interface ApproachState {
  /** Stands in place of the vehicles while nobody can tell where they are. */
  waiting: string;
  /** On their way to the station, in the server's order. */
  busInfoList: BusInfo[];
  crowding: LineCrowding;
  /** When the next vehicle leaves by the timetable; missing until that has told of one. */
  nextbus?: string;
}

const nothingKnown: ApproachState = {
  waiting: '加载中...',
  busInfoList: [],
  crowding: EMPTY_LINE_CROWDING,
};

const REFRESH_MS = 20_000;

/** Keeps up to date what comes to one station of a line. */
export class Approaching {
  readonly state = new Observed(nothingKnown);
  /** Departures are read on the day on which the screen was opened. */
  private readonly nowDay = dayjs().format('YYYY-MM-DD ');
  private readonly loads = new Latest();
  /** The last call for the vehicles got no answer. */
  private hasFailed = false;
  private readonly age = new AnswerAge();
  private readonly poll = new Poll(() => void this.loadVehicles(), REFRESH_MS);

  constructor(private readonly place: StationOnLine) {}

  /** Asks at once, and then again and again. */
  open = (): void => {
    if (this.age.isTooOld()) this.takeAway(nothingKnown.waiting);
    this.poll.start();
    void this.loadVehicles();
  };

  close(): void {
    this.poll.stop();
    this.loads.close();
  }

  private async loadVehicles(): Promise<void> {
    const isCurrent = this.loads.begin();
    const { answer, failure } = await askVehicles(askedOf(this.place), this.hasFailed);
    if (!isCurrent()) return;
    this.hasFailed = !answer;
    if (!answer) {
      if (this.age.isTooOld()) this.takeAway(failure);
      return;
    }
    this.age.renew();
    if (answer.code !== SUCCESS) return this.state.set({ waiting: '', busInfoList: [] });

    // How full they are may take a while, and the vehicles drive on.
    this.state.set({ waiting: '', busInfoList: answer.data?.busListBefore ?? [] });
    const { lineUuid } = this.place.lineDetail;
    const [crowding, plans] = await Promise.all([
      fetchLineCrowding(lineUuid),
      dataOr(getBusTimePlan({ lineUuid }), []),
    ]);
    if (!isCurrent()) return;
    const nextbus = nextDeparture(plans, this.nowDay) ?? this.state.current().nextbus;
    this.state.set({ crowding, nextbus });
  }

  private takeAway(waiting: string): void {
    this.state.set({ waiting, busInfoList: [] });
  }
}
