import type { MallOrder } from '@/api/mallRecords';
import { sameCode, type Numeric } from '@/api/numeric';

type Amount = Numeric | null | undefined;

export const PriceType = { free: 0, points: 1, cash: 2, both: 3, fullPrice: 4 } as const;

export const isOfType = (priceType: Amount, ...types: number[]): boolean =>
  types.some((type) => sameCode(type, priceType));

/** It costs no money: the rider exchanges, and does not buy. */
export const isExchange = (priceType: Amount): boolean =>
  isOfType(priceType, PriceType.free, PriceType.points);

/** A price by its type. A part that is 0 is written out. */
export function renderPriceText(priceType: Amount, cash: Amount, points: Amount): string {
  const [yuan, point] = [`${cash ?? 0}元`, `${points ?? 0}积分`];
  if (isOfType(priceType, PriceType.free)) return '免费';
  if (isOfType(priceType, PriceType.points)) return point;
  if (isOfType(priceType, PriceType.both)) return `${yuan}+${point}`;
  return isOfType(priceType, PriceType.cash, PriceType.fullPrice) ? yuan : '';
}

/** An amount without a type. A part that is 0 is left out. */
export function renderAmountText(cash: Amount, points: Amount, none: string): string {
  const parts = [Number(cash) ? `${cash}元` : '', Number(points) ? `${points}积分` : ''];
  return parts.filter(Boolean).join('+') || none;
}

/** Goods are never shown at their full price. */
export const goodsPriceText = (goods: { priceType: Numeric; price?: Amount; point?: Amount }) =>
  isOfType(goods.priceType, PriceType.fullPrice)
    ? ''
    : renderPriceText(goods.priceType, goods.price, goods.point);

export const orderPriceText = ({ priceType, allPrice, allPoints }: MallOrder): string =>
  renderPriceText(priceType, allPrice, allPoints);
