import dayjs from 'dayjs';

import { openChannel, WALLET } from '../Purse';
import { pageOf } from '../pageOf';
import type { Call, Service } from '../service';

/** The order's id, where the vendor of `regType` looks for it. */
const prepaid: Record<string, (id: string) => unknown> = {
  1: (id) => ({ aliPrepayId: id }),
  2: (id) => ({
    wxAppId: 'wx0000000000000000',
    wxMchId: '1000000000',
    wxPrepayId: id,
    wxNonceStr: 'nonce',
    wxTimeStamp: '1735689600',
    wxSign: 'sign',
  }),
  5: (id) => ({
    ttAppid: 'tt0000000000000000',
    ttPartnerid: '1000000000',
    ttPrepayId: id,
    ttPackage: 'package',
    ttNonceStr: 'nonce',
    ttTimeStamp: '1735689600',
    ttSign: 'sign',
  }),
};

function topUp({ data, rider, payments, now }: Call) {
  const money = Number(data.money);
  const id = payments.open(() => {
    openChannel(rider, WALLET);
    rider.balance += money;
    const createTime = dayjs(now).format('YYYY-MM-DD HH:mm:ss');
    rider.movements.unshift({ createTime, rechargeType: 1, type: '1', money });
  });
  return prepaid[String(data.regType)]?.(id);
}

export const wallet: Service = {
  '/recharge-order/v1/balanceQuery': ({ rider }) => rider.balance.toFixed(2),
  '/recharge-order/v1/accountDetailsQuery': ({ data, rider }) => pageOf(rider.movements, data),
  '/recharge-order/v1/rechargeOrder': topUp,
};
