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
}

const stopsTo = ({ station }: ReminderEntry, { lineWstationN }: BusInfo): number =>
  Number(station.statSeq) - Number(lineWstationN);

/**
 * Watches a station, then perhaps a second one. What it watches lies in the store: screens show it,
 * and cancel a reminder by emptying it.
 */
export class ArrivalReminder {
  /** The reminder that the check under way is about. */
  private asked?: string;
  /** The first station. */
  private boarding?: ReminderEntry;
  /** The buses that were seen at or before it: the rider may sit in any of them. */
  private readonly boardable = new Set<string>();

  constructor(private readonly calls: ReminderCalls) {}

  /** Takes the place of a running reminder. */
  async start(reminder: StoredReminder): Promise<void> {
    await this.stopTimer();
    this.boarding = reminder.warningList[0];
    this.boardable.clear();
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
      if (!(await stillAsked())) return;
      const bus = this.findArrival(entry, buses);
      if (!bus) return;
      await this.calls.notifyArrival(bus.busGps, stopsTo(entry, bus));
      if (await stillAsked()) await this.goOn(reminder);
    } finally {
      if (this.asked === question) this.asked = undefined;
    }
  }

  /** The servers may go on to list a bus that has passed. */
  private findArrival(entry: ReminderEntry, buses: readonly BusInfo[]): BusInfo | undefined {
    const { boarding = entry, boardable } = this;
    buses.filter((bus) => stopsTo(boarding, bus) >= 0).forEach((bus) => boardable.add(bus.busGps));
    return buses.find((bus) => {
      const stops = stopsTo(entry, bus);
      return boardable.has(bus.busGps) && stops >= 0 && stops <= Number(entry.num);
    });
  }

  /** To the second station, if there is one. */
  private async goOn(reminder: StoredReminder): Promise<void> {
    const warningList = reminder.warningList.slice(1);
    if (warningList.length === 0) return this.end();
    await store.save('setWarning', { ...reminder, warningList });
  }
}
