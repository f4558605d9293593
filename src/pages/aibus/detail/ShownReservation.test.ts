import { connectGateway } from '../../../../gateway/createGateway';
import { formatPassengersList } from '../reservations/reservation';

import { ShownReservation } from './ShownReservation';

const SERVICE = '/ewm-driverless/driverless/v2';

const twins = [1, 2].map((takeUserId) => ({ takeUserId, userName: '王芳' }));
const orderData = { resId: 'R', planId: 5, userPlanResp: twins };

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
    const shown = new ShownReservation({ orderData });
    await shown.cancel(formatPassengersList(orderData).slice(1));
    await shown.reload();
    expect(gateway.requests[0]?.data).toEqual({
      takeUserId: '2',
      planId: 5,
      resId: 'R',
      online: '1',
    });
    expect(formatPassengersList(shown.current().plan).map(({ status }) => status)).toEqual(
      statuses,
    );
  },
);

test.each([
  [{ orderId: '8' }, 'B'],
  [{ orderId: 9 }, '9'],
  [{ orderId: 'none' }, undefined],
  [undefined, 'A'],
])('opened with %j it shows %s', async (params, resId) => {
  const data = [{ resId: 'A', id: 9 }, { resId: 'B', id: 8 }, { resId: '9' }];
  connectGateway().next(`${SERVICE}/queryUserPlanList`, { data });
  const shown = new ShownReservation(params);
  await shown.reload();
  expect(shown.current().plan?.resId).toBe(resId);
});
