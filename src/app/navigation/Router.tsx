/*
 * Mounts one native stack screen for each entry of `routes` and wires the stack to the rest of the
 * app. The container goes to `routerHelper`, which sends its navigation actions through it, and to
 * the back key's handler, which closes screens with it. In return the container reports its first
 * state and each later change to `followStack`.
 */
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, type ComponentType, type ReactNode } from 'react';

import { toastUtil } from '@/components/overlay/toast';
import { onBackKey } from '@/platform/backKey';
import { OS } from '@/platform/os';

import { closeTopScreen } from './closeTopScreen';
import { routerHelper, type Navigation } from './routerHelper';
import { routes } from './routes';
import type { ScreenEntry } from './routeTable';
import { ScreenFrame } from './ScreenFrame';
import { ScreenGuard } from './ScreenGuard';

const Stack = createNativeStackNavigator();

const screenOptions = { headerShown: false, contentStyle: { backgroundColor: '#ffffff' } };

/**
 * The guard sits inside the frame, so the page shown for a broken screen also ends above the
 * navigation bar.
 */
const guarded = ({ children }: { children: ReactNode }) => <ScreenGuard>{children}</ScreenGuard>;
const framed = (screen: { children: ReactNode }) => <ScreenFrame>{guarded(screen)}</ScreenFrame>;

const warnOfExit = () => toastUtil.message('再按一次返回键退出应用');

/**
 * Slides are for iOS alone: there a `vertical` entry gets `slide_from_bottom`, while on another OS
 * it gets `none` like the rest.
 */
function optionsOf({ vertical, noSwipe }: ScreenEntry<never>) {
  const slide = vertical ? 'slide_from_bottom' : 'default';
  return { animation: OS === 'ios' ? slide : 'none', gestureEnabled: !noSwipe } as const;
}

/** The screen stack: every route of the app, starting on the blank start picture. */
export function Router() {
  const container = useNavigationContainerRef();

  useEffect(() => {
    routerHelper.setNavigation(container as unknown as Navigation);
    // Here, not in the main frame: after a reset that takes a moment to appear.
    const subscription = onBackKey(closeTopScreen(container, warnOfExit));
    // The handler remembers when it last warned, so registering it anew would forget a first
    // press; `container` stays the same between renders, which keeps one handler for the whole
    // mount.
    return () => subscription.remove();
  }, [container]);

  return (
    <NavigationContainer
      ref={container}
      onReady={routerHelper.followStack}
      onStateChange={routerHelper.followStack}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator initialRouteName="FirstFFFBg" screenOptions={screenOptions}>
        {Object.entries(routes).map(([name, entry]: [string, ScreenEntry<never>]) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={() => entry.getComponent() as ComponentType}
            options={optionsOf(entry)}
            layout={entry.toEdge ? guarded : framed}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
