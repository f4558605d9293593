import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenGuard } from '@/app/navigation/ScreenGuard';
import { MinePage } from '@/pages/account/mine/MinePage';
import { WalletPage } from '@/pages/points/wallet/WalletPage';
import { BlindPersonHomePage } from '@/pages/voice/home/BlindPersonHomePage';

import { RoutePage } from '../catalogue/RoutePage';
import { HomePage } from '../HomePage';

import type { Tab, TabPage } from './tabs';

/** The page behind each tab. Its code runs when the tab is first shown. */
const pages: Record<TabPage, (isSelected: boolean) => ReactNode> = {
  home: () => <HomePage />,
  voiceHome: () => <BlindPersonHomePage />,
  route: () => <RoutePage />,
  wallet: (isSelected) => <WalletPage isSelected={isSelected} />,
  mine: () => <MinePage />,
};

/**
 * Draws the home page at once and every other from the first time it is shown on, so that none works
 * before it is wanted.
 */
export function TabPages({ tabs, selected }: { tabs: Tab[]; selected: number }) {
  const [opened, setOpened] = useState<ReadonlySet<number>>(new Set([0]));
  if (selected >= 0 && !opened.has(selected)) setOpened(new Set([...opened, selected]));

  return tabs.map(({ page }, index) => {
    if (!opened.has(index)) return null;
    return (
      <View key={page} style={[styles.page, index !== selected && styles.hidden]}>
        <ScreenGuard isTab>{pages[page](index === selected)}</ScreenGuard>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
});
