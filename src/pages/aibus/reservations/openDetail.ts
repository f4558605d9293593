/*
 * Opens the detail screen with the reservation's key and the record already at hand.
 */
import type { UserPlan } from '@/api/driverlessRecords';
import { routerHelper } from '@/app/navigation/routerHelper';

import { keyOf } from './reservation';

export const openDetail = (orderData: UserPlan): void =>
  routerHelper.navigate({
    name: 'AiBusDetailsPage',
    params: { orderId: keyOf(orderData), orderData },
  });
