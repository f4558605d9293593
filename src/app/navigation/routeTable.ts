import type { ReactNode } from 'react';

/** Every screen's name with its params. Each feature's `routes.ts` adds its own. */
export interface Routes {}

/** What the navigator hands to a screen. */
export interface ScreenProps<Params = undefined> {
  route: { params: Params };
}

export type Screen<Params> = (props: ScreenProps<Params>) => ReactNode;

export interface ScreenEntry<Params> {
  /** Asked when the route first opens, so that a screen's code does not run before. */
  getComponent: () => Screen<Params>;
  /** Slides up from the bottom instead of in from the side. */
  vertical?: boolean;
  /** The rider can't close it by swiping. */
  noSwipe?: boolean;
  /** Its map or colour runs on under the phone's navigation bar: it minds the bottom inset itself. */
  toEdge?: boolean;
}

/** One entry for each route of a feature, with the params that its screen takes. */
export type RouteTable<Own> = { [Name in keyof Own]: ScreenEntry<Own[Name]> };

type Options<Params> = Omit<ScreenEntry<Params>, 'getComponent'>;

export const screen = <Params>(
  getComponent: () => Screen<Params>,
  options: Options<Params> = {},
): ScreenEntry<Params> => ({ getComponent, ...options });
