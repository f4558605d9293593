import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EmptyView } from '@/components/EmptyView';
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

interface Props<Data> {
  theme: CampaignTheme;
  /** 375 × 260, with room for the title in its upper half. */
  scene: number | { uri: string };
  subtitle?: string;
  /** What `useCampaign` gives. Until it has data, the column tells of the load or offers another. */
  feed?: { data?: Data; hasFailed: boolean; retry: () => unknown };
  /** Whether the server has no such campaign, or no more. */
  isNone?: (data: Data) => boolean;
  rightView?: ReactNode;
  onPressBack?: () => void;
  /** Lies over the page. */
  floating?: ReactNode;
  /** The column's panels, and the page's dialogs. A function gets the feed's data, once it is there. */
  children?: ReactNode | ((data: Data) => ReactNode);
}

/** The screen around a campaign: a scene with the title, a column below it, the way back over both. */
export function CampaignPage<Data>(props: Props<Data>) {
  const { theme, scene, subtitle, feed, isNone, children, floating, ...header } = props;
  const { top } = useSafeAreaInsets();
  const { ground, scrolling } = useHeaderGround(theme.sky);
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
            <View style={[styles.scene, !!subtitle && styles.withSubtitle]}>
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
            {feed && <Waiting {...feed} isNone={isNone} />}
            {typeof children !== 'function'
              ? children
              : feed?.data !== undefined && !isNone?.(feed.data) && children(feed.data)}
          </View>
        </ScrollView>
        {floating}
      </View>
    </Themed>
  );
}

type WaitingProps<Data> = NonNullable<Props<Data>['feed']> & Pick<Props<Data>, 'isNone'>;

/** Stands in the panels' place while there is nothing to show in them. */
function Waiting<Data>({ data, hasFailed, retry, isNone }: WaitingProps<Data>) {
  if (data === undefined) {
    return hasFailed ? <LoadFailure onReload={retry} small /> : <LoadingView />;
  }
  return isNone?.(data) && <EmptyView small title="暂无活动" />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  scene: { aspectRatio: 375 / 260, alignItems: 'center', gap: s(4), paddingTop: s(48) },
  /** In the largest font, too, it ends above the skyline. */
  withSubtitle: { gap: 0, paddingTop: s(42) },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  title: { fontSize: s(30), fontWeight: 'bold', color: colors.surface },
  subtitle: {
    paddingHorizontal: s(56),
    fontSize: s(14),
    textAlign: 'center',
    color: colors.surface,
  },
  // It covers the scene's last row of pixels, which may be part sky.
  column: { gap: s(14), marginTop: -s(10), paddingHorizontal: s(12), paddingBottom: s(24) },
});
