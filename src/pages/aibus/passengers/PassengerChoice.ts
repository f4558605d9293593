import { rowsOf } from '@/api/answers';
import { queryUserList } from '@/api/driverless';
import type { Passenger } from '@/api/driverlessRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { MOST_PASSENGERS, NO_PASSENGER, recordsOf, storedPassengers } from './chosenPassengers';

/** The rider's saved passengers, and the ticks that are not confirmed yet. */
export class PassengerChoice extends Observed<{ userList?: Passenger[]; ticked: Numeric[] }> {
  private stored: Passenger[] = [];
  private readonly loads = new Latest();

  constructor(ticked: Numeric[] = []) {
    super({ ticked });
  }

  /** Gives the saved ones, if they can be had. The ticks give way to the stored choice. */
  load = async (): Promise<Passenger[] | undefined> => {
    const isCurrent = this.loads.begin();
    const stored = await storedPassengers();
    if (!isCurrent()) return undefined;
    if (stored) {
      this.stored = stored;
      this.set({ ticked: stored.map(({ id }) => id) });
    }
    const userList = await rowsOf(queryUserList());
    if (userList && isCurrent()) this.set({ userList });
    return userList;
  };

  close(): void {
    this.loads.close();
  }

  toggle({ id }: Passenger): void {
    const ticked = this.records().map((record) => record.id);
    const others = ticked.filter((one) => !sameCode(one, id));
    if (others.length < ticked.length) this.set({ ticked: others });
    else if (ticked.length < MOST_PASSENGERS) this.set({ ticked: [...ticked, id] });
    else toastUtil.message('最多可添加3位乘车人！');
  }

  /** Stores the choice for the booking screen; false where there is none. */
  async confirm(): Promise<boolean> {
    const records = this.records();
    if (records.length === 0) toastUtil.message(NO_PASSENGER);
    else await store.save('checkedUser', records);
    return records.length > 0;
  }

  private records(): Passenger[] {
    const { ticked, userList = this.stored } = this.current();
    return recordsOf(ticked, userList);
  }
}
