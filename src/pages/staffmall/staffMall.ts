import { getCategoryListSA, getGoodsListSA, goodsAllShowSA, orderBuild } from '@/api/mall';
import type { Mall } from '@/pages/points/mall/Mall';
import { AdvertisingSpaceID } from '@/utils/enums';

const section = { categoryFirst: '76' };

/** The server keeps it to the staff on its white list. */
export const staffMall: Mall = {
  title: '员工商城',
  routes: {
    goods: 'PointGoodsSA',
    orders: 'ExchangeRecordSA',
    order: 'OrderDetailsSA',
    orderForm: 'OrderFormSA',
    addAddress: 'AddAddressSA',
    editAddress: 'EditAddressSA',
    pay: 'PayPageSA',
    paid: 'PaySuccessSA',
  },
  section,
  calls: {
    categories: () => getCategoryListSA(section),
    goodsList: (query) => getGoodsListSA({ ...query, ...section }),
    goods: (goodsId) => goodsAllShowSA({ goodsId, ...section }),
    build: orderBuild,
  },
  banner: { locationId: AdvertisingSpaceID.staffMallBanner, height: 136 },
};
