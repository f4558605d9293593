import { settings } from '@/app/settings/settings';
import { store } from '@/app/store';
import { AppSystemId } from '@/utils/enums';

/** Where the rider logs in, and to which application. */
export async function loginPlace() {
  const { latitude, longitude } = (await store.get('myCoords')) ?? settings.cityCentre;
  return { lat: latitude, lnt: longitude, systemId: AppSystemId.cgbusappNew };
}
