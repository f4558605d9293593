/*
 * Drives busCode without a card: a fake gateway answers its requests, fake timers move its
 * minutes, and `view` gathers what it draws. Each test queues answers, opens the bus, lets time
 * pass, then looks at the view, the requests sent and the dialogs on screen. Queued answers must
 * be in place before the step that asks for them; where none is queued, the gateway answers by
 * itself, with channel W1001 for the token saved here.
 */
import { store } from '@/app/store';
import { prepareBusCode } from '@/codes/busCalls';
import { CodeScreen } from '@/codes/CodeScreen';
import { currentLayers } from '@/components/overlay/layers';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { busCode, nothingYet, type BusCodeView } from './busCode';

const CHANNELS = '/ewm-card/user-account/v1/get-pay-channel';
const CODES = '/ewm-card/user-account/v1/get-qrcode';

/**
 * Sort 0 marks the default channel, and status 2 one that can't pay.
 */
const channel = (accountNo: string, sort: number, status = 1) => ({
  accountNo,
  cardSubType: 12,
  aliAuth: 1,
  sort,
  status,
});
const codes = (...texts: string[]) => ({ data: texts.map((qrcode) => ({ qrcode })) });

let gateway: Gateway;
let screen: CodeScreen;
let bus: ReturnType<typeof busCode>;
let view: BusCodeView;

/**
 * The async variant also runs promise callbacks, so settle() with 0 ms is enough for an answer
 * without delay.
 */
const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const asked = (path: string) =>
  gateway.requests.filter((request) => request.path === path).map(({ data }) => data);
/**
 * Layers without a label are left out.
 */
const dialogs = () => currentLayers().flatMap(({ label }) => label ?? []);

beforeEach(async () => {
  jest.useFakeTimers();
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
  view = nothingYet;
  screen = new CodeScreen();
  screen.enter();
  // Changes are partial and are merged, so fields that a change doesn't name keep their value.
  bus = busCode(screen, (change) => (view = { ...view, ...change }));
});

// Closing comes before the real timers return, while the bus's own timers are still the fake ones.
afterEach(() => {
  bus.close();
  screen.leave();
  jest.useRealTimers();
});

async function open() {
  bus.open();
  await settle();
}

// One request brings 01 and 02. The refresh shows 02 at once from that batch; the minute's tick
// finds it used up and asks again, which brings 03.
test('the codes of the default channel are used up one by one', async () => {
  gateway.next(CODES, codes('01', '02'), codes('03'));
  await open();
  const shown = [view.hex];
  bus.refresh();
  shown.push(view.hex);
  await settle(60_000);
  shown.push(view.hex);
  expect(shown).toEqual(['01', '02', '03']);
  expect(asked(CODES)).toEqual([{ cardNo: 'W1001' }, { cardNo: 'W1001' }]);
  expect(view).toMatchObject({ channel: { accountNo: 'W1001' }, hasFailed: false });
});

// AA would arrive after 2 s and BB after 3 s. At 2 s the channel is already B1, so the square must
// stay empty until BB is there.
test('no code of the former channel shows once another pays', async () => {
  gateway.next(CODES, { ...codes('AA'), delay: 2000 }, { ...codes('BB'), delay: 3000 });
  await open();
  gateway.next(CHANNELS, { data: [channel('A1', 1), channel('B1', 0)] });
  bus.choose();
  await settle(2000);
  expect(view).toMatchObject({ channel: { accountNo: 'B1' }, hex: undefined });
  await settle(1000);
  expect(view.hex).toBe('BB');
});

// Requests go out at 0, 60 and 120 s and all are refused, yet one dialog stands. Leaving the
// screen removes it, and the refusal that comes meanwhile adds none.
test('a refusal asks once, not over other screens, and again after an answer', async () => {
  gateway.always(CODES, { code: '3112', message: '欠费' });
  await open();
  await settle(120_000);
  expect(dialogs()).toEqual(['卡账户欠费']);
  expect(view.hasFailed).toBe(true);

  screen.leave();
  await settle(60_000);
  expect(dialogs()).toEqual([]);

  screen.enter();
  await settle(60_000);
  expect(dialogs()).toEqual(['卡账户欠费']);
});

// The second request succeeds and takes the refusal's dialog away. A dialog that the rider opened
// must outlive the next load, hence the second half.
test('a refusal does not cover the code that comes after all', async () => {
  gateway.next(CODES, { code: '3114', message: '请稍后再试' });
  await open();
  expect(dialogs()).toHaveLength(1);
  await settle(60_000);
  expect(view.hex).toBeDefined();
  expect(dialogs()).toEqual([]);

  bus.offerChannels();
  await settle(60_000);
  expect(dialogs()).toEqual(['更换默认支付方式']);
});

// The same status 2 leads to a top-up for sub type 11 and to the unpaid ride for 12. The expected
// label is the title and the content joined.
test.each([
  [
    'a short balance',
    [{ ...channel('W1', 0, 2), cardSubType: 11 }],
    '温馨提示，余额不足，请充值。',
  ],
  ['a debt', [channel('A1', 0, 2)], '温馨提示，您还有未支付的订单 请支付后再进行乘车'],
])('%s is told in place of a code', async (_, data, dialog) => {
  gateway.next(CHANNELS, { data });
  await open();
  expect(dialogs()).toEqual([dialog]);
  expect(asked(CODES)).toEqual([]);
});

// A dropped request leaves no channel list, which is not the same as an empty one: the first gives
// retry, the second openChannel.
test('the rider can try again when the channels could not be had', async () => {
  gateway.next(CHANNELS, { dropped: true });
  await open();
  expect(view.next).toBe('retry');
  bus.choose();
  await settle();
  expect(view.hex).toBeDefined();
});

// The blocked channel's number is kept, so a refresh can ask for its codes without asking for the
// channels again.
test('a rider who has paid what was owed gets a code by asking', async () => {
  gateway.next(CHANNELS, { data: [channel('A1001', 0, 2)] });
  await open();
  bus.refresh();
  await settle();
  expect(view.hex).toBeDefined();
  expect(asked(CHANNELS)).toHaveLength(1);
});

// Opening asks for no codes here; the two requests are the ticks at 60 and 120 s, with an empty
// card number. That empty number must not replace the stored one.
test('without a usable channel each minute asks for codes all the same', async () => {
  await store.save('rideCardNo', 'W1001');
  gateway.next(CHANNELS, { data: [] });
  await open();
  await settle(120_000);
  expect(asked(CODES)).toEqual([{ cardNo: '' }, { cardNo: '' }]);
  expect(asked(CHANNELS)).toHaveLength(1);
  // The next visit's code is asked for at the tap.
  expect(await store.get('rideCardNo')).toBe('W1001');
});

describe('while the way to the screen is still being checked', () => {
  beforeEach(async () => {
    await store.save('userInfo', { id: 1001, loginName: '1', defaultCity: '1', isAuthApp: 1 });
    await store.save('rideCardNo', 'W1001');
  });

  // Both answers take 1 s and both are there after 1 s; one after the other would need 2 s.
  // Opening then sends no further request.
  test('channel and code are asked for side by side', async () => {
    gateway.next(CHANNELS, { delay: 1000 });
    gateway.next(CODES, { ...codes('01'), delay: 1000 });
    await prepareBusCode();
    await settle(1000);
    await open();
    expect(view.hex).toBe('01');
    expect(asked(CHANNELS)).toHaveLength(1);
    expect(asked(CODES)).toHaveLength(1);
  });

  // The prepared codes belong to W1001, but B1 pays now: AA is dropped, BB is fetched, and B1 is
  // stored for the next visit.
  test('the code is that of the channel which pays now, also the next time', async () => {
    gateway.next(CHANNELS, { data: [channel('A1', 1), channel('B1', 0)] });
    gateway.next(CODES, codes('AA'), { ...codes('BB'), delay: 1000 });
    await prepareBusCode();
    await open();
    expect(view).toMatchObject({ channel: { accountNo: 'B1' }, hex: undefined });
    await settle(1000);
    expect(view.hex).toBe('BB');
    expect(await store.get('rideCardNo')).toBe('B1');
  });

  // The prepared empty list is a minute old by the time the screen opens. Had it been used, next
  // would be openChannel.
  test('nothing is left of a tap that led nowhere', async () => {
    gateway.next(CHANNELS, { data: [] });
    await prepareBusCode();
    await settle(60_000);
    await open();
    expect(view.next).toBe('codes');
  });

  // choose() must pass over the channels prepared a second ago and take the new answer, in which
  // B1 is marked.
  test('a tap above the open screen leaves nothing for a change of channel', async () => {
    await open();
    await prepareBusCode();
    await settle(1000);
    gateway.next(CHANNELS, { data: [channel('W1001', 1), channel('B1', 0)] });
    gateway.next(CODES, codes('BB'));
    bus.choose();
    await settle();
    expect(view).toMatchObject({ channel: { accountNo: 'B1' }, hex: 'BB' });
  });

  // A1 was fetched for the former rider. After the change of user and token, opening has to ask
  // anew and gets W1003.
  test('another rider gets nothing of it', async () => {
    gateway.next(CHANNELS, { data: [channel('A1', 0)] });
    await prepareBusCode();
    await settle();
    await store.save('userId', 1002);
    await store.save('token', 't-1003-1');
    await open();
    expect(view.channel?.accountNo).toBe('W1003');
  });
});

// The channels would arrive 1 s after the close. Neither that answer nor three minutes of ticks
// may draw or ask for anything.
test('nothing happens any more once the screen has closed', async () => {
  gateway.next(CHANNELS, { delay: 1000 });
  await open();
  bus.close();
  await settle(180_000);
  expect(view).toEqual(nothingYet);
  expect(asked(CODES)).toEqual([]);
});
