/*
 * Builds the web address of the lost-and-found pages from what a push message carries.
 */
import type { Numeric } from '@/api/numeric';
import { lostUrl } from '@/app/config';

export interface LostAndFound {
  /** 1 the rider's list, 2 an order, 3 an item. */
  state?: Numeric;
  lostNo?: string;
  token?: string;
}

export function lostAndFoundAddress({ state, lostNo = '', token = '' }: LostAndFound): string {
  // Escaped, since a raw `+` or `&` would change the query: `a+b` becomes `a%2Bb`.
  const rider = `token=${encodeURIComponent(token)}`;
  const item = `lostNo=${encodeURIComponent(lostNo)}`;
  switch (Number(state)) {
    case 1:
      return `${lostUrl}?${rider}`;
    case 2:
      return `${lostUrl}pages/orderDetail/orderDetail/?${item}&${rider}`;
    case 3:
      return `${lostUrl}pages/detail/detail/?${item}&${rider}`;
    // Also reached without a `state`, as that gives NaN.
    default:
      return lostUrl;
  }
}
