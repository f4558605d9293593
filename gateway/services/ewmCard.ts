import dayjs from 'dayjs';

import { Refusal } from '../refusal';
import { rideCodes } from '../rideCodes';
import type { Rider } from '../Riders';
import { accept, type Call, type Service } from '../service';

import { cardRelays } from './cardRelays';
import { rideRefunds } from './rideRefunds';
import { ticketCodes } from './tickets';

/** The wallet and the password-free Alipay account of a rider. */
const channels = ({ id, defaultChannel }: Rider) =>
  [
    { accountNo: `W${id}`, kind: 11 },
    { accountNo: `A${id}`, kind: 12 },
  ].map(({ accountNo, kind }, index) => ({
    accountNo,
    cardSubType: kind,
    cardSbuTypeId: kind,
    aliAuth: 1,
    sort: index === defaultChannel ? 0 : 1,
    status: 1,
  }));

function chooseChannel({ data, rider }: Call): void {
  rider.defaultChannel = channels(rider).findIndex(({ accountNo }) => accountNo === data.cardNo);
}

function busCodes({ data, rider }: Call) {
  const cardNo = String(data.cardNo);
  if (!cardNo) throw new Refusal('3114', '该支付方式暂不支持乘车码');
  if (cardNo.startsWith('W') && rider.balance < 2) throw new Refusal('3111', '余额不足2元');
  return rideCodes(cardNo);
}

function checkAuthorised({ rider }: Call): void {
  if (!rider.isAuthorised) throw new Refusal('2002', '您尚未授权');
}

const movements = ({ data, rider }: Call) => {
  const start = (Number(data.current) - 1) * Number(data.size);
  return {
    total: rider.movements.length,
    records: rider.movements.slice(start, start + Number(data.size)),
  };
};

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
    rider.balance += money;
    const createTime = dayjs(now).format('YYYY-MM-DD HH:mm:ss');
    rider.movements.unshift({ createTime, rechargeType: 1, type: '1', money });
  });
  return prepaid[String(data.regType)]?.(id);
}

export const ewmCard: Service = {
  ...cardRelays,
  ...rideRefunds,
  '/user/v1/userAuthApp': ({ rider }) => void (rider.isAuthorised = true),
  '/user/v1/getUserIsAuthApp': checkAuthorised,
  '/user/v1/updateDefaultCity': ({ data, rider }) =>
    void (rider.defaultCity = String(data.chooseDefaultCity)),
  '/user-account/v1/get-pay-channel': ({ rider }) => channels(rider),
  '/user-account/v1/edit-pay-channel': chooseChannel,
  '/user-account/v1/get-qrcode': busCodes,
  '/user-account/v1/get-times-ticket-qrcode': ticketCodes,
  '/buy-times-ticket-order/v1/getTimesTicketCount': ({ rider }) => ({
    ticketSum: rider.isAuthorised ? 3 : 0,
  }),
  '/buy-times-ticket-order/v1/isOpenTicketAccount': () => [
    { isOpen: 1, accountNo: 'T1', cardTypeName: '次票' },
  ],
  '/recharge-order/v1/balanceQuery': ({ rider }) => rider.balance.toFixed(2),
  '/recharge-order/v1/accountDetailsQuery': movements,
  '/recharge-order/v1/rechargeOrder': topUp,
  '/riding_evaluate/cid': accept,
  '/riding_evaluate/findOrder': () => ({ isEvaluation: 0 }),
};
