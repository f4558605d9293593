/*
 * Runs `boardingCode` against a scripted gateway under fake timers and looks at the view it draws.
 * Answers given with `next` are used up in order, those given with `always` stand behind them.
 * Moving the clock by a minute sets off the periodic reload.
 */
import { store } from '@/app/store';
import { encryptAES } from '@/utils/ciphers';

import { connectGateway } from '../../../../gateway/createGateway';

import { boardingCode, type BoardingParams, type BoardingView } from './boardingCode';

const SERVICE = '/ewm-driverless/driverless/v2';
const [SIGN_IN, CODE] = [`${SERVICE}/userSgin`, `${SERVICE}/takeBus`];

/**
 * A passenger still waiting, unless `more` says otherwise. The tests give `cancel` and `slotCard`
 * as number and as text, since both forms have to be understood.
 */
const entry = (takeUserId: number, more = {}) => ({
  takeUserId,
  orderId: 7,
  cancel: 0,
  slotCard: '0',
  ...more,
});

let gateway: ReturnType<typeof connectGateway>;
let view: BoardingView;
let code: ReturnType<typeof boardingCode>;

const settle = (ms = 10) => jest.advanceTimersByTimeAsync(ms);

/**
 * Gathers the partial changes in one object, so a field not mentioned in a change keeps its value.
 * `withProgress` simply passes the work through.
 */
async function open(params: BoardingParams = { type: 'starting', planId: 1, resId: 2 }) {
  view = { entries: [], area: 'loading' };
  code = boardingCode(params, { withProgress: (_, work) => work }, (change) =>
    Object.assign(view, change),
  );
  code.open();
  await settle();
}

beforeEach(async () => {
  await store.save('token', 't-1001-1');
  jest.useFakeTimers();
  gateway = connectGateway();
  gateway.always(CODE, { data: 'ff01' });
});
afterEach(() => {
  code.close();
  jest.useRealTimers();
});

// Passenger 1 has boarded and 2 is cancelled, so 3 comes first. A minute later 3 has boarded too,
// and stays chosen instead of giving way to 4.
test('it opens on the first who can board, and shows by itself when they have', async () => {
  const others = [entry(1, { slotCard: 1 }), entry(2, { cancel: '1' })];
  gateway.next(
    SIGN_IN,
    { data: [...others, entry(3), entry(4)] },
    { data: [...others, entry(3, { slotCard: 1 }), entry(4)] },
  );
  await open();
  expect(view).toMatchObject({ chosen: { takeUserId: 3 }, area: { hex: 'ff01' } });
  await settle(60_000);
  expect(view).toMatchObject({ chosen: { takeUserId: 3 }, area: 'boarded' });
});

// The code 'aa' for passenger 1 is still 500 ms away when passenger 2 is tapped, whose own call
// fails. 'aa' arrives within the last wait and must not be drawn.
test('one passenger’s code never stands under another’s name', async () => {
  gateway.always(SIGN_IN, { data: [entry(1), entry(2)] });
  await open();
  gateway.next(CODE, { data: 'aa', delay: 500 }, { code: '4001' });
  code.refresh();
  await settle();
  code.tap(entry(2));
  await settle(1000);
  expect(view).toMatchObject({ chosen: { takeUserId: 2 }, area: 'unusable' });
});

// Passenger 2's code fails on purpose: 'unusable' shows that the 'aa' of passenger 1 has left the
// view.
test('a chosen passenger who is cancelled meanwhile gives way to the next', async () => {
  gateway.next(
    SIGN_IN,
    { data: [entry(1), entry(2)] },
    { data: [entry(1, { cancel: 1 }), entry(2)] },
  );
  gateway.next(CODE, { data: 'aa' }, { code: '4001' });
  await open();
  await settle(60_000);
  expect(view).toMatchObject({ chosen: { takeUserId: 2 }, area: 'unusable' });
});

// Three sign-ins, a minute apart: the given data, one waiting passenger, and the given data again.
// The code appears with the second and must go with the third.
test.each([
  ['all have boarded', [entry(1, { slotCard: 1 }), entry(2, { cancel: 1 })], 'boarded'],
  ['all are cancelled', [entry(1, { cancel: 1 })], 'loading'],
  ['nobody is listed', null, 'loading'],
])('no code is left on view once %s', async (_, data, area) => {
  gateway.next(SIGN_IN, { data }, { data: [entry(1)] }, { data });
  await open();
  expect(view.area).toBe(area);
  await settle(60_000);
  expect(view.area).toEqual({ hex: 'ff01' });
  await settle(60_000);
  expect(view.area).toBe(area);
});

// The refresh shows 'loading' at once, before any answer. The last sign-in fails while a code is
// on view, so that code stays.
test('a failure is told where no code is on view, and until the next try', async () => {
  gateway.next(SIGN_IN, { dropped: true }, { data: [entry(1)] }, { code: '4001' });
  jest.spyOn(console, 'warn').mockReturnValue();
  await open();
  expect(view.area).toBe('unusable');
  code.refresh();
  expect(view.area).toBe('loading');
  await settle();
  code.refresh();
  await settle();
  expect(view.area).toEqual({ hex: 'ff01' });
});

// Empty, not hex, an odd number of digits, and 2400 bytes, which pass the pattern but are too many
// for the symbol.
test.each([[''], ['zz01'], ['abc'], ['ab'.repeat(2400)]])('code %# is unusable', async (data) => {
  gateway.always(SIGN_IN, { data: [entry(1)] });
  gateway.next(CODE, { data });
  await open();
  expect(view.area).toBe('unusable');
});

// A readable name takes one call for the ticket and one for the code. An unreadable one stops
// before the first call, and the area stays a plain state.
test.each([
  [encryptAES('陈小澈'), 2],
  ['unreadable', 0],
])('a general ticket for the name %s takes %d calls', async (trueName, calls) => {
  await store.save('userId', 1001);
  await store.save('userInfo', {
    id: 1001,
    loginName: '',
    trueName,
    idCardAll: encryptAES('3301'),
  });
  await open({ type: 'midway' });
  expect(gateway.requests).toHaveLength(calls);
  expect(typeof view.area).toBe(calls ? 'object' : 'string');
});
