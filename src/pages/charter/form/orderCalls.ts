import type { CharterCoupon, CharterOrder } from '@/api/charterRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { sendOnce } from '@/api/sendOnce';
import type { ScreenLife } from '@/app/ScreenLife';

import { isEmpty } from '../server/isEmpty';
import { isUnpaid } from '../orders/orderStates';
import { failureOf, isRefusal } from '../server/answers';
import { loadOrders } from '../server/loadOrders';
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

const sendOrder = sendOnce<Numeric>();

/** Orders that their riders have been led to: another one like them is meant. */
const known = new Set<string>();

/** The order for this draft that stands unpaid, though the answer to it was lost. */
function placedBefore(
  { car, baocheType }: Hire,
  { trip }: OrderDraft,
  orders: CharterOrder[],
): CharterOrder | undefined {
  const start = `${trip.dayValue} ${trip.dayTimeValue}`;
  return orders.find(
    (order) =>
      !known.has(String(order.order_id)) &&
      isUnpaid(order.orderstatus) &&
      sameCode(order.carid, car.car_id) &&
      sameCode(order.baotype, baocheType.id) &&
      order.day?.startsWith(start) &&
      order.startname === trip.startAddress.name &&
      order.endname === trip.endAddress.name,
  );
}

/** Gives the new order's id. An answer without one is a failure, whatever its code. */
export async function placeOrder(hire: Hire, draft: OrderDraft): Promise<Numeric> {
  const answer = await addOrderApi({ obj: orderFields(await riderId(), hire, draft) });
  const { data } = answer;
  const isId = typeof data === 'number' || typeof data === 'string';
  if (isRefusal(answer) || !isId || isEmpty(data)) throw failureOf(answer);
  return data;
}

/** As `placeOrder`, but after a lost answer it first looks for the order among the rider's. */
export async function placeOnce(
  screen: Pick<ScreenLife, 'whileOpen'>,
  hire: Hire,
  draft: OrderDraft,
): Promise<Numeric> {
  const id = await sendOrder(
    { hire, draft },
    () => screen.whileOpen(placeOrder(hire, draft)),
    async () => placedBefore(hire, draft, await screen.whileOpen(loadOrders()))?.order_id,
  );
  known.add(String(id));
  return id;
}
