/*
 * Describes the points mall as plain data, which the shared mall screens take as their mall: its
 * title, routes, server calls and banner.
 */
import { getCategoryList, getGoodsList, goodsAllShow, orderBuildV2 } from '@/api/mall';
import { AdvertisingSpaceID } from '@/utils/enums';

import type { Mall } from '../mall/Mall';

/**
 * The route names must stay equal to the keys of pointsRoutes.
 */
export const pointsMall: Mall = {
  title: '积分商城',
  routes: {
    goods: 'PointGoods',
    orders: 'ExchangeRecord',
    order: 'OrderDetails',
    orderForm: 'OrderForm',
    addAddress: 'AddAddress',
    editAddress: 'EditAddress',
    pay: 'PayPage',
    paid: 'PaySuccess',
  },
  section: {},
  calls: {
    categories: () =>
      getCategoryList({ actionId: '', appCode: '', cityCode: '', data: '', version: '' }),
    goodsList: getGoodsList,
    // Wraps the bare id in the object that goodsAllShow takes.
    goods: (goodsId) => goodsAllShow({ goodsId }),
    build: orderBuildV2,
  },
  banner: { locationId: AdvertisingSpaceID.pointsMallBanner, height: 80 },
};
