import { useSyncExternalStore } from 'react';

import { ModelAd } from '@/components/adverts/ModelAd';
import { AdvertisingSpaceID } from '@/utils/enums';

type Place = 'homeModel' | 'rideCodeModel';

let wanted: readonly Place[] = [];
const listeners = new Set<() => void>();

function change(next: readonly Place[]): void {
  wanted = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const show = (place: Place) => change([...wanted.filter((other) => other !== place), place]);
const remove = (place: Place) => change(wanted.filter((other) => other !== place));

/** Over the main frame, once the start of the app is through. */
export const showHomeAd = (): void => show('homeModel');

/** Over the ride code, when a push message asks for it. */
export const showRideCodeAd = (): void => show('rideCodeModel');

/** The interstitials that belong to no screen. */
export function Interstitials() {
  const places = useSyncExternalStore(subscribe, () => wanted);
  return places.map((place) => (
    <ModelAd
      key={place}
      locationId={AdvertisingSpaceID[place]}
      onSuccess={() => remove(place)}
      onError={() => remove(place)}
    />
  ));
}
