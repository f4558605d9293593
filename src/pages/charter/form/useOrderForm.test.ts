/*
 * Follows the price through the form's hook while events come in and one request for it fails.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { eventBus } from '@/app/eventBus';

import { connectGateway } from '../../../../gateway/createGateway';
import { tripOf } from '../openOrderForm';

import { useOrderForm } from './useOrderForm';

const PRICE = '/charter/api/jiagejisuan2';
const priced = (price: number) => ({ text: JSON.stringify({ code: 200, data: { price } }) });

test('the price on view stays until there is one with the newest coupon', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const gateway = connectGateway();
  // These answers are used up in order: by the first request, by the one after the coupon, and by
  // the one after the passenger.
  gateway.next(PRICE, priced(760), { dropped: true }, priced(710));
  const hire = { car: { car_id: 104, discount: '900' }, baocheType: { id: 3, title: '全日' } };
  const { result } = renderHook(() => useOrderForm(hire, tripOf()));
  const price = () => result.current.price;
  expect(price()).toBe('900');
  await waitFor(() => expect(price()).toBe(760));

  await act(async () => eventBus.emit('dzCoupon', { coupon: { id: 2 } }));
  await waitFor(() => expect(gateway.requests).toHaveLength(2));
  // The failed request must not bring back the 900 that the car came with.
  expect(price()).toBe(760);
  await act(async () => eventBus.emit('dzPassenger', { passenger: { id: 1 } }));
  await waitFor(() => expect(price()).toBe(710));
  // The passenger's event names no coupon, so the 2 comes from what the hook remembered.
  expect(gateway.requests[2]?.data).toMatchObject({ couponid: '2' });
});
