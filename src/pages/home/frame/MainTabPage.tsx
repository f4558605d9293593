import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { eventBus } from '@/app/eventBus';
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { isUserLogin } from '@/app/session';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { prepareBusCode } from '@/codes/busCalls';
import { cityOf } from '@/codes/cities';

import { switchTab } from './switchTab';
import { TAB_BAR_HEIGHT, TabBar } from './TabBar';
import { TabPages } from './TabPages';
import { tabsOf, type Tab } from './tabs';

type Props = ScreenProps<{ index?: number } | undefined>;

/** The root of the app: the tab pages, the bar and the ride-code button. */
export function MainTabPage({ route }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [tabs, setTabs] = useState<Tab[]>([]);
  const [selected, setSelected] = useState(-1);
  const newest = useRef(selected);

  const goTo = (index: number) =>
    switchTab(index, {
      selected: () => newest.current,
      emit: (event) => eventBus.emit(event),
      isUserLogin,
      openLogin: () => routerHelper.navigate('LoginPage'),
      select: (next) => {
        newest.current = next;
        setSelected(next);
      },
    });

  useEvent('changeMyTab', ({ index }) => {
    if (index < tabs.length) void goTo(index);
  });

  useFocusEffect(
    useCallback(() => {
      if (newest.current === 0) eventBus.emit('refreshBusTimerHandle_start');
      return () => eventBus.emit('refreshBusTimerHandle_stop');
    }, []),
  );

  useEffect(() => {
    void store.get('ISBindPerson').then((mode) => setTabs(tabsOf(Number(mode) === 1)));
  }, []);

  // The way to the ride code is there first: the home page takes longer to draw.
  const hasBar = tabs.length > 0;
  const [hasPages, setHasPages] = useState(false);
  useEffect(() => {
    if (!hasBar) return;
    const frame = requestAnimationFrame(() => setTimeout(() => setHasPages(true)));
    return () => cancelAnimationFrame(frame);
  }, [hasBar]);

  /** A quick rider's tap while there was only the bar. */
  const tapped = useRef<number>(undefined);

  // The first switch waits for the pages, so that they hear its events.
  useEffect(() => {
    if (!hasPages) return;
    const first = route.params?.index ?? 0;
    void goTo(first in tabs ? first : 0);
    if (tapped.current !== undefined) void goTo(tapped.current);
    // It runs once, whatever params come later.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [hasPages]);

  const select = (index: number) => {
    if (hasPages) return goTo(index);
    tapped.current = index;
  };

  return (
    <View style={styles.page}>
      <View style={[styles.pages, { marginBottom: TAB_BAR_HEIGHT + bottom }]}>
        {hasPages && <TabPages tabs={tabs} selected={selected} />}
      </View>
      <TabBar tabs={tabs} selected={selected} onSelect={select} onRideCode={openRideCode} />
    </View>
  );
}

/** The button in the middle of the bar: straight to the code of the rider's city. */
async function openRideCode(): Promise<void> {
  if (!(await isUserLogin())) return routerHelper.navigate('LoginPage');
  void prepareBusCode();
  await RealNameCheck({}, (rider) => {
    const city = cityOf(rider.defaultCity);
    if (city) routerHelper.navigate(city.page);
  });
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  pages: { flex: 1 },
});
