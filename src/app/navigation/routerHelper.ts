import {
  CommonActions,
  StackActions,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';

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

const toRecord = (target: Target | BareName) =>
  typeof target === 'string' ? { name: target, params: undefined } : target;

function isRepeat(): boolean {
  const now = Date.now();
  const elapsed = now - lastAccepted;
  // A clock that was set back must not drop taps until it has caught up.
  if (elapsed >= 0 && elapsed <= REPEAT_MS) {
    console.warn('间隔时间内重复点击了');
    return true;
  }
  lastAccepted = now;
  return false;
}

function open(target: Target | BareName): void {
  const { name, params } = toRecord(target);
  navigation?.dispatch(CommonActions.navigate(name, params, { pop: true }));
}

/** The screen below hears that it is about to come back. */
function announceReturnTo(name: string | undefined): void {
  if (name === 'RideCodePage') eventBus.emit('upDateSigned');
  if (name === 'FirstFFFBg') eventBus.emit('goBackAgree');
  if (name === 'MainTabPage') eventBus.emit('goBackAgreeTwo');
}

/** The one way from screen to screen. */
export const routerHelper = {
  setNavigation(container: Navigation): void {
    navigation = container;
  },

  /** Names of the open screens, bottom first. */
  stack: (): string[] => navigation?.getRootState()?.routes.map((route) => route.name) ?? [],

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
    eventBus.emit('gobackMap');
    eventBus.emit('gobackToQRCode');
    eventBus.emit('backAndUpdate');
    announceReturnTo(routerHelper.stack().at(-2));
    if (navigation?.canGoBack()) navigation.goBack();
  },
};
