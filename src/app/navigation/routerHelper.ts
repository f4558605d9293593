import {
  CommonActions,
  StackActions,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';

import { msSince } from '@/utils/msSince';

import { eventBus } from '../eventBus';

import type { Routes } from './routeTable';

export type RouteName = keyof Routes;

type RouteRecord<Name extends RouteName> = undefined extends Routes[Name]
  ? { name: Name; params?: Routes[Name] }
  : { name: Name; params: Routes[Name] };

/** A route with its params. */
export type Target = { [Name in RouteName]: RouteRecord<Name> }[RouteName];

/** Routes that open without params can be given by name alone. */
export type BareName = {
  [Name in RouteName]: undefined extends Routes[Name] ? Name : never;
}[RouteName];

/** What the helper uses of the navigator's container. */
export interface Navigation {
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
  getRootState(): NavigationState | undefined;
  canGoBack(): boolean;
  goBack(): void;
}

/** Taps closer together than this open one screen. */
const REPEAT_MS = 500;

let navigation: Navigation | undefined;
let lastAccepted = 0;
/** The open routes as the navigator last told of them, and the one that `goBack` is closing. */
let lastKeys: string[] = [];
let announcedKey: string | undefined;

const toRecord = (target: Target | BareName) =>
  typeof target === 'string' ? { name: target, params: undefined } : target;

function isRepeat(): boolean {
  if (msSince(lastAccepted) <= REPEAT_MS) {
    console.warn('间隔时间内重复点击了');
    return true;
  }
  lastAccepted = Date.now();
  return false;
}

function open(target: Target | BareName): void {
  const { name, params } = toRecord(target);
  navigation?.dispatch(CommonActions.navigate(name, params, { pop: true }));
}

const openRoutes = () => navigation?.getRootState()?.routes ?? [];

/** The screens below hear that one of them comes back. */
function announceReturnTo(name: string | undefined): void {
  eventBus.emit('gobackMap');
  eventBus.emit('gobackToQRCode');
  eventBus.emit('backAndUpdate');
  if (name === 'FirstFFFBg') eventBus.emit('goBackAgree');
  if (name === 'MainTabPage') eventBus.emit('goBackAgreeTwo');
}

/** The one way from screen to screen. */
export const routerHelper = {
  setNavigation(container: Navigation): void {
    navigation = container;
  },

  /** Names of the open screens, bottom first. */
  stack: (): string[] => openRoutes().map((route) => route.name),

  /** Whether the server may name this route: it is one of ours. */
  knows: (name: string): name is RouteName =>
    navigation?.getRootState()?.routeNames.includes(name) ?? false,

  /** Returns to the route if it is open, else opens it. A quick second tap does nothing. */
  navigate(target: Target | BareName): void {
    if (!isRepeat()) open(target);
  },

  /** As `navigate`, whatever was tapped just before. */
  navigateForAPI: open,

  push(target: Target): void {
    if (!isRepeat()) navigation?.dispatch(StackActions.push(target.name, target.params ?? {}));
  },

  replace(target: Target): void {
    navigation?.dispatch(StackActions.replace(target.name, target.params ?? {}));
  },

  reset(target: Target): void {
    navigation?.dispatch(CommonActions.reset({ index: 0, routes: [target] }));
  },

  /** Puts `target` in the place of an open route and keeps what lies above it. */
  substitute(name: RouteName, target: Target): boolean {
    if (!routerHelper.stack().includes(name)) return false;
    navigation?.dispatch((state) => {
      const routes = state.routes.map((route) => (route.name === name ? target : route));
      return CommonActions.reset({ ...state, routes } as Parameters<typeof CommonActions.reset>[0]);
    });
    return true;
  },

  goBack(): void {
    const below = routerHelper.stack().at(-2);
    announcedKey = openRoutes().at(-1)?.key;
    announceReturnTo(below);
    // This turns the ride codes to their first tab; the key and the swipe leave the rider's.
    if (below === 'RideCodePage') eventBus.emit('upDateSigned');
    if (navigation?.canGoBack()) navigation.goBack();
  },

  /** Closes the screen on top without a word to those below. */
  goBackUnheard(): void {
    announcedKey = openRoutes().at(-1)?.key;
    if (navigation?.canGoBack()) navigation.goBack();
  },

  /** The navigator tells of each change, so that the back key and the swipe are heard too. */
  followStack(): void {
    const routes = openRoutes();
    const top = routes.at(-1);
    const place = lastKeys.findIndex((key) => key === top?.key);
    const closed = place < 0 ? [] : lastKeys.slice(place + 1);
    const isAnnounced = closed.some((key) => key === announcedKey);
    lastKeys = routes.map(({ key }) => key);
    announcedKey = undefined;
    if (closed.length > 0 && !isAnnounced) announceReturnTo(top?.name);
    eventBus.emit('stackChanged');
  },
};
