import { ModelAd } from '@/components/adverts/ModelAd';
import { AdvertisingSpaceID } from '@/utils/enums';
import { Observed, useObserved } from '@/utils/Observed';

type Place = 'homeModel' | 'rideCodeModel';

const wanted = new Observed<{ places: readonly Place[] }>({ places: [] });

const without = (place: Place) => wanted.current().places.filter((other) => other !== place);
const show = (place: Place) => wanted.set({ places: [...without(place), place] });
const remove = (place: Place) => wanted.set({ places: without(place) });

/** Over the main frame, once the start of the app is through. */
export const showHomeAd = (): void => show('homeModel');

/** Over the ride code, when a push message asks for it. */
export const showRideCodeAd = (): void => show('rideCodeModel');

/** The interstitials that belong to no screen. */
export function Interstitials() {
  const { places } = useObserved(wanted);
  return places.map((place) => (
    <ModelAd
      key={place}
      locationId={AdvertisingSpaceID[place]}
      onSuccess={() => remove(place)}
      onError={() => remove(place)}
    />
  ));
}
