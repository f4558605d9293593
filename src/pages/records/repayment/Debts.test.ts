/*
 * Tests how Debts takes repayments and holds a ride back until a list that is new enough has come.
 * Each test opens a pretended list of records, taps rides through pay and moves the clock with
 * after. Messages and reloads gather in seen in the order in which they come, while shown tells
 * which boxes are open. Gateways and payment SDKs give prepared answers. Payments that are still
 * open live in the store, so they outlast a visit and have to be cleared between tests.
 */
import type { RideRecord } from '@/api/rideRecords';
import { HEARD_MS } from '@/app/payments/openPayments';
import { after, screenForTest } from '@/app/screenForTest';
import { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import { CGDTHelper } from '@/platform/CGDTHelper';
import { QiyuanTools } from '@/platform/QiyuanTools';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';

import { homeBus } from '../list/gatewaySources';

import { Debts } from './Debts';
import {
  districtRepayment,
  lanheRepayment,
  metroRepayment,
  qiyuanRepayment,
  type Repayment,
} from './repayments';

const HOME = '/ewm-card/user-account/v1/arrearageFillBuckleBak';
const LANHE = '/ewm-card/lanhe-call/v1/zfbDeductionFee';

const OFFLINE = '网络开小差了，请稍后再试';

/**
 * Only the fields that matter here are filled in, hence the cast.
 */
const onCard = (cardNo: string) => homeBus.repayment({ isPay: 0, cardNo } as RideRecord)!;

/** The records, which have just been asked for. A reload of theirs brings what was unpaid before. */
async function open() {
  const world = await screenForTest();
  await store.save('userId', 1001);
  // A payment left over from an earlier test would hold its ride back in this one.
  await store.delete('openPayments');
  return { ...world, ...visit(world.screen, world.seen) };
}

function visit(screen: ScreenLife, seen: string[]) {
  let askedAt = Date.now();
  let isOffline = false;
  const debts = new Debts(screen);
  const list = {
    isLoading: false,
    async reload() {
      seen.push('reload');
      // Offline, a reload is noted in seen but brings no newer list, so the time of the old one
      // stays.
      if (!isOffline) askedAt = Date.now();
    },
  };
  debts.showIn(list);
  const ask = jest.spyOn(screen, 'ask');

  /** Taps a ride, and "支付" if the question comes. Says whether it did. */
  async function pay(repayment: Repayment): Promise<boolean> {
    let isAsked = false;
    // Presses the second button, the one that pays, before the question's handle is even given
    // back. A ride that is held back never gets here, which leaves isAsked false.
    ask.mockImplementation(({ buttons }) => {
      isAsked = true;
      void buttons[1]?.onPress?.();
      return { isOpen: () => false, setAside() {}, close() {} };
    });
    // The offer is not awaited, as it may last longer than this tap; after() lets what is ready
    // run.
    void debts.offer(repayment, askedAt);
    await after();
    return isAsked;
  }
  return { pay, list, setOffline: (offline: boolean) => void (isOffline = offline) };
}

test('no ride of a card can be paid again before a list that must know of it has come', async () => {
  const { gateway, pay, seen, shown, sent, setOffline } = await open();
  gateway.always(HOME, { code: '9000' });
  await pay(onCard('W1'));
  expect(sent(HOME)).toEqual([{ cardNo: 'W1' }]);
  expect(shown()).toEqual([]);
  setOffline(true);
  // Stops 1 ms short of the reload, which is due 5000 ms after the payment.
  await after(4999);
  expect(await pay(onCard('W1'))).toBe(false);
  // The hold goes by card: A1 is asked about while W1 still waits.
  expect(await pay(onCard('A1'))).toBe(true);
  await after(1);
  expect(seen).toEqual(['正在补缴', '正在补缴', 'reload']);
  setOffline(false);
  // The reload at 5000 ms was offline, so the list is still the one from before the payment. This
  // tap is refused but brings a newer list.
  expect(await pay(onCard('W1'))).toBe(false);
  expect(seen.slice(3)).toEqual(['正在补缴', 'reload']);
  await after(5000);
  expect(await pay(onCard('W1'))).toBe(false);
  expect(await pay(onCard('W1'))).toBe(true);
});

test('a tap loads no second list beside one that is on its way', async () => {
  const { gateway, pay, list, seen } = await open();
  gateway.next(HOME, { code: '9000' });
  await pay(onCard('W1'));
  await after(5000);
  // Tells Debts that a list is on its way; the refused tap then gives its message and no second
  // reload.
  list.isLoading = true;
  await pay(onCard('W1'));
  expect(seen).toEqual(['正在补缴', 'reload', '正在补缴']);
});

// The first two answers carry a code that settles the payment as failed, so the ride is free
// without a reload. The last two carry none to decide by, and the ride is held until the list has
// been asked for again.
test.each([
  [{ code: '5000', message: '余额不足' }, ['余额不足', '余额不足'], true],
  [{ code: '6006' }, [], true],
  [{ text: '<html></html>' }, ['reload'], false],
  [{ status: 502 }, [OFFLINE, OFFLINE, 'reload'], false],
])('after %j the rider reads %j, and the ride is free: %s', async (answer, told, isFree) => {
  const { gateway, pay, seen, shown } = await open();
  gateway.next(LANHE, answer);
  await pay(lanheRepayment);
  expect(shown()).toEqual([]);
  await after(5000);
  expect(seen).toEqual(told);
  expect(await pay(lanheRepayment)).toBe(isFree);
  await after(5000);
  // What this tap gives is left open, as a held ride may be refused once more; the tap after it
  // must be asked.
  await pay(lanheRepayment);
  expect(await pay(lanheRepayment)).toBe(true);
});

test('the box of 澜禾 stays through the wait, and both end with the screen', async () => {
  const { gateway, pay, seen, shown, screen } = await open();
  gateway.next(LANHE, { code: '9000' });
  await pay(lanheRepayment);
  await after(4000);
  expect(shown()).toEqual(['补缴中']);
  // At 4000 ms the wait of 5000 ms is still running. Closing must take away the open box as well
  // as the reload to come, so 15 seconds later there is nothing to find.
  screen.close();
  await after(15_000);
  expect([...shown(), ...seen]).toEqual([]);
});

test('a ride that was being paid when the app ended waits on the next visit, too', async () => {
  const first = await open();
  // The answer takes longer than the first visit, so the payment is still open when the screen
  // closes.
  first.gateway.next(HOME, { delay: 60_000 });
  await first.pay(onCard('W1'));
  first.screen.close();

  // This Debts is new and has seen no payment itself; it can know of W1 only through the store.
  const { pay } = visit(new ScreenLife(), first.seen);
  expect(await pay(onCard('W1'))).toBe(false);
  await after(20_000);
  expect(first.seen).toEqual(['正在补缴', OFFLINE, OFFLINE]);
  expect(await pay(onCard('W1'))).toBe(false);
  expect(await pay(onCard('W1'))).toBe(true);
});

test('two district payments share one reload, and a ride that is listed late is not paid again', async () => {
  const { pay, seen } = await open();
  jest.spyOn(XiwanBusHandle, 'tripPay').mockImplementation((_, done) => done({ status: 0 }));
  await pay(districtRepayment('D1'));
  await after(3000);
  await pay(districtRepayment('D2'));
  // D1 was paid at 0 ms and D2 at 3000 ms. Nothing is reloaded at 5000 ms or by 7999 ms, and one
  // reload comes at 8000 ms: the second payment moves the reload instead of adding one.
  await after(4999);
  expect(await pay(districtRepayment('D2'))).toBe(false);
  expect(seen).toEqual(['支付成功', '支付成功', '正在补缴']);
  await after(1);
  expect(seen.slice(3)).toEqual(['reload']);
  // The list asked for at 8000 ms does not free D1 yet. Once HEARD_MS has passed, one more tap is
  // refused and the next is asked.
  expect(await pay(districtRepayment('D1'))).toBe(false);
  await after(HEARD_MS);
  expect(await pay(districtRepayment('D1'))).toBe(false);
  expect(await pay(districtRepayment('D1'))).toBe(true);
});

test('a metro trip that was paid is looked up at once, and again once it is booked', async () => {
  const { pay, seen } = await open();
  jest.spyOn(CGDTHelper, 'tripPay').mockImplementation((_, done) => done({ code: '9000' }));
  await pay(metroRepayment('M1'));
  expect(seen).toEqual(['支付中', 'reload']);
  expect(await pay(metroRepayment('M1'))).toBe(false);
  // The refused tap and these 5000 ms bring one reload between them, not two.
  await after(5000);
  expect(seen.slice(2)).toEqual(['正在补缴', 'reload']);
});

test.each([
  ['metro', CGDTHelper, metroRepayment],
  ['district card', XiwanBusHandle, districtRepayment],
])('a refusal that the %s has told itself frees the ride at once', async (_, sdk, repayment) => {
  const { pay, seen } = await open();
  // The cast lets one mock serve both SDKs of the table. It calls only the failure callback, and
  // without a reason.
  jest
    .spyOn(sdk as typeof CGDTHelper, 'tripPay')
    .mockImplementation((_id, _done, failed) => failed?.());
  await pay(repayment('R1'));
  expect(await pay(repayment('R1'))).toBe(true);
  // Debts adds no message to the one that the SDK has given, and reloads nothing, as nothing was
  // paid.
  expect(seen).toEqual([]);
});

test('the records of 岐原 open anew only once they are in front', async () => {
  const { pay, seen, shown, screen } = await open();
  // The mock reports nothing back, so time alone ends the wait.
  const deduct = jest.spyOn(QiyuanTools, 'wxPayResultNotice').mockImplementation(() => {});
  await pay(qiyuanRepayment);
  expect(deduct).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['补扣中。。。']);
  // Behind another screen the box still closes after 5000 ms, but the records are not opened until
  // the screen is in front again.
  screen.setInFront(false);
  await after(5000);
  expect([...shown(), ...seen]).toEqual([]);
  screen.setInFront(true);
  await after();
  expect(seen).toEqual(['now RideRecordPage']);
});
