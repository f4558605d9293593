/*
 * Keeps each rider's cart as quantities by price number and looks up goods and stock afresh
 * whenever the cart is listed. What goes in passes through `linesOf`, so unknown goods and
 * quantities below 1 are refused as they are for orders.
 */
import { kept } from '../kept';
import { Refusal } from '../refusal';
import type { Rider } from '../Riders';
import type { Call, Service } from '../service';

import { findOffer, skuAnswer } from './offers';
import { linesOf } from './orders';
import { shopOf } from './Shop';

/** Quantities by `priceSkuNo`. */
const cartOf = kept((_: Rider) => new Map<string, number>());

/**
 * Numbers that are not in the cart are passed over, so an order placed without the cart can call
 * this too.
 */
export const removeFromCart = (rider: Rider, priceSkuNos: unknown[]): void =>
  priceSkuNos.forEach((priceSkuNo) => cartOf(rider).delete(String(priceSkuNo)));

function add({ rider, data }: Call): void {
  const [{ offer, buyCount }] = linesOf([data]);
  const cart = cartOf(rider);
  // Adds to what is there, while `cover` replaces it: with 2 in the cart, adding 3 gives 5 and
  // covering with 3 gives 3.
  cart.set(offer.priceSkuNo, (cart.get(offer.priceSkuNo) ?? 0) + buyCount);
}

function cover(call: Call): void {
  const [{ offer, buyCount }] = linesOf([call.data]);
  if (buyCount > shopOf(call).residue(offer)) throw new Refusal('3403', '商品库存不足');
  cartOf(call.rider).set(offer.priceSkuNo, buyCount);
}

export const cartService: Service = {
  '/market/carList': (call) =>
    [...cartOf(call.rider)].map(([priceSkuNo, buyCount]) => {
      const offer = findOffer(priceSkuNo);
      return { goods: skuAnswer(offer, shopOf(call).residue(offer)), buyCount };
    }),
  '/market/carSize': ({ rider }) => cartOf(rider).size,
  '/market/addGoods': add,
  '/market/coverGoods': cover,
  '/market/removeGoods': ({ rider, data }) => removeFromCart(rider, [data.priceSkuNo]),
  '/market/removeGoodsBatch': ({ rider, data }) =>
    removeFromCart(rider, data.priceSkuNoList as unknown[]),
};
