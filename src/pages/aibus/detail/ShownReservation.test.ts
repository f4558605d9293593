/*
 * Drives `ShownReservation` against a simulated gateway whose answers are set per path, and checks
 * what it sends, how often it loads the list and which plan it ends up showing. Given `orderData`
 * it starts without a request, so the cancellation is the first one recorded.
 */
import { ScreenLife } from '@/app/ScreenLife';

import { connectGateway } from '../../../../gateway/createGateway';
import { formatPassengersList } from '../reservations/reservation';

import { ShownReservation } from './ShownReservation';

const screen = new ScreenLife();
const SERVICE = '/ewm-driverless/driverless/v2';

/**
 * The two share a name and differ in `takeUserId` alone, so a cancellation matched by name would
 * strike both.
 */
const twins = [1, 2].map((takeUserId) => ({ takeUserId, userName: '王芳' }));
const orderData = { resId: 'R', planId: 5, userPlanResp: twins };

// In the first two cases the cancellation succeeds and the list then fails or lacks the
// reservation, so the cancelled seat has to survive the reload. In the third the refusal leaves
// both waiting.
test.each([
  [{ code: '9000' }, { code: '4001' }, ['waiting', 'cancelled']],
  [{ code: '9000' }, { data: [{ resId: 'other' }] }, ['waiting', 'cancelled']],
  [{ code: '6006' }, { code: '4001' }, ['waiting', 'waiting']],
])(
  'the second of two alike is cancelled with %j, the list answers %j',
  async (answer, list, statuses) => {
    const gateway = connectGateway();
    gateway.next(`${SERVICE}/cancelBus`, answer);
    gateway.always(`${SERVICE}/queryUserPlanList`, list);
    const shown = new ShownReservation(screen, { orderData });
    await shown.cancel(formatPassengersList(orderData).slice(1));
    // `cancel` starts a reload without waiting for it. This later one supersedes it, and awaiting
    // it settles the state before the checks.
    await shown.reload();
    expect(gateway.requests[0]?.data).toEqual({
      takeUserId: '2',
      planId: 5,
      resId: 'R',
      online: '1',
    });
    expect(formatPassengersList(shown.plan()).map(({ status }) => status)).toEqual(statuses);
  },
);

// A refusal is a clear answer and loads nothing, whereas an unreadable one leaves the outcome
// open, so the list is asked once. The `+ 1` below is the test's own reload.
test.each([
  [{ code: '4001' }, 0],
  [{ text: 'busy' }, 1],
])('a cancellation answered with %j loads the list %d times', async (answer, loads) => {
  const gateway = connectGateway();
  gateway.next(`${SERVICE}/cancelBus`, answer);
  const shown = new ShownReservation(screen, { orderData });
  await shown.cancel(formatPassengersList(orderData));
  await shown.reload();
  const paths = gateway.requests.map(({ path }) => path);
  expect(paths.filter((path) => path.endsWith('queryUserPlanList'))).toHaveLength(loads + 1);
});

// '8' finds the record whose `id` is the number 8. The key 9 fits the `id` of A and the `resId` of
// the last record, and `resId` wins although A comes first. An unknown key shows nothing, and no
// key shows the first record.
test.each([
  [{ orderId: '8' }, 'B'],
  [{ orderId: 9 }, '9'],
  [{ orderId: 'none' }, undefined],
  [undefined, 'A'],
])('opened with %j it shows %s', async (params, resId) => {
  const data = [{ resId: 'A', id: 9 }, { resId: 'B', id: 8 }, { resId: '9' }];
  connectGateway().next(`${SERVICE}/queryUserPlanList`, { data });
  const shown = new ShownReservation(screen, params);
  await shown.reload();
  expect(shown.plan()?.resId).toBe(resId);
});

// Both outcomes make `plan()` undefined, so the test looks at the load state itself.
test('a list that fails is not the lack of a reservation', async () => {
  const gateway = connectGateway();
  gateway.next(`${SERVICE}/queryUserPlanList`, { code: '4001' }, { data: [] });
  const shown = new ShownReservation(screen);
  await shown.reload();
  expect(shown.current().now).toEqual({ state: 'failed' });
  await shown.reload();
  expect(shown.current().now).toEqual({ state: 'there', value: undefined });
});
