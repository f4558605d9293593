import { Payments } from '../Payments';
import { Riders } from '../Riders';
import type { Fields } from '../service';
import { Uploads } from '../Uploads';

import { market } from './market';

/** For a test: a market service of its own, asked without an envelope, with a clock to set. */
export function openMarket() {
  const world = {
    riders: new Riders(),
    payments: new Payments(),
    uploads: new Uploads(),
    now: Date.now(),
  };
  const ask = <Data>(path: string, data: Fields = {}, rider = world.riders.owner) =>
    market[`/market/${path}`]!({ ...world, rider, headers: {}, data }) as Data;
  return { world, ask };
}
