/*
 * Names the points pages for the app's navigation, giving each route its parameters as a type and
 * its component as a value.
 */
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { IntegralDetails } from './details/IntegralDetails';
import { PointGoods } from './pointsmall/PointGoods';
import type { MallParams } from './mall/Mall';
import { OrderDetails } from './pointsmall/OrderDetails';
import { ExchangeRecord } from './pointsmall/ExchangeRecord';
import { AddAddress, EditAddress } from './mall/addresses/addressPages';
import { OrderForm, PayPage, PaySuccess, PointsMall } from './pointsmall/pointsMallPages';
import { MyPointsPrizesPage } from './prizes/MyPointsPrizesPage';

/**
 * Undefined marks a page that takes no parameters. The others borrow theirs from MallParams, so a
 * change there reaches both the callers and the screens.
 */
export interface PointsRoutes {
  IntegralDetails: undefined;
  MyPointsPrizesPage: undefined;
  PointsMall: undefined;
  PointGoods: MallParams['goods'];
  ExchangeRecord: MallParams['orders'];
  OrderDetails: MallParams['order'];
  OrderForm: MallParams['orderForm'];
  AddAddress: MallParams['addAddress'];
  EditAddress: MallParams['editAddress'];
  PayPage: MallParams['pay'];
  PaySuccess: MallParams['paid'];
}

/**
 * Merges these names into the app-wide Routes type. This exists for the type checker alone and
 * registers nothing at run time.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends PointsRoutes {}
}

/**
 * Each component is wrapped in a function, so it is read only when that function is called and not
 * while the table is being built.
 */
export const pointsRoutes: RouteTable<PointsRoutes> = {
  IntegralDetails: screen(() => IntegralDetails),
  MyPointsPrizesPage: screen(() => MyPointsPrizesPage),
  PointsMall: screen(() => PointsMall),
  PointGoods: screen(() => PointGoods),
  ExchangeRecord: screen(() => ExchangeRecord),
  OrderDetails: screen(() => OrderDetails),
  OrderForm: screen(() => OrderForm),
  AddAddress: screen(() => AddAddress),
  EditAddress: screen(() => EditAddress),
  PayPage: screen(() => PayPage),
  PaySuccess: screen(() => PaySuccess),
};
