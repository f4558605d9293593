import type { Numeric } from '@/api/numeric';
import type { PremiumLineDetail } from '@/api/premiumLine';

import { formatLineItem, Way, type SpecialLineItem } from './specialLineItems';

/** One direction with all that its screen shows. What is not known is the empty text. */
export interface SpecialLineDetail extends SpecialLineItem {
  lineLength: string;
  singleTime: string;
  departTime: string;
  timesTypeNo: string;
  lineMapId: Numeric;
  lineMapIdReture: Numeric;
}

type MapIds = Pick<SpecialLineDetail, 'lineMapId' | 'lineMapIdReture'>;

/** What a card knows. The ids of the routes are those of both directions: they carry over. */
export const baseDetail = (card: Partial<SpecialLineItem>, ids?: MapIds): SpecialLineDetail => ({
  routeNo: card.routeNo ?? '',
  lineStatus: card.lineStatus ?? Way.up,
  lineName: card.lineName ?? '',
  startStation: card.startStation ?? '',
  endStation: card.endStation ?? '',
  price: card.price ?? '',
  originPrice: card.originPrice ?? '',
  tag: card.tag ?? '',
  ...{ lineLength: '', singleTime: '', departTime: '', timesTypeNo: '' },
  lineMapId: ids?.lineMapId ?? '',
  lineMapIdReture: ids?.lineMapIdReture ?? '',
});

const isSet = (value: Numeric | null | undefined) => !!value && Number(value) !== 0;

/** The server's answer for a direction; where it has gaps, what is shown stays. */
export function formatDetail(
  line: PremiumLineDetail,
  way: number,
  shown: SpecialLineDetail,
): SpecialLineDetail {
  const item = formatLineItem(line);
  const { lineLength, lineTime, lineStartTime, lineEndTime, timesTypeNo } =
    line.tbPremiumLineInfo ?? {};
  return {
    ...item,
    routeNo: item.routeNo || shown.routeNo,
    lineStatus: way,
    lineName: item.lineName || shown.lineName,
    startStation: item.startStation || shown.startStation,
    endStation: item.endStation || shown.endStation,
    tag: item.tag || shown.tag,
    lineLength: isSet(lineLength) ? `单程${lineLength}公里` : '',
    singleTime: isSet(lineTime) ? `单程时间${lineTime}分钟` : '',
    departTime: lineStartTime && lineEndTime ? `${lineStartTime}-${lineEndTime}` : '',
    timesTypeNo: timesTypeNo ?? '',
    lineMapId: line.lineMapId || shown.lineMapId,
    lineMapIdReture: line.lineMapIdReture || shown.lineMapIdReture,
  };
}

export const isReduced = ({ price, originPrice }: SpecialLineItem): boolean =>
  originPrice !== '' && String(originPrice) !== String(price);

export const FreeCoupon = { unknown: -1, takenToday: 0, toBeHad: 1, unused: 2 } as const;

const takenTexts: Record<number, string> = {
  [FreeCoupon.takenToday]: '明日再领',
  [FreeCoupon.unused]: '用完再领',
};

/** The coupon's button and the one that rides. */
export function couponButtons(state: number) {
  const taken = takenTexts[state];
  return {
    takeText: taken ?? '去领取',
    mayTake: state === FreeCoupon.toBeHad,
    rideText: taken ? '立即乘车' : '领券后乘车',
    mayRide: !!taken,
  };
}
