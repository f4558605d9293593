import type { Ask } from '../../../gateway/askAs';
import type { RouteName } from '../../../src/app/navigation/routerHelper';
import type { Routes } from '../../../src/app/navigation/routeTable';

/**
 * Params that routes may open with: as they stand, or made of what a fresh gateway answers and of
 * the address that it is served at.
 */
type Sample<Params> = Params | ((ask: Ask, origin: string) => Params | Promise<Params>);

export type Samples = { [Name in RouteName]?: Sample<Routes[Name]> };

type Needing = { [Name in RouteName]: undefined extends Routes[Name] ? never : Name }[RouteName];

/**
 * A route that needs its params has to have a sample: its flow would pass on an empty page. What the
 * scanner needs is a function, which can't be handed to a page.
 */
export type NeededSamples = { [Name in Exclude<Needing, 'ScanPage'>]: Sample<Routes[Name]> };

/** The first row of a list that the gateway answers. */
export async function firstOf<Row>(rows: Promise<Row[] | null | undefined>): Promise<Row> {
  const [row] = (await rows) ?? [];
  if (!row) throw new Error('The stand-in has no row to make a sample of');
  return row;
}
