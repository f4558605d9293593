import type { Ask } from '../../../gateway/askAs';
import type { RouteName } from '../../../src/app/navigation/routerHelper';
import type { Routes } from '../../../src/app/navigation/routeTable';

/**
 * Params that routes may open with: as they stand, or made of what a fresh gateway answers and of
 * the address that it is served at.
 */
export type Samples = {
  [Name in RouteName]?:
    Routes[Name] | ((ask: Ask, origin: string) => Routes[Name] | Promise<Routes[Name]>);
};

/** The first row of a list that the gateway answers. */
export async function firstOf<Row>(rows: Promise<Row[] | null | undefined>): Promise<Row> {
  const [row] = (await rows) ?? [];
  if (!row) throw new Error('The stand-in has no row to make a sample of');
  return row;
}
