import type { LineStation } from '@/api/lineData';
import type { BusInfo } from '@/api/lineRecords';
import type { IntervalId } from '@/platform/backgroundInterval';

import { store } from '../store';
import type { ReminderEntry, StoredReminder } from '../storeKeys';

export interface ReminderCalls {
  startTimer(tick: () => void): IntervalId;
  stopTimer(timer: IntervalId): void;
  /** The vehicles that head to the station, the nearest first. */
  busesTo(station: LineStation): Promise<BusInfo[]>;
  /** Comes back once the rider has been told. */
  notifyArrival(busGps: string, stops: number): Promise<void>;
  onEnd(): Promise<void>;
  now(): number;
}

const stopsTo = ({ station }: ReminderEntry, { lineWstationN }: BusInfo): number =>
  Number(station.statSeq) - Number(lineWstationN);

interface Arrival {
  busGps: string;
  stops: number;
  /** Else it is reckoned to be there. */
  isSeen: boolean;
}

/** What a quick bus takes for a stop: rather too early a reminder than one that is slept through. */
const STOP_MS = 60_000;

/**
 * Watches a station, then perhaps a second one. What it watches lies in the store: screens show it,
 * and cancel a reminder by emptying it.
 */
export class ArrivalReminder {
  /** The reminder that the check under way is about. */
  private asked?: string;
  /**
   * The buses that the rider may have boarded, the one announced first, each with the time by which it
   * has come near, even if it is lost from sight. None until the boarding has been announced.
   */
  private boardable?: Map<string, number>;

  constructor(private readonly calls: ReminderCalls) {}

  /** Takes the place of a running reminder. */
  async start(reminder: StoredReminder): Promise<void> {
    await this.stopTimer();
    this.boardable = undefined;
    const timer = this.calls.startTimer(() => void this.tick(timer));
    await store.save('setWarning', reminder);
    await store.save('warningIntervaKey', timer);
    await this.checkArrival();
  }

  async end(): Promise<void> {
    await this.stopTimer();
    await store.save('warningIntervaKey', '');
    await store.save('setWarning', '');
    await this.calls.onEnd();
  }

  private async stopTimer(): Promise<void> {
    const timer = await store.get('warningIntervaKey');
    if (timer) this.calls.stopTimer(timer);
  }

  private async tick(timer: IntervalId): Promise<void> {
    if ((await store.get('warningIntervaKey')) !== timer) this.calls.stopTimer(timer);
    else if (await store.get('setWarning')) await this.checkArrival();
    else await this.end();
  }

  /** An answer may take longer than a tick, and come after the reminder was changed or cancelled. */
  private async checkArrival(): Promise<void> {
    const reminder = await store.get('setWarning');
    if (!reminder) return;
    const { warningList, ...line } = reminder;
    const [entry] = warningList;
    const question = JSON.stringify(reminder);
    if (!entry || question === this.asked) return;
    this.asked = question;
    const stillAsked = async () => JSON.stringify(await store.get('setWarning')) === question;
    try {
      const buses = await this.calls.busesTo({ ...line, statSeq: entry.station.statSeq });
      // The servers may go on to list a bus that has passed.
      const coming = buses.filter((bus) => stopsTo(entry, bus) >= 0);
      const arrival = this.findArrival(entry, coming);
      if (!arrival || !(await stillAsked())) return;
      await this.calls.notifyArrival(arrival.busGps, arrival.stops);
      if (await stillAsked()) await this.goOn(reminder, coming, arrival);
    } finally {
      if (this.asked === question) this.asked = undefined;
    }
  }

  /** The bus that the rider has to hear of now. */
  private findArrival(entry: ReminderEntry, coming: readonly BusInfo[]): Arrival | undefined {
    const { boardable } = this;
    const counted = coming.filter(({ busGps }) => !boardable || boardable.has(busGps));
    const near = counted.find((bus) => stopsTo(entry, bus) <= Number(entry.num));
    if (near) return { busGps: near.busGps, stops: stopsTo(entry, near), isSeen: true };
    if (!boardable) return undefined;
    this.expect(entry, counted);
    const [first] = boardable;
    if (!first || this.calls.now() < first[1]) return undefined;
    return { busGps: first[0], stops: Number(entry.num), isSeen: false };
  }

  private expect(entry: ReminderEntry, buses: readonly BusInfo[]): void {
    for (const bus of buses) {
      const ms = (stopsTo(entry, bus) - Number(entry.num)) * STOP_MS;
      this.boardable?.set(bus.busGps, this.calls.now() + ms);
    }
  }

  /** To the second station, if there is one. */
  private async goOn(
    reminder: StoredReminder,
    coming: readonly BusInfo[],
    { busGps, isSeen }: Arrival,
  ): Promise<void> {
    // The rider may have waited for the one behind a bus that was lost.
    if (!isSeen && this.boardable?.delete(busGps) && this.boardable.size > 0) return;
    const warningList = reminder.warningList.slice(1);
    const [next] = warningList;
    if (!next) return this.end();
    this.boardable = new Map();
    this.expect(next, coming);
    await store.save('setWarning', { ...reminder, warningList });
  }
}
