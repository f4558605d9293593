import { settings } from '@/app/settings/settings';
import { store } from '@/app/store';

export interface LatLng {
  lat: number;
  lng: number;
}

export const toLatLng = (point: { latitude: number; longitude: number }): LatLng => ({
  lat: point.latitude,
  lng: point.longitude,
});

/** Where the home tab takes the rider to be until it knows better. */
export const homePoint = toLatLng(settings.homeDefaultPoint);

/** Where the phone was last located. */
export async function lastFix(): Promise<LatLng> {
  const fix = await store.get('location_bus');
  return fix ? toLatLng(fix) : homePoint;
}
