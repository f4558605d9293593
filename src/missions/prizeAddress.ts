import type { Prize } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { listOrigin } from '@/app/listedOrigins';
import { routerHelper } from '@/app/navigation/routerHelper';

/** In the order in which they are to stand in the address. One that is undefined is left out. */
export type Query = Record<string, Numeric | null | undefined>;

function withQuery(
  address: string,
  query: Query,
  joint = address.includes('?') ? '&' : '?',
): string {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`);
  return `${address}${joint}${pairs.join('&')}`;
}

/** The web page of a lottery chance or of a prize; nothing where it has none. */
export const prizeAddress = (
  prize: Prize | undefined,
  query: Query,
  joint?: '?',
): string | undefined => (prize?.viewUrl ? withQuery(prize.viewUrl, query, joint) : undefined);

/** For an address from the operator's settings or server: the page there learns who the rider is. */
export function openOwnPage(uri: string | undefined, title: string): void {
  if (!uri) return;
  listOrigin(uri);
  routerHelper.navigate({ name: 'WebViewPage', params: { uri, title } });
}

export const openLottery = (prize: Prize | undefined, query: Query, joint?: '?'): void =>
  openOwnPage(prizeAddress(prize, query, joint), '抽奖');

export const openPrizePage = (prize: Prize | undefined, joint?: '?'): void =>
  openOwnPage(prizeAddress(prize, { userPrizeId: prize?.userPrizeId }, joint), '去领取');
