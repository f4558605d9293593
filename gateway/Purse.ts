import dayjs from 'dayjs';

import type { WalletEntry } from '../src/api/payRecords';
import type { BalanceRefundApplication } from '../src/api/universal';

export const WALLET = 11;
export const ALIPAY = 12;

/** One way to pay for bus rides that the rider has opened. */
export interface Channel {
  kind: number;
  isSigned: boolean;
}

/** A rider's money, and the ways in which it gets to the bus. */
export interface Purse {
  /** Yuan in the wallet. */
  balance: number;
  /** The newest first, as the refunds. */
  movements: WalletEntry[];
  refunds: BalanceRefundApplication[];
  channels: Channel[];
  /** Kind of the chosen one among the channels. */
  defaultChannel?: number;
  /** Codes of the partner cities whose agreement the rider has cancelled. */
  unsignedCities: Set<string>;
}

/** The rider's channel of that kind, opened now if there is none. A wallet needs no signing. */
export function openChannel({ channels }: Purse, kind: number): Channel {
  const known = channels.find((channel) => channel.kind === kind);
  const channel = known ?? { kind, isSigned: kind === WALLET };
  if (!known) channels.push(channel);
  return channel;
}

export const emptyPurse = (): Purse => ({
  balance: 0,
  movements: [],
  refunds: [],
  channels: [],
  unsignedCities: new Set(),
});

const pastMovements = (): WalletEntry[] =>
  Array.from({ length: 14 }, (_, index) => {
    const isRefund = index % 5 === 3;
    return {
      createTime: dayjs('2025-01-01 08:00:00')
        .subtract(index * 13_007, 'minute')
        .format('YYYY-MM-DD HH:mm:ss'),
      rechargeType: index % 3 === 1 ? 2 : 1,
      type: isRefund ? '2' : '1',
      money: isRefund ? -20 : ([50, 30, 100, 20][index % 4] ?? 0),
    };
  });

const pastRefunds = (): BalanceRefundApplication[] => [
  {
    refundApplyNo: 'R202412020003',
    state: 40,
    applyTime: '2024-12-02 10:12:00',
    money: 20,
    actualMoney: 20,
    refundTime: '2024-12-05 09:00:00',
  },
  {
    refundApplyNo: 'R202411080002',
    state: 90,
    applyTime: '2024-11-08 18:40:00',
    money: 42.5,
    refundReason: '充值金额选错了',
    rejectReason: '尚有行程未结算，请结算后再申请',
  },
  { refundApplyNo: 'R202410170001', state: 110, applyTime: '2024-10-17 07:55:00', money: 35 },
];

/** Of a rider who has paid by wallet and by Alipay for a while. */
export const usedPurse = (balance: number): Purse => ({
  ...emptyPurse(),
  balance,
  movements: pastMovements(),
  refunds: pastRefunds(),
  channels: [WALLET, ALIPAY].map((kind) => ({ kind, isSigned: true })),
});
