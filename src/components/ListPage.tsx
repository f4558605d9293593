import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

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
  return (
    <View style={styles.page}>
      <MyHeader title={title} {...header} />
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {children}
      </ScrollView>
      {!!footer && <View style={styles.footer}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: {
    flexGrow: 1,
    gap: s(20),
    paddingHorizontal: s(12),
    paddingTop: s(8),
    paddingBottom: s(24),
  },
  footer: {
    alignItems: 'center',
    paddingVertical: s(12),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
});
