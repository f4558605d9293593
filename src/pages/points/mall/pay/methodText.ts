/*
 * Turns an order's price type into the text for its payment method.
 */
import type { Numeric } from '@/api/numeric';

import { isOfType, PriceType } from '../prices';

/** How an order was paid. */
export function methodText(priceType: Numeric, withAlipay: boolean): string {
  const payment = `${withAlipay ? '支付宝' : '微信'}支付`;
  if (isOfType(priceType, PriceType.free)) return '免费';
  if (isOfType(priceType, PriceType.cash, PriceType.fullPrice)) return payment;
  // Type 3 with Alipay reads `积分兑换+支付宝支付`; type 1 and unknown types read `积分兑换`.
  return isOfType(priceType, PriceType.both) ? `积分兑换+${payment}` : '积分兑换';
}
