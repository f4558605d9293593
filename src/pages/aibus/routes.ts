/*
 * Declares the driverless bus screens, with the params each one takes, and ties every name to its
 * page component. The interface is the single list of names and params: it types the table below
 * and is merged into the app's own Routes. A new screen therefore needs an entry in both the
 * interface and the table.
 */
import type { DriverlessLine } from '@/api/driverlessRecords';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import type { BoardingParams } from './boarding/boardingCode';
import { SelectQRcodePage } from './boarding/SelectQRcodePage';
import { AiBusConfirmPage } from './booking/AiBusConfirmPage';
import { ReservationInfoPage, type BookingParams } from './booking/ReservationInfoPage';
import { AiBusDetailsPage } from './detail/AiBusDetailsPage';
import type { ReservationParams } from './detail/ShownReservation';
import { AiBusInfoPage } from './home/AiBusInfoPage';
import { AiBusPage } from './home/AiBusPage';
import { AiBusStartPage } from './home/AiBusStartPage';
import type { ChosenLine } from './lines/lineRecords';
import { AiBusListPage } from './list/AiBusListPage';
import { AiBusReservationPage } from './map/AiBusReservationPage';
import { AddPassengersPage } from './passengers/AddPassengersPage';
import { SelectPassengersPage, type ChooserParams } from './passengers/SelectPassengersPage';
import { MyReservationPage } from './reservations/MyReservationPage';
import { RouteListPage } from './switcher/RouteListPage';

/**
 * A plain `undefined` marks a screen that takes no params. Where it is joined to a type, the
 * screen may also be opened without them and has to cope with that.
 */
export interface AibusRoutes {
  AiBusPage: undefined;
  AiBusListPage: undefined;
  /**
   * Even when params are given, the line itself may be absent.
   */
  AiBusConfirmPage: { selLine?: DriverlessLine } | undefined;
  RouteListPage: undefined;
  AiBusReservationPage: ChosenLine | undefined;
  MyReservationPage: undefined;
  ReservationInfoPage: BookingParams | undefined;
  SelectPassengersPage: ChooserParams | undefined;
  AddPassengersPage: undefined;
  SelectQRcodePage: BoardingParams | undefined;
  AiBusStartPage: undefined;
  AiBusInfoPage: undefined;
  /**
   * openDetail fills these with the reservation's key and its record.
   */
  AiBusDetailsPage: ReservationParams | undefined;
}

/**
 * Module augmentation: TypeScript merges these entries into the Routes interface declared there,
 * so its users see these names too. It exists for type checking only and leaves nothing at run
 * time.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends AibusRoutes {}
}

/**
 * Each page is handed over in a function, so it is looked up when that function is called, not
 * while the table is built. That matters should imports run in a circle.
 */
export const aibusRoutes: RouteTable<AibusRoutes> = {
  AiBusPage: screen(() => AiBusPage),
  AiBusListPage: screen(() => AiBusListPage),
  AiBusConfirmPage: screen(() => AiBusConfirmPage),
  RouteListPage: screen(() => RouteListPage),
  AiBusReservationPage: screen(() => AiBusReservationPage),
  MyReservationPage: screen(() => MyReservationPage),
  ReservationInfoPage: screen(() => ReservationInfoPage),
  SelectPassengersPage: screen(() => SelectPassengersPage),
  AddPassengersPage: screen(() => AddPassengersPage),
  SelectQRcodePage: screen(() => SelectQRcodePage),
  AiBusStartPage: screen(() => AiBusStartPage),
  AiBusInfoPage: screen(() => AiBusInfoPage),
  AiBusDetailsPage: screen(() => AiBusDetailsPage),
};
