import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { useHeaderGround } from '@/components/useHeaderGround';
import { s } from '@/utils/scaleSize';

import type { CampaignTheme } from './CampaignTheme';
import { Themed } from './Themed';

interface Props {
  theme: CampaignTheme;
  /** 375 × 260, with room for the title in its upper half. */
  scene: number | { uri: string };
  subtitle?: string;
  /** What `useCampaign` gives. Until it has data, the column tells of the load or offers another. */
  feed?: { data?: unknown; hasFailed: boolean; retry: () => unknown };
  rightView?: ReactNode;
  onPressBack?: () => void;
  /** The column's panels, and the page's dialogs. */
  children?: ReactNode;
}

/** The screen around a campaign: a scene with the title, a column below it, the way back over both. */
export function CampaignPage({ theme, scene, subtitle, feed, children, ...header }: Props) {
  const { top } = useSafeAreaInsets();
  const { ground, scrolling } = useHeaderGround(theme.sky);
  const isWaiting = feed && feed.data === undefined;
  return (
    <Themed value={theme}>
      <View style={[styles.page, { backgroundColor: theme.ground }]}>
        <MyHeader
          leftIconType="circle"
          statusBarStyle="light-content"
          style={[styles.header, ground]}
          {...header}
        />
        <ScrollView
          bounces={false}
          {...scrolling}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
        >
          <View style={{ paddingTop: top, backgroundColor: theme.sky }}>
            <View style={styles.scene}>
              {typeof scene === 'number' ? (
                <Image source={scene} style={styles.picture} />
              ) : (
                <RemoteImage source={scene} style={styles.picture} />
              )}
              <Text style={styles.title} role="heading">
                {theme.title}
              </Text>
              {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
            </View>
          </View>
          <View style={[styles.column, { backgroundColor: theme.ground }]}>
            {isWaiting &&
              (feed.hasFailed ? <LoadFailure onReload={feed.retry} small /> : <LoadingView />)}
            {children}
          </View>
        </ScrollView>
      </View>
    </Themed>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  scene: { aspectRatio: 375 / 260, alignItems: 'center', gap: s(4), paddingTop: s(48) },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  title: { fontSize: s(30), fontWeight: 'bold', letterSpacing: s(2), color: colors.surface },
  subtitle: {
    paddingHorizontal: s(56),
    fontSize: s(14),
    textAlign: 'center',
    color: colors.surface,
  },
  // It covers the scene's last row of pixels, which may be part sky.
  column: { gap: s(14), marginTop: -s(10), paddingHorizontal: s(12), paddingBottom: s(24) },
});
