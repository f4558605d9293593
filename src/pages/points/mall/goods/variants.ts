import dayjs from 'dayjs';

import type { MallGoodsDetail, MallSku, PurchaseQuota } from '@/api/mallRecords';
import { sameCode } from '@/api/numeric';

import { isSoldOut } from '../../parts/PictureNotes';
import { isOfType, PriceType } from '../prices';

import type { Offer } from './GoodsOffer';

/** Goods, or their order, that are bought with an address. */
export const goesByPost = ({ goodsType }: Pick<MallGoodsDetail, 'goodsType'>): boolean =>
  sameCode(goodsType, 3);

const isFullPrice = ({ priceType }: MallSku) => isOfType(priceType, PriceType.fullPrice);

export const variantsOf = (goods: MallGoodsDetail | undefined): MallSku[] =>
  goods?.skuList?.filter((variant) => !isFullPrice(variant)) ?? [];

/** The chosen variant for cash alone. */
export const fullPriceVariant = ({ goods, variant }: Offer): MallSku | undefined =>
  goods?.skuList?.find((other) => isFullPrice(other) && sameCode(other.skuNo, variant?.skuNo));

export const arePointsShort = ({ myPoints, variant }: Offer): boolean =>
  myPoints < Number(variant?.point ?? 0);

export const limitBlocks = ({ quota }: Offer): boolean =>
  !!quota && !sameCode(quota.canBuyFlag, '0');

export const POINTS_SHORT = '当前积分不足';

/** The first thing that keeps the rider from the chosen variant. */
export function obstacleTo(offer: Offer): string | undefined {
  if (arePointsShort(offer)) return POINTS_SHORT;
  if (isSoldOut(offer.variant?.goodsStock)) return '商品已兑完';
  return limitBlocks(offer) ? '您已达到限购上限' : undefined;
}

/** What is said of a quota's window, and the seconds to count down, by the server's clock. */
export function windowOf(quota: PurchaseQuota): { text: string; seconds?: number } | undefined {
  const until = (time: string) => Math.max(0, dayjs(time).diff(quota.sysNowTime, 'second') || 0);
  const flag = String(quota.canBuyFlag);
  if (flag === '3') return { text: '限购已结束' };
  if (flag === '2') return { text: '限购开始时间：', seconds: until(quota.validStTime) };
  if (flag !== '0' && flag !== '1') return undefined;
  return { text: '限购剩余时间：', seconds: until(quota.validEnTime) };
}

/** What the confirmation says that so many pieces cost. */
export function costLines({ priceType, price, point }: MallSku, count = 1): string[] {
  const { free, points, cash, both, fullPrice } = PriceType;
  const yuan = count === 1 ? (price ?? 0) : Number((Number(price ?? 0) * count).toFixed(2));
  return [
    isOfType(priceType, free, cash, both, fullPrice) ? `本次兑换需要花费${yuan}元` : '',
    isOfType(priceType, points, both) ? `本次兑换需要消耗${Number(point ?? 0) * count}积分` : '',
  ].filter(Boolean);
}
