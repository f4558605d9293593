/*
 * Opens the ride record page and hands the card over as item.
 */
import type { FamilyCard } from '@/api/familyCard';
import { routerHelper } from '@/app/navigation/routerHelper';

export const openRides = (item: FamilyCard | undefined): void =>
  routerHelper.navigate({ name: 'NursingRideRecordPage', params: { item } });
