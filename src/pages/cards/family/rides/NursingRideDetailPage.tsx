/*
 * Shows a single ride of a linked card from the record passed along, or from an empty record if
 * none was.
 */
import type { ScreenProps } from '@/app/navigation/routeTable';
import { RideDetail } from '@/pages/records/detail/RideDetail';

import type { CardsRoutes } from '../../routes';

import { familyDetail } from './familyRides';

export const NursingRideDetailPage = ({
  route,
}: ScreenProps<CardsRoutes['NursingRideDetailPage']>) => (
  <RideDetail detail={familyDetail(route.params?.orderData ?? {})} />
);
