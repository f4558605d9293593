/*
 * Loads packages and car groups side by side, stores each under its own key and gives both to the
 * screen as one load. The stored cars depend on the packages, so `loadCars` receives the running
 * promise and can start its own request at once.
 */
import { listIn } from '@/api/answers';
import type { CharterCarGroup, CharterPackage } from '@/api/charterRecords';
import { store } from '@/app/store';
import { useLoad } from '@/components/loaded/useLoad';

import { failureOf, tellFailure } from '../server/answers';
import { loadCarGroups } from '../server/loadCarGroups';
import { getDZHomeApi } from '../server/operations';
import { riderIdIfAny } from '../server/riderId';

import { carsToKeep } from './carEntries';
import { ANY } from './filter';

interface Offer {
  packages: CharterPackage[];
  groups: CharterCarGroup[];
}

/**
 * Goes in front of the stored packages only; the list returned to the screen lacks it.
 */
const anyPackage: CharterPackage = { id: '0', title: ANY, desc: '套餐', tips: '-', selected: '1' };

async function loadPackages(): Promise<CharterPackage[]> {
  const answer = await getDZHomeApi({ userid: await riderIdIfAny() });
  // An answer without the list is a failure, but an empty list is accepted.
  if (!Array.isArray(answer.data?.ywflsj)) throw failureOf(answer);
  const packages = listIn(answer.data.ywflsj).map((one) => ({ ...one, selected: '0' as const }));
  await store.save('dzYWTags', [anyPackage, ...packages]);
  return packages;
}

async function loadCars(packages: Promise<CharterPackage[]>): Promise<CharterCarGroup[]> {
  const groups = await loadCarGroups();
  // Failed packages count as none, so the cars are stored all the same.
  await store.save('dzYWCars', carsToKeep(groups, await packages.catch(() => [])));
  return groups;
}

/** Each is stored too, also without the other: an order names them only by their ids. */
async function loadOffer(): Promise<Offer> {
  const asked = loadPackages();
  // Rejects at the first failure, while the other load runs on and still stores its part.
  const [packages, groups] = await Promise.all([asked, loadCars(asked)]);
  return { packages, groups };
}

/** The packages and the cars. Neither says anything without the other. */
export const useOffer = () => useLoad(loadOffer, tellFailure);
