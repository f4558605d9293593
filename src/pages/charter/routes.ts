/*
 * Declares which params each charter screen takes and maps each route name to its component. The
 * param types are also merged into the app's own route list, so navigation elsewhere is checked
 * against them. A new screen needs an entry in both the interface and the table.
 */
import type { Numeric } from '@/api/numeric';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { DZAddressMap } from './address/DZAddressMap';
import { DZAddressSearch } from './address/DZAddressSearch';
import type { AddressRequest } from './address/reportAddress';
import { DZCarSearch } from './carSearch/DZCarSearch';
import { DZOrder } from './form/DZOrder';
import { DZHome } from './home/DZHome';
import { DZOrderDetail } from './orders/DZOrderDetail';
import { DZOrderList } from './orders/DZOrderList';
import { DZCoupon, DZInvoice, DZPassenger } from './pickers/pickerScreens';
import type { SearchData } from './openOrderForm';

/** An advert may open any of these screens, with any of its params missing. */
export interface CharterRoutes {
  /**
   * Undefined stands for a screen that takes no params.
   */
  DZHome: undefined;
  DZCarSearch: { searchData?: Partial<SearchData> } | undefined;
  DZOrder: { searchData?: Partial<SearchData> } | undefined;

  DZAddressSearch: AddressRequest | undefined;
  DZAddressMap: AddressRequest | undefined;
  /**
   * This name and DZMapView open the same screen as DZAddressMap, so all three share its params.
   */
  DZMap: AddressRequest | undefined;
  DZMapView: AddressRequest | undefined;

  DZPassenger: undefined;
  DZInvoice: undefined;
  DZCoupon: undefined;

  DZOrderList: undefined;
  /**
   * Even the order's id may be missing, so the screen has to cope without one.
   */
  DZOrderDetail: { oid?: Numeric } | undefined;
}

/**
 * Declaration merging: the interface of the same name in that module gains these members.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends CharterRoutes {}
}

/**
 * Each component is wrapped in a function, so it is read only when that function is called.
 */
export const charterRoutes: RouteTable<CharterRoutes> = {
  DZHome: screen(() => DZHome),
  DZCarSearch: screen(() => DZCarSearch),
  DZOrder: screen(() => DZOrder),
  DZAddressSearch: screen(() => DZAddressSearch),
  DZAddressMap: screen(() => DZAddressMap),
  DZMap: screen(() => DZAddressMap),
  DZMapView: screen(() => DZAddressMap),
  DZPassenger: screen(() => DZPassenger),
  DZInvoice: screen(() => DZInvoice),
  DZCoupon: screen(() => DZCoupon),
  DZOrderList: screen(() => DZOrderList),
  DZOrderDetail: screen(() => DZOrderDetail),
};
