/*
 * Turns the goods of all sections into offers, one for each price of each variant, and finds them
 * by number. Offers are built anew at every call, so they have to be compared by `skuNo` or
 * `priceSkuNo` and not by identity. `skuAnswer` then joins an offer with the stock figure its
 * caller supplies.
 */
import type { MallSku } from '../../src/api/mallRecords';
import { Refusal } from '../refusal';

import { POSTED, WAY, type GoodsData, type VariantData } from './GoodsData';
import { sections } from './sections';

const FULL_PRICE = 4;

/** One price of one variant: what a `priceSkuNo` names. */
export interface Offer {
  categoryFirst?: string;
  goods: GoodsData;
  variant: VariantData;
  skuNo: string;
  priceSkuNo: string;
  priceType: number;
  price: number;
  point: number;
}

/**
 * Points alone give 1, cash alone 2, both 3, and neither 0. The full price has a type of its own,
 * 4, which this sum does not yield.
 */
export const priceTypeOf = (price: number, point: number): number =>
  (price > 0 ? 2 : 0) + (point > 0 ? 1 : 0);

export const goodsTypeOf = ({ goodsType, way }: GoodsData): number =>
  goodsType ?? (way === WAY.post ? POSTED : 1);

/** Each variant's own price, then its full price if it has one. */
export function offersOf(goods: GoodsData): Offer[] {
  // Found by identity, so the goods must be the very object that a section holds.
  const categoryFirst = sections.find((section) => section.goods.includes(goods))?.categoryFirst;
  return goods.variants.flatMap((variant, at) => {
    const { price = 0, point = 0, fullPrice } = variant;
    // The number follows from the variant's position: the first variant of goods 6301 is S6301-1,
    // with S6301-1P as its own price and S6301-1F as a full price. Reordering variants renumbers
    // them.
    const skuNo = `S${goods.goodsId}-${at + 1}`;
    const of = { categoryFirst, goods, variant, skuNo };
    const own = {
      ...of,
      priceSkuNo: `${skuNo}P`,
      priceType: priceTypeOf(price, point),
      price,
      point,
    };
    // A full price of 0 counts as none.
    if (!fullPrice) return [own];
    return [
      own,
      { ...of, priceSkuNo: `${skuNo}F`, priceType: FULL_PRICE, price: fullPrice, point: 0 },
    ];
  });
}

export const allGoods = (): GoodsData[] => sections.flatMap(({ goods }) => goods);

export function findOffer(wanted: unknown): Offer {
  const offer = allGoods()
    .flatMap(offersOf)
    .find(({ priceSkuNo }) => priceSkuNo === wanted);
  if (!offer) throw new Refusal('3401', '商品不存在');
  return offer;
}

export function skuAnswer({ goods, variant, ...offer }: Offer, residue: number): MallSku {
  const { skuNo, priceSkuNo, priceType, price, point } = offer;
  return {
    ...{ skuNo, priceSkuNo, priceType, price, point },
    marketPrice: variant.marketPrice,
    modelName: variant.modelName ?? '默认规格',
    goodsName: goods.goodsName,
    showImg: { imgUrl: goods.pictures[0] ?? '' },
    goodsStock: { residue, publish: variant.stock },
  };
}
