import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface PointsRoutes {
  IntegralDetails: undefined;
  MyPointsPrizesPage: undefined;
  PointsMall: undefined;
  PointGoods: undefined;
  ExchangeRecord: undefined;
  OrderDetails: undefined;
  OrderForm: undefined;
  AddAddress: undefined;
  EditAddress: undefined;
  PayPage: undefined;
  PaySuccess: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends PointsRoutes {}
}

export const pointsRoutes: RouteTable<PointsRoutes> = {
  IntegralDetails: notBuilt,
  MyPointsPrizesPage: notBuilt,
  PointsMall: notBuilt,
  PointGoods: notBuilt,
  ExchangeRecord: notBuilt,
  OrderDetails: notBuilt,
  OrderForm: notBuilt,
  AddAddress: notBuilt,
  EditAddress: notBuilt,
  PayPage: notBuilt,
  PaySuccess: notBuilt,
};
