import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { s } from '@/utils/scaleSize';

import { MyHeader } from './MyHeader';
import { colors } from './theme';

type Header = Pick<ComponentProps<typeof MyHeader>, 'rightView' | 'onPressBack'>;

interface Props extends Header {
  title: string;
  /** `ListGroup`s and whatever else the page holds, from top to bottom. */
  children: ReactNode;
  /** Stays at the bottom of the screen while the page scrolls. */
  footer?: ReactNode;
}

/** The screen around lists of rows. */
export function ListPage({ title, children, footer, ...header }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <MyHeader title={title} {...header} />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + s(24) }]}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {children}
      </ScrollView>
      {!!footer && <View style={[styles.footer, { paddingBottom: bottom + s(12) }]}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, gap: s(20), paddingHorizontal: s(12), paddingTop: s(8) },
  footer: { alignItems: 'center', paddingTop: s(12), backgroundColor: colors.surface },
});
