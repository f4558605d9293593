import { askAs } from '../../../gateway/askAs';
import { packages } from '../../../gateway/charter/catalogue';
import type { Gateway } from '../../../gateway/createGateway';
import type { RouteName, Target } from '../../../src/app/navigation/routerHelper';
import type { StoreValues } from '../../../src/app/storeKeys';
import { session, staffSession } from '../rider';

import { mallSamples, staffSamples } from './malls';
import { offerSamples } from './offers';
import { rideSamples } from './rides';
import type { NeededSamples, Samples } from './Samples';
import { serviceSamples } from './services';
import { transitSamples } from './transit';

const samples: Samples & NeededSamples = {
  ...mallSamples,
  ...offerSamples,
  ...rideSamples,
  ...serviceSamples,
  ...staffSamples,
  ...transitSamples,
};

/** What the screen before would have left in the store. */
const handedOver: Partial<Record<RouteName, Partial<StoreValues>>> = {
  DZCarSearch: { dzYWTags: packages },
};

/** The store of a rider to whom the route has something to show, and the route with its params. */
export async function sampleOf(name: RouteName, gateway: Gateway, origin: string) {
  const rider = name in staffSamples ? staffSession : session;
  const sample = samples[name];
  const ask = askAs(gateway, rider.token);
  const params = typeof sample === 'function' ? await sample(ask, origin) : sample;
  return { stored: { ...rider, ...handedOver[name] }, target: { name, params } as Target };
}
