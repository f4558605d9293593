import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface AibusRoutes {
  AiBusPage: undefined;
  AiBusListPage: undefined;
  AiBusConfirmPage: undefined;
  RouteListPage: undefined;
  AiBusReservationPage: undefined;
  MyReservationPage: undefined;
  ReservationInfoPage: undefined;
  SelectPassengersPage: undefined;
  AddPassengersPage: undefined;
  SelectQRcodePage: undefined;
  AiBusStartPage: undefined;
  AiBusInfoPage: undefined;
  AiBusDetailsPage: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends AibusRoutes {}
}

export const aibusRoutes: RouteTable<AibusRoutes> = {
  AiBusPage: notBuilt,
  AiBusListPage: notBuilt,
  AiBusConfirmPage: notBuilt,
  RouteListPage: notBuilt,
  AiBusReservationPage: notBuilt,
  MyReservationPage: notBuilt,
  ReservationInfoPage: notBuilt,
  SelectPassengersPage: notBuilt,
  AddPassengersPage: notBuilt,
  SelectQRcodePage: notBuilt,
  AiBusStartPage: notBuilt,
  AiBusInfoPage: notBuilt,
  AiBusDetailsPage: notBuilt,
};
