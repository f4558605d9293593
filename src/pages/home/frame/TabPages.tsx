import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { PlaceholderPage } from '@/app/navigation/PlaceholderPage';
import { ScreenGuard } from '@/app/navigation/ScreenGuard';
import { MinePage } from '@/pages/account/mine/MinePage';
import { BlindPersonHomePage } from '@/pages/voice/home/BlindPersonHomePage';

import { RoutePage } from '../catalogue/RoutePage';
import { HomePage } from '../HomePage';

import type { Tab, TabPage } from './tabs';

/** The page behind each tab. Its code runs when the tab is first shown. */
const pages: Partial<Record<TabPage, () => ComponentType>> = {
  home: () => HomePage,
  voiceHome: () => BlindPersonHomePage,
  route: () => RoutePage,
  mine: () => MinePage,
};

/**
 * Draws the home page at once and every other from the first time it is shown on, so that none works
 * before it is wanted.
 */
export function TabPages({ tabs, selected }: { tabs: Tab[]; selected: number }) {
  const [opened, setOpened] = useState<ReadonlySet<number>>(new Set([0]));
  if (selected >= 0 && !opened.has(selected)) setOpened(new Set([...opened, selected]));

  return tabs.map(({ page, title }, index) => {
    if (!opened.has(index)) return null;
    const Page = pages[page]?.();
    return (
      <View key={page} style={[styles.page, index !== selected && styles.hidden]}>
        <ScreenGuard isTab>
          {Page ? <Page /> : <PlaceholderPage route={{ name: title }} />}
        </ScreenGuard>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
});
