import { dataOf, successOf } from '@/api/answers';
import { getGeneralTicket, takeBus, takeGeneralBus, userSgin } from '@/api/driverless';
import type { BoardingEntry, UserPlan } from '@/api/driverlessRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { store } from '@/app/store';
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';
import { toastUtil } from '@/components/overlay/toast';
import { decryptAES, encryptAES } from '@/utils/ciphers';
import { Latest } from '@/utils/latest';
import { fitsSymbol, hexBytes } from '@/utils/qr';

import { passengerStatus, type Status } from '../reservations/reservation';
import { isBoardingTime } from '../reservations/times';

const PERIOD_MS = 60_000;

export interface BoardingParams {
  /** A reserved ride, or one on a general ticket. */
  type?: 'starting' | 'midway';
  planId?: Numeric;
  resId?: Numeric;
  orderData?: UserPlan;
}

export type CodeArea = 'loading' | 'veiled' | 'boarded' | 'unusable' | { hex: string };

export interface BoardingView {
  entries: BoardingEntry[];
  chosen?: BoardingEntry;
  area: CodeArea;
}

/** Digits that are no hex would be drawn as zeros, which no reader accepts. */
const areaOf = (hex: unknown): CodeArea =>
  typeof hex === 'string' && /^([\da-f]{2})+$/i.test(hex) && fitsSymbol(hexBytes(hex))
    ? { hex }
    : 'unusable';

/** A new ticket each time, and none for a rider whose name or number can't be read. */
async function generalCode() {
  const [rider, takeUserId] = await Promise.all([store.get('userInfo'), store.get('userId')]);
  const [name, number] = [decryptAES(rider?.trueName ?? ''), decryptAES(rider?.idCardAll ?? '')];
  if (!name || !number || !takeUserId) throw new Error('No verified rider');
  const person = { userName: encryptAES(name), idCardAll: encryptAES(number) };
  const orderId = await dataOf(getGeneralTicket(person));
  if (!orderId) throw new Error('No ticket');
  return takeGeneralBus({ takeUserId, orderId });
}

/** Who of a reservation boards next, and that passenger's code. */
export function boardingCode(
  { type, planId, resId }: BoardingParams,
  screen: Pick<CodeScreen, 'withProgress'>,
  draw: (change: Partial<BoardingView>) => void,
) {
  let entries: BoardingEntry[] = [];
  let chosen: BoardingEntry | undefined;
  let area: CodeArea = 'loading';
  const signIns = new Latest();

  function show(next: CodeArea = 'loading'): void {
    area = next;
    draw({ area });
  }

  /** A code on view stays. Where there is none, nobody waits for it any longer. */
  function fail(): void {
    if (area === 'loading') show('unusable');
  }

  const seatCode = ({ takeUserId, orderId }: BoardingEntry) =>
    screen.withProgress('', takeBus({ takeUserId, orderId }));
  const feed = codeFeed<CodeArea>({
    load: async () => [areaOf(await dataOf(chosen ? seatCode(chosen) : generalCode()))],
    show,
    failed: fail,
  });

  /** No code that is still under way may take its place. */
  function cover(reason: CodeArea): void {
    feed.forget();
    show(reason);
  }

  function choose(entry?: BoardingEntry): void {
    // One passenger's code must never stand under another's name.
    if (String(entry?.takeUserId) !== String(chosen?.takeUserId)) feed.forget();
    chosen = entry;
    draw({ chosen });
    if (!isBoardingTime(entries[0]?.beginTime, Date.now())) cover('veiled');
    else if (!chosen) cover('loading');
    else if (passengerStatus(chosen) === 'ridden') cover('boarded');
    else feed.load();
  }

  async function signIn(): Promise<void> {
    if (!planId || !resId) return fail();
    const isCurrent = signIns.begin();
    const answer = await successOf(userSgin({ planId, resId }));
    if (!isCurrent()) return;
    if (!answer) return fail();
    entries = answer.data ?? [];
    draw({ entries });
    const same = entries.find(({ takeUserId }) => sameCode(takeUserId, chosen?.takeUserId));
    const first = (status: Status) => entries.find((entry) => passengerStatus(entry) === status);
    choose(
      same && passengerStatus(same) !== 'cancelled' ? same : (first('waiting') ?? first('ridden')),
    );
  }

  function load(): void {
    if (area === 'unusable') show('loading');
    if (type === 'starting') void signIn();
    else if (type === 'midway') feed.load();
    else fail();
  }

  function refresh(): void {
    load();
    feed.every(PERIOD_MS, load);
  }

  return {
    open: refresh,
    refresh,
    tap(entry: BoardingEntry): void {
      if (passengerStatus(entry) === 'cancelled') toastUtil.message('该用户已取消预约');
      else choose(entry);
    },
    close(): void {
      signIns.close();
      feed.close();
    },
  };
}
