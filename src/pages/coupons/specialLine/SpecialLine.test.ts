/*
 * Tests the special line in two parts. The first drives a `SpecialLine` with a scripted gateway
 * and a fake clock, and checks the view and the map commands when answers come late, in another
 * order or not at all. The second calls the plain functions for the list, the detail, the route
 * question and the map with uneven server data.
 */
import type { PremiumLine } from '@/api/premiumLine';
import { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import { currentLayers } from '@/components/overlay/layers';
import { toastUtil } from '@/components/overlay/toast';
import type { AiBusMapCommand } from '@/maps/AiBusMapV2';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { baseDetail, couponButtons, formatDetail, isReduced } from './specialLineDetail';
import { mapCommands, routeQuestion } from './lineOnMap';
import { SpecialLine } from './SpecialLine';
import { formatLineItem, formatLineList, getLinePair } from './specialLineItems';

const INFO = '/ewm-ticket/premiumLine/lineInfo';
const STATE = '/ewm-ticket/dayTicket/queryTicketOrderIsFreeState';
const TAKE = '/ewm-ticket/dayTicket/buyTicketOrderIsFreeV2';
const ROUTE = '/nextbus/nextbus/v2/getLinePointInfoByLineId';

const line = (own: Partial<PremiumLine>) =>
  ({ routeNo: '12', lineStatus: 1, fares: 5, ...own }) as PremiumLine;

jest.spyOn(console, 'warn').mockImplementation();

describe('on its screen', () => {
  let gateway: Gateway;
  let special: SpecialLine;
  // Holds the first stop of each route drawn, oldest first, so the last entry tells which route
  // the map shows now.
  let firstStops: unknown[];

  // Moves the fake clock and lets waiting promises run; with 0 it just settles what is already
  // due.
  const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
  const view = () => special.view.current();
  const draw = (command: AiBusMapCommand) => {
    if (command.action === 'set_stations') firstStops.push(command.data[0]?.stationName);
  };

  beforeEach(async () => {
    // The clock is replaced before the gateway and the screen are made, so their timers run on it.
    jest.useFakeTimers();
    gateway = connectGateway();
    await store.save('token', 't-1001-1');
    firstStops = [];
    // One line each way under the same number, one status a number and one a string. The screen
    // starts on the way up.
    const pair = getLinePair([line({}), line({ lineStatus: '2' })], '12');
    special = new SpecialLine(new ScreenLife(), { ...pair.upLine, ...pair });
  });
  afterEach(() => jest.useRealTimers());

  // Either the line's answer is 1000 ms late or the map page is. The exact list in the check also
  // rules out a second drawing.
  test.each([
    ['line', 1000, 0],
    ['page', 0, 1000],
  ])('the route is drawn when the %s comes last', async (_, delay, pageAfter) => {
    gateway.next(INFO, { delay });
    void special.load();
    await pass(pageAfter);
    void special.mapLoaded(draw);
    await pass(2000);
    expect(firstStops).toEqual(['市民广场']);
  });

  // Each of the three answers is held back for 3000 ms in turn, and the 4000 ms after the switch
  // are enough for it to arrive.
  test.each([INFO, STATE, ROUTE])('a late %s of the direction left is dropped', async (path) => {
    // A state of 0 differs from the 1 expected at the end, so a late answer that got through would
    // show.
    const data = path === STATE ? { buyTicketOrderIsFreeState: 0 } : undefined;
    gateway.next(path, { delay: 3000, data });
    void special.mapLoaded(draw);
    await pass(300);
    void special.load();
    await pass();
    void special.switchDirection();
    await pass(4000);
    expect(view()).toMatchObject({ detail: { startStation: '澈港东站' }, couponFreeState: 1 });
    expect(firstStops.at(-1)).toBe('澈港东站');
  });

  test('only the server’s yes takes the coupon, and no state reads as one that is taken', async () => {
    const success = jest.spyOn(toastUtil, 'success');
    // With no state known, neither taking nor riding is offered.
    gateway.next(STATE, { data: { buyTicketOrderIsFreeState: null } });
    void special.load();
    await pass();
    expect(couponButtons(view().couponFreeState)).toMatchObject({ mayTake: false, mayRide: false });

    gateway.next(TAKE, { code: '6006' });
    void special.takeCoupon();
    await pass();
    // The refused request is the last one sent: no new question about the state follows it.
    expect(gateway.requests.at(-1)?.path).toBe(TAKE);
    expect(success).not.toHaveBeenCalled();
    expect(currentLayers().filter(({ label }) => label)).toEqual([]);

    // The state's answer is lost this time, so `mayRide` has to come from the successful take
    // itself.
    gateway.next(STATE, { dropped: true });
    void special.takeCoupon();
    await pass();
    expect(couponButtons(view().couponFreeState)).toMatchObject({ mayTake: false, mayRide: true });
  });

  test('after a lost answer no second coupon is asked for until the state is known', async () => {
    void special.load();
    await pass();
    // Both answers are lost, so it is unknown whether the coupon was taken, and offering it again
    // could take two.
    gateway.next(TAKE, { dropped: true });
    gateway.next(STATE, { dropped: true });
    void special.takeCoupon();
    await pass();
    expect(couponButtons(view().couponFreeState)).toMatchObject({ mayTake: false, mayRide: false });
    // Here riding leads to a fresh answer about the state, after which taking is offered again.
    special.ride();
    await pass();
    expect(couponButtons(view().couponFreeState).mayTake).toBe(true);
  });

  test('a slow route does not replace the one that was asked for after it', async () => {
    void special.load();
    void special.mapLoaded(draw);
    await pass(300);
    const lineStationXx = [{ longitude: 1, latitude: 1, stationName: '旧线' }];
    // Queued after the first route has had time to load, so it goes to a request made by the
    // switch. Its stop "旧线" arrives late and must not be the last one drawn.
    gateway.next(ROUTE, { delay: 3000, data: { lineStationXx } });
    void special.switchDirection();
    await pass(4000);
    expect(firstStops.at(-1)).toBe('澈港东站');
  });
});

test('the list has each line once, by its way up; a pair is of the very same number', () => {
  const lines = [
    line({ lineStatus: '1', isDiscount: '1', discountFare: 2, limitedTimeOffer: '2', isNew: true }),
    line({ routeNo: 12, lineStatus: 2 }),
    line({ routeNo: '8', isNew: 1 }),
  ];
  expect(formatLineList(lines)).toMatchObject([
    { price: 2, originPrice: 5, tag: '限时活动' },
    { price: 5, tag: '新线路' },
  ]);
  // The list treats "12" and 12 as one line, but a pair does not: the way down has the number 12
  // and is not found for "12".
  expect(getLinePair(lines, '12').downLine).toBeNull();
});

test('an answer with gaps keeps what is shown, and says nothing of what is 0', () => {
  const card = { ...formatLineItem(line({ routeName: '专线' })), tag: '新线路' };
  const shown = baseDetail(card, { lineMapId: 'a', lineMapIdReture: 'b' });
  const tbPremiumLineInfo = { lineLength: 3.5, lineTime: '0', lineStartTime: '07:00' };
  const answer = line({ fares: 2, isDiscount: 1, discountFare: '2' });
  // The answer has no name or tag, so those of the card stay. A time of "0" becomes an empty text,
  // and a start time alone gives no departure time.
  const detail = formatDetail({ ...answer, tbPremiumLineInfo }, 2, shown);
  expect(detail).toMatchObject({
    ...{ lineName: '专线', tag: '新线路', lineStatus: 2, lineMapIdReture: 'b' },
    ...{ lineLength: '单程3.5公里', singleTime: '', departTime: '' },
  });
  // The discount flag is set, but a discount fare of "2" against a fare of 2 saves nothing.
  expect(isReduced(detail)).toBe(false);
});

test.each([
  [1, '7_0', '7_1', { lineId: '7', upDownType: '0', lineUuid: '7_0' }],
  ['2', '7_0', 9, { lineId: '9', upDownType: '1', lineUuid: '9' }],
  [2, '7_0', '', { lineId: '7', upDownType: '0', lineUuid: '7_0' }],
])('way %j of the routes %j and %j', (lineStatus, lineMapId, lineMapIdReture, question) => {
  const detail = baseDetail({ lineStatus }, { lineMapId, lineMapIdReture });
  expect(routeQuestion(detail)).toMatchObject(question);
});

test('places without a position are left out, after the ends have been named', () => {
  // An empty `gCJ02Lng` drops its place although `longitude` is filled, while null passes on to
  // the next field. A longitude of 0 is a real position. The first place would have been the
  // start, so the next one stays "middle".
  const places = [
    { gCJ02Lng: '', longitude: 1, latitude: 1 },
    { GCJ02Lng: '2', originalLat: 3, stationName: '中' },
    { longitude: 'east', latitude: 1 },
    { gCJ02Lng: null, originalLon: 0, gCJ02Lat: 5 },
  ];
  // With no stops in `lineStationXx`, the places come from `lineStationPoint`.
  expect(mapCommands({ lineStationXx: [], lineStationPoint: places })).toEqual([
    {
      action: 'set_stations',
      data: [
        { type: 'middle', lng: 2, lat: 3, stationName: '中' },
        { type: 'end', lng: 0, lat: 5, stationName: '' },
      ],
    },
  ]);
});
