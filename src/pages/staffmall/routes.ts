import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface StaffmallRoutes {
  ProductDetail: undefined;
  StaffActivie: undefined;
  ReservationRecordPage: undefined;
  PointsMallSA: undefined;
  PointGoodsSA: undefined;
  ExchangeRecordSA: undefined;
  OrderDetailsSA: undefined;
  OrderFormSA: undefined;
  AddAddressSA: undefined;
  PayPageSA: undefined;
  PaySuccessSA: undefined;
  EditAddressSA: undefined;
  StaffCartPage: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends StaffmallRoutes {}
}

export const staffmallRoutes: RouteTable<StaffmallRoutes> = {
  ProductDetail: notBuilt,
  StaffActivie: notBuilt,
  ReservationRecordPage: notBuilt,
  PointsMallSA: notBuilt,
  PointGoodsSA: notBuilt,
  ExchangeRecordSA: notBuilt,
  OrderDetailsSA: notBuilt,
  OrderFormSA: notBuilt,
  AddAddressSA: notBuilt,
  PayPageSA: notBuilt,
  PaySuccessSA: notBuilt,
  EditAddressSA: notBuilt,
  StaffCartPage: notBuilt,
};
