import type { RideRecord } from '@/api/rideRecords';
import { after, screenForTest } from '@/app/screenForTest';
import { ScreenLife } from '@/app/ScreenLife';
import { QiyuanTools } from '@/platform/QiyuanTools';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';

import { homeBus } from '../list/gatewaySources';

import { Debts } from './Debts';
import type { Repayment } from './Repayment';
import { districtRepayment, lanheRepayment, qiyuanRepayment } from './repayments';

const HOME = '/ewm-card/user-account/v1/arrearageFillBuckleBak';
const LANHE = '/ewm-card/lanhe-call/v1/zfbDeductionFee';

const onCard = (cardNo: string) => homeBus.repayment({ isPay: 0, cardNo } as RideRecord)!;

async function open() {
  const world = await screenForTest();
  const debts = new Debts(world.screen);
  const reload = () => {
    world.seen.push('reload');
    return world.screen.wait(1000);
  };
  debts.showIn({ reload });
  const ask = jest.spyOn(world.screen, 'ask');

  /** Taps a ride, and "支付" if the question comes. Says whether it did. */
  async function pay(repayment: Repayment): Promise<boolean> {
    let isAsked = false;
    ask.mockImplementation(({ buttons }) => {
      isAsked = true;
      void buttons[1]?.onPress?.();
      return { isOpen: () => false, setAside() {}, close() {} };
    });
    debts.offer(repayment);
    await after();
    return isAsked;
  }
  return { ...world, pay };
}

test('no ride of a card can be paid again until the reload has ended', async () => {
  const { gateway, pay, seen, shown, sent } = await open();
  gateway.always(HOME, { code: '9000' });
  await pay(onCard('W1'));
  expect(sent(HOME)).toEqual([{ cardNo: 'W1' }]);
  expect(shown()).toEqual([]);
  await after(4999);
  expect(await pay(onCard('W1'))).toBe(false);
  await after(1);
  expect(seen).toEqual(['正在补缴', 'reload']);
  expect(await pay(onCard('W1'))).toBe(false);
  expect(await pay(onCard('A1'))).toBe(true);
  await after(1000);
  expect(await pay(onCard('W1'))).toBe(true);
});

test.each([
  [{ code: '5000', message: '余额不足' }, ['余额不足', '余额不足']],
  [{ code: '6006' }, []],
])('after %j the ride is open again', async (answer, toasts) => {
  const { gateway, pay, seen, shown } = await open();
  gateway.always(LANHE, answer);
  await pay(lanheRepayment);
  expect(shown()).toEqual([]);
  await after(5000);
  expect(seen).toEqual(toasts);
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

test('leaving the records and coming back does not open a ride that is being paid', async () => {
  const first = await open();
  first.gateway.always(HOME, { code: '9000' });
  await first.pay(onCard('W1'));
  first.screen.close();

  const screen = new ScreenLife();
  const debts = new Debts(screen);
  debts.offer(onCard('W1'));
  expect(first.shown()).toEqual([]);
  await after(15_000);
  debts.offer(onCard('W1'));
  expect(first.shown()).toHaveLength(1);
  screen.close();
});

test('two district payments share one reload, and both rides wait for it', async () => {
  const { pay, seen } = await open();
  jest.spyOn(XiwanBusHandle, 'tripPay').mockImplementation((_, done) => done({ status: 0 }));
  await pay(districtRepayment('D1'));
  await after(3000);
  await pay(districtRepayment('D2'));
  await after(4999);
  expect(await pay(districtRepayment('D1'))).toBe(false);
  expect(seen).toEqual(['支付成功', '支付成功']);
  await after(1001);
  expect(seen.slice(2)).toEqual(['reload']);
  expect(await pay(districtRepayment('D1'))).toBe(true);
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
