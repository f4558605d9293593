import { store } from '@/app/store';

import { cityOf, type City } from './cities';

/** The city whose code the rider uses; nothing for one that the app does not know. */
export const readOwnCity = async (): Promise<City | undefined> =>
  cityOf((await store.get('userInfo'))?.defaultCity);
