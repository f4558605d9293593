import { sameCode, type Numeric } from '@/api/numeric';
import type { PremiumLine } from '@/api/premiumLine';

/** `lineStatus` of a special line. */
export const Way = { up: 1, down: 2 } as const;

/** One direction of a special line, as its card shows it. */
export interface SpecialLineItem {
  routeNo: Numeric;
  lineStatus: Numeric;
  lineName: string;
  startStation: string;
  endStation: string;
  price: Numeric;
  originPrice: Numeric;
  tag: string;
}

/** The tapped card, and the targets of the switch. */
export interface SpecialLineParams extends Partial<SpecialLineItem> {
  upLine?: SpecialLineItem | null;
  downLine?: SpecialLineItem | null;
}

function getLineTag({ limitedTimeOffer, isNew }: PremiumLine): string {
  if (sameCode(limitedTimeOffer, 2)) return '限时活动';
  if (sameCode(limitedTimeOffer, 1)) return '优惠活动';
  return isNew && isNew !== '0' ? '新线路' : '';
}

export const formatLineItem = (line: PremiumLine): SpecialLineItem => ({
  routeNo: line.routeNo,
  lineStatus: line.lineStatus,
  lineName: line.routeName,
  startStation: line.startSiteName,
  endStation: line.endSiteName,
  price: (sameCode(line.isDiscount, 1) ? line.discountFare : line.fares) ?? '',
  originPrice: line.fares ?? '',
  tag: getLineTag(line),
});

/** Each line once, by its way up. */
export const formatLineList = (lines: PremiumLine[]): SpecialLineItem[] =>
  lines.filter(({ lineStatus }) => sameCode(lineStatus, Way.up)).map(formatLineItem);

export function getLinePair(lines: PremiumLine[], routeNo: Numeric) {
  const going = (way: number) => {
    const line = lines.find((one) => one.routeNo === routeNo && sameCode(one.lineStatus, way));
    return line ? formatLineItem(line) : null;
  };
  return { upLine: going(Way.up), downLine: going(Way.down) };
}
