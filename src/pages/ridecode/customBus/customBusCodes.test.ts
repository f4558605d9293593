/*
 * Runs customBusCodes against a scripted gateway under fake timers. The helper open builds a new
 * instance whose changes are merged into view, so a test reads there what the screen would get,
 * while asked lists the data sent to one path. Before each test the rider is logged in to the app
 * but has no custoToken, so the first request has to log in to the bus service.
 */
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { customBusCodes, nothingYet, type CustomBusView } from './customBusCodes';

const LOGIN = '/custombus-passenger/auth/authCheckInternalUse';
const ORDERS = '/custombus-passenger/order/orderListQuery';
const TICKET = '/custombus-passenger/order/buyTicketQuery';

const told = jest.spyOn(toastUtil, 'fail').mockReturnValue();
const message = jest.spyOn(toastUtil, 'message').mockReturnValue();
const onOrderUsed = jest.fn();

let gateway: Gateway;
let customBus: ReturnType<typeof customBusCodes>;
let view: CustomBusView;

/**
 * The async form lets promises run on as well, so even 0 ms carries a chain of awaited answers to
 * its end.
 */
const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const asked = (path: string) =>
  gateway.requests.filter((request) => request.path === path).map(({ data }) => data);

async function open(order?: { orderNo: string; returnTime?: string }) {
  view = nothingYet;
  customBus = customBusCodes((change) => (view = { ...view, ...change }), { order, onOrderUsed });
  customBus.open();
  await settle();
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  gateway = connectGateway();
  await store.save('userInfo', { id: 1001, loginName: '13800000001' });
  await store.save('token', 't-1001-1');
  await store.delete('custoToken');
});

afterEach(() => {
  customBus.close();
  jest.useRealTimers();
});

test('the order tapped last is the one that shows', async () => {
  await open();
  const [first, second] = view.orders;
  // The first ticket takes 2000 ms and the second 1000, so they arrive in reverse. The late one is
  // no longer current and is not drawn.
  gateway.next(TICKET, { data: { state: 1 }, delay: 2000 }, { data: { state: 3 }, delay: 1000 });
  customBus.choose(first!);
  customBus.choose(second!);
  await settle(3000);
  expect(view).toMatchObject({ asked: undefined, shown: { order: second, ticket: { state: 3 } } });
});

test('a refusal stands where the code would, and goes with its order', async () => {
  await open();
  gateway.next(TICKET, { code: '5001', message: '订单不存在' });
  customBus.choose(view.orders[0]!);
  await settle();
  expect(view.shown).toMatchObject({ order: { orderNo: 'C1' }, failure: '订单不存在' });
  customBus.showOrders();
  // State 6 is only told: its msg goes to the toast, and shown stays as showOrders left it.
  gateway.next(TICKET, { data: { state: 6, msg: '未到乘车时间' } });
  customBus.choose(view.orders[1]!);
  await settle();
  expect(view.shown).toBeUndefined();
  expect(told.mock.calls).toEqual([['未到乘车时间']]);
});

test('an order from another page opens by itself and is used up', async () => {
  await open({ orderNo: 'C2', returnTime: '2025-01-04 21:30' });
  // The returnTime makes this the way back of a round trip, hence journeyType 2.
  expect(asked(TICKET)).toEqual([{ orderNo: 'C2', journeyType: 2 }]);
  expect(onOrderUsed).toHaveBeenCalledTimes(1);
});

test('an order that the rider does not have is told', async () => {
  await open({ orderNo: 'C9' });
  expect(message.mock.calls).toEqual([['未查到订单']]);
  expect(onOrderUsed).not.toHaveBeenCalled();
});

test('a token that the service refuses is replaced unseen, and once only', async () => {
  await store.save('custoToken', 'c-old');
  gateway.next(ORDERS, { code: '1003', message: '登录已过期' });
  await open();
  expect(asked(LOGIN)).toEqual([{ loginName: '13800000001', systemId: '100004' }]);
  expect(view.orders).toHaveLength(4);
  expect([told, message].flatMap(({ mock }) => mock.calls)).toEqual([]);

  // Now the renewed token is refused too. The call is repeated after one more login, and the
  // second refusal reaches the rider: one login from above and one here make 2.
  gateway.always(TICKET, { code: '1003', message: '登录已过期' });
  customBus.choose(view.orders[0]!);
  await settle();
  expect(view.shown?.failure).toBe('登录已过期');
  expect(asked(LOGIN)).toHaveLength(2);
  expect(await store.get('token')).toBe('t-1001-1');
});

test('a rider whom the service does not know can try again', async () => {
  // Without a token from the login, ask throws before the orders are requested, and load draws
  // 'failed'.
  gateway.next(LOGIN, { code: '500', message: '系统繁忙' });
  await open();
  expect(view.state).toBe('failed');
  customBus.open();
  await settle();
  expect(view.state).toBe('open');
});
