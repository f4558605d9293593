import { passBill, WECHAT } from '@/pages/coupons/pass/passBill';
import type { PassKind } from '@/pages/coupons/pass/usePass';
import { OS } from '@/platform/os';

export const WEEKLY_PASS: PassKind = { ticketTypeNo: '0042', ticketType: '3' };

/** On an iPhone nobody waits for WeChat's answer: the rider's return starts the question. */
export const weeklyPassBill: typeof passBill = (screen, ticketTypeNo, payType) => {
  const bill = passBill(screen, ticketTypeNo, payType);
  return OS === 'ios' && payType === WECHAT
    ? { ...bill, asksOnReturn: true, settleMs: () => 8000 }
    : bill;
};
