/*
 * Tells a rider's balance and movements and takes orders to top up. An order changes nothing by
 * itself: the balance and the list of movements change together in the callback handed to
 * payments.open.
 */
import dayjs from 'dayjs';

import { openChannel, WALLET } from '../Purse';
import { pageOf } from '../pageOf';
import { prepaid } from '../prepaid';
import type { Call, Service } from '../service';

function topUp({ data, rider, payments, now }: Call) {
  const money = Number(data.money);
  const id = payments.open(() => {
    openChannel(rider, WALLET);
    rider.balance += money;
    // The time of the order's call, however much later the callback runs.
    const createTime = dayjs(now).format('YYYY-MM-DD HH:mm:ss');
    rider.movements.unshift({ createTime, rechargeType: 1, type: '1', money });
  }, rider);
  return prepaid(data.regType, id);
}

export const wallet: Service = {
  '/recharge-order/v1/balanceQuery': ({ rider }) => rider.balance.toFixed(2),
  '/recharge-order/v1/accountDetailsQuery': ({ data, rider }) => pageOf(rider.movements, data),
  '/recharge-order/v1/rechargeOrder': topUp,
};
