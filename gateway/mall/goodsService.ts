/*
 * Answers what the mall has to show: pages of goods, categories, one item in detail,
 * recommendations and a rider's quota. Goods come from the sections and are turned into offers,
 * while what is left of them is asked of the shop at each call. Lists carry a summary of the first
 * offer, and the detail carries an entry for each offer.
 */
import type { MallGoods, MallGoodsDetail } from '../../src/api/mallRecords';
import { pageOf } from '../pageOf';
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

import { WAY, type GoodsData } from './GoodsData';
import { allGoods, findOffer, goodsTypeOf, offersOf, skuAnswer } from './offers';
import { findSection } from './sections';
import { shopOf } from './Shop';

const HAND_OVER = {
  [WAY.code]: '兑换后请在“我的订单”中出示二维码，到公交服务中心领取。',
  [WAY.sms]: '兑换后请在“我的订单”中输入手机号领取。',
  [WAY.post]: '下单后三个工作日内快递寄出。',
};

/**
 * Needs goods with at least one variant, because the first offer stands for them all.
 */
function listed(goods: GoodsData, call: Call): MallGoods {
  const { goodsId, goodsName, salesDesc } = goods;
  const offers = offersOf(goods);
  // The residue of 0 is a filler: `goodsStock` is not among the fields taken from this answer.
  const { priceType, price, point, marketPrice, showImg, priceSkuNo } = skuAnswer(offers[0]!, 0);
  // Keyed by `skuNo`, so a variant with two prices counts once: 5 pieces left add 5 to the total,
  // not 10.
  const stocks = new Map(offers.map((offer) => [offer.skuNo, shopOf(call).residue(offer)]));
  return {
    ...{ goodsId, goodsName, salesDesc, priceType, price, point, marketPrice, showImg, priceSkuNo },
    showStock: { residue: [...stocks.values()].reduce((sum, left) => sum + left, 0) },
    lbpGoods: !!goods.quota,
  };
}

export function pageGoods(call: Call) {
  const { categoryFirst, categoryCode, goodsType, page } = call.data;
  // An unknown section gives an empty page and not a refusal. Without `categoryFirst` the points
  // mall is meant.
  const found = (findSection(categoryFirst)?.goods ?? [])
    .filter((goods) => !categoryCode || goods.categoryCode === categoryCode)
    .filter((goods) => !goodsType || goodsTypeOf(goods) === Number(goodsType))
    .map((goods) => listed(goods, call));
  return pageOf(found, page);
}

export const categoryList = ({ data }: Call) => findSection(data.categoryFirst)?.categories ?? [];

export function goodsAllShow(call: Call): MallGoodsDetail {
  // The search goes through all sections, so a goods id has to be unique across the mall.
  const goods = allGoods().find(({ goodsId }) => goodsId === Number(call.data.goodsId));
  if (!goods) throw new Refusal('3401', '商品不存在');
  return {
    goodsName: goods.goodsName,
    goodsType: goodsTypeOf(goods),
    salesDesc: goods.salesDesc,
    goodsDesc: `<p>${goods.goodsName}，澈港公交官方出品。</p><p>${HAND_OVER[goods.way]}</p>`,
    goodsRemark: '<p>划线价格为市场参考价，实际以兑换时的价格为准。</p>',
    imgList: goods.pictures.map((imgUrl) => ({ imgUrl })),
    skuList: offersOf(goods).map((offer) => skuAnswer(offer, shopOf(call).residue(offer))),
  };
}

export const goodsService: Service = {
  '/market/pageGoods': pageGoods,
  '/market/categoryList': categoryList,
  '/market/goodsAllShow': goodsAllShow,
  '/market/recommendList': (call) =>
    allGoods()
      .filter(({ isRecommended }) => isRecommended)
      .map((goods) => listed(goods, call)),
  '/market/userGoodsLbp': (call) =>
    shopOf(call).quota(findOffer(call.data.priceSkuNo), call.rider, call.now),
};
