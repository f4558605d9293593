import type { RideRecord } from '@/api/rideRecords';
import { HEARD_MS } from '@/app/payments/openPayments';
import { after, screenForTest } from '@/app/screenForTest';
import { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import { dueBooked } from '@/codes/fares';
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

const onCard = (cardNo: string) => homeBus.repayment({ isPay: 0, cardNo } as RideRecord)!;

/** The records, which have just been asked for. A reload of theirs brings what was unpaid before. */
async function open() {
  const world = await screenForTest();
  await store.save('userId', 1001);
  await store.delete('openPayments');
  return { ...world, ...visit(world.screen, world.seen) };
}

function visit(screen: ScreenLife, seen: string[]) {
  let askedAt = Date.now();
  let isOffline = false;
  const debts = new Debts(screen);
  debts.showIn({
    async reload() {
      seen.push('reload');
      if (!isOffline) askedAt = Date.now();
    },
  });
  const ask = jest.spyOn(screen, 'ask');

  /** Taps a ride, and "支付" if the question comes. Says whether it did. */
  async function pay(repayment: Repayment): Promise<boolean> {
    let isAsked = false;
    ask.mockImplementation(({ buttons }) => {
      isAsked = true;
      void buttons[1]?.onPress?.();
      return { isOpen: () => false, setAside() {}, close() {} };
    });
    void debts.offer(repayment, askedAt);
    await after();
    return isAsked;
  }
  return { pay, setOffline: (offline: boolean) => void (isOffline = offline) };
}

test('no ride of a card can be paid again before a list that must know of it has come', async () => {
  const { gateway, pay, seen, shown, sent, setOffline } = await open();
  gateway.always(HOME, { code: '9000' });
  await pay(onCard('W1'));
  expect(sent(HOME)).toEqual([{ cardNo: 'W1' }]);
  expect(shown()).toEqual([]);
  setOffline(true);
  await after(4999);
  expect(await pay(onCard('W1'))).toBe(false);
  expect(await pay(onCard('A1'))).toBe(true);
  await after(1);
  expect(seen).toEqual(['正在补缴', '正在补缴', 'reload', 'reload']);
  setOffline(false);
  expect(await pay(onCard('W1'))).toBe(false);
  expect(await pay(onCard('W1'))).toBe(false);
  await after(HEARD_MS);
  expect(await pay(onCard('W1'))).toBe(false);
  expect(await pay(onCard('W1'))).toBe(true);
});

test.each([
  [{ code: '5000', message: '余额不足' }, ['余额不足', '余额不足'], 'free'],
  [{ code: '6006' }, [], 'free'],
  [{ text: '<html></html>' }, ['正在补缴', 'reload'], 'waiting'],
  [{ status: 502 }, [OFFLINE, OFFLINE, '正在补缴', 'reload'], 'waiting'],
])('after %j the rider reads %j, and meanwhile the ride is %s', async (answer, told, state) => {
  const { gateway, pay, seen, shown } = await open();
  gateway.next(LANHE, answer);
  await pay(lanheRepayment);
  expect(await dueBooked(lanheRepayment.debt)).toBe(state === 'free' ? 0 : Date.now() + 5000);
  await after(5000);
  expect([seen, shown()]).toEqual([told, []]);
  expect(await pay(lanheRepayment)).toBe(true);
});

test('the box of 澜禾 stays through the wait, and both end with the screen', async () => {
  const { gateway, pay, seen, shown, screen } = await open();
  gateway.next(LANHE, { code: '9000' });
  await pay(lanheRepayment);
  await after(4000);
  expect(shown()).toEqual(['补缴中']);
  screen.close();
  await after(15_000);
  expect([...shown(), ...seen]).toEqual([]);
});

test('a ride that was being paid when the app ended waits on the next visit, too', async () => {
  const first = await open();
  first.gateway.next(HOME, { delay: 60_000 });
  await first.pay(onCard('W1'));
  first.screen.close();

  const { pay } = visit(new ScreenLife(), first.seen);
  expect(await pay(onCard('W1'))).toBe(false);
  await after(15_000);
  expect(first.seen).toEqual(['正在补缴', OFFLINE, OFFLINE, 'reload']);
  expect(await pay(onCard('W1'))).toBe(true);
});

test('two district payments share one reload, and a ride that is listed late is not paid again', async () => {
  const { pay, seen } = await open();
  jest.spyOn(XiwanBusHandle, 'tripPay').mockImplementation((_, done) => done({ status: 0 }));
  await pay(districtRepayment('D1'));
  await after(3000);
  await pay(districtRepayment('D2'));
  await after(4999);
  expect(await pay(districtRepayment('D1'))).toBe(false);
  expect(seen).toEqual(['支付成功', '支付成功', '正在补缴']);
  await after(1);
  expect(seen.slice(3)).toEqual(['reload']);
  expect(await pay(districtRepayment('D1'))).toBe(false);
});

test('a metro trip that was paid is looked up at once, and again once it is booked', async () => {
  const { pay, seen } = await open();
  jest.spyOn(CGDTHelper, 'tripPay').mockImplementation((_, done) => done({ code: '9000' }));
  await pay(metroRepayment('M1'));
  expect(seen).toEqual(['支付中', 'reload']);
  expect(await pay(metroRepayment('M1'))).toBe(false);
  await after(5000);
  expect(seen.slice(2)).toEqual(['正在补缴', 'reload']);
});

test('the records of 岐原 open anew only once they are in front', async () => {
  const { pay, seen, shown, screen } = await open();
  const deduct = jest.spyOn(QiyuanTools, 'wxPayResultNotice').mockImplementation(() => {});
  await pay(qiyuanRepayment);
  expect(deduct).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['补扣中。。。']);
  screen.setInFront(false);
  await after(5000);
  expect([...shown(), ...seen]).toEqual([]);
  screen.setInFront(true);
  await after();
  expect(seen).toEqual(['now RideRecordPage']);
});
