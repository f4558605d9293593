import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { screen, type RouteTable } from '@/app/navigation/routeTable';
import type { Group } from '@/missions/groups';
import { AddAddress, EditAddress } from '@/pages/points/mall/addresses/addressPages';
import type { MallParams } from '@/pages/points/mall/Mall';

import { StaffCartPage } from './cart/StaffCartPage';
import { PointGoodsSA } from './goods/PointGoodsSA';
import { ExchangeRecordSA } from './orders/ExchangeRecordSA';
import {
  OrderDetailsSA,
  OrderFormSA,
  PayPageSA,
  PaySuccessSA,
  PointsMallSA,
} from './staffMallPages';
import { ProductDetail } from './welfare/ProductDetail';
import { ReservationRecordPage } from './welfare/ReservationRecordPage';
import { StaffActivie } from './welfare/StaffActivie';

/** The group's settings, as JSON text. */
type Settings = { customObj?: string | null };

export interface StaffmallRoutes {
  ProductDetail: Settings & { detail: Mission; runStatus?: Numeric };
  StaffActivie: undefined;
  /** Neither the set nor its entry, where nothing has been reserved. */
  ReservationRecordPage: Settings & { detail?: Mission; userData?: UserMissionStatus };
  PointsMallSA: { missionGroup?: Group } | undefined;
  PointGoodsSA: MallParams['goods'];
  ExchangeRecordSA: MallParams['orders'];
  OrderDetailsSA: MallParams['order'];
  OrderFormSA: MallParams['orderForm'];
  AddAddressSA: MallParams['addAddress'];
  PayPageSA: MallParams['pay'];
  PaySuccessSA: MallParams['paid'];
  EditAddressSA: MallParams['editAddress'];
  StaffCartPage: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends StaffmallRoutes {}
}

export const staffmallRoutes: RouteTable<StaffmallRoutes> = {
  ProductDetail: screen(() => ProductDetail),
  StaffActivie: screen(() => StaffActivie),
  ReservationRecordPage: screen(() => ReservationRecordPage),
  PointsMallSA: screen(() => PointsMallSA),
  PointGoodsSA: screen(() => PointGoodsSA),
  ExchangeRecordSA: screen(() => ExchangeRecordSA),
  OrderDetailsSA: screen(() => OrderDetailsSA),
  OrderFormSA: screen(() => OrderFormSA),
  AddAddressSA: screen(() => AddAddress),
  PayPageSA: screen(() => PayPageSA),
  PaySuccessSA: screen(() => PaySuccessSA),
  EditAddressSA: screen(() => EditAddress),
  StaffCartPage: screen(() => StaffCartPage),
};
