import type { LineStation } from '@/api/lineData';
import type { BusInfo } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { IntervalId } from '@/platform/backgroundInterval';

import { store } from '../store';
import type { ReminderEntry, StoredReminder } from '../storeKeys';

export interface ReminderCalls {
  startTimer(tick: () => void): IntervalId;
  stopTimer(timer: IntervalId): void;
  /** The nearest vehicle that has not yet reached the station. */
  nearestBus(station: LineStation): Promise<BusInfo | undefined>;
  /** Comes back once the rider has been told. */
  notifyArrival(busGps: string, stops: Numeric): Promise<void>;
  onEnd(): Promise<void>;
}

const isDue = ({ station, num }: ReminderEntry, bus: BusInfo): boolean =>
  Number(station.statSeq) - Number(bus.lineWstationN) <= Number(num);

/**
 * Watches a station, then perhaps a second one. What it watches lies in the store: screens show it,
 * and cancel a reminder by emptying it.
 */
export class ArrivalReminder {
  /** The reminder that the check under way is about. */
  private asked?: string;

  constructor(private readonly calls: ReminderCalls) {}

  /** Takes the place of a running reminder. */
  async start(reminder: StoredReminder): Promise<void> {
    await this.stopTimer();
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
    try {
      const bus = await this.calls.nearestBus({ ...line, statSeq: entry.station.statSeq });
      const stillAsked = JSON.stringify(await store.get('setWarning')) === question;
      if (bus && isDue(entry, bus) && stillAsked) await this.remind(reminder, entry, bus);
    } finally {
      if (this.asked === question) this.asked = undefined;
    }
  }

  private async remind(reminder: StoredReminder, entry: ReminderEntry, bus: BusInfo) {
    await this.calls.notifyArrival(bus.busGps, entry.num);
    const warningList = reminder.warningList.slice(1);
    if (warningList.length > 0) await store.save('setWarning', { ...reminder, warningList });
    else await this.end();
  }
}
