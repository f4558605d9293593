import type { CharterCoupon } from '@/api/charterRecords';
import type { Numeric } from '@/api/numeric';

import { isEmpty } from '../inputTests';
import { failureOf, isRefusal } from '../server/answers';
import { addOrderApi, getDZPriceCount } from '../server/operations';
import { riderId } from '../server/riderId';

import { CAR_COUNT, DAY_COUNT, orderFields, type Hire, type OrderDraft } from './orderDraft';

export async function askPrice(
  { car, baocheType }: Hire,
  coupon?: CharterCoupon,
): Promise<Numeric> {
  const answer = await getDZPriceCount({
    carid: car.car_id,
    baotype: baocheType.id,
    carnum: CAR_COUNT,
    daynum: DAY_COUNT,
    couponid: coupon?.id,
  });
  const price = answer.data?.price;
  if (price == null) throw failureOf(answer);
  return price;
}

/** Gives the new order's id. An answer without one is a failure, whatever its code. */
export async function placeOrder(hire: Hire, draft: OrderDraft): Promise<Numeric> {
  const answer = await addOrderApi({ obj: orderFields(await riderId(), hire, draft) });
  const { data } = answer;
  const isId = typeof data === 'number' || typeof data === 'string';
  if (isRefusal(answer) || !isId || isEmpty(data)) throw failureOf(answer);
  return data;
}
