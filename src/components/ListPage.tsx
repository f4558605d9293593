import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { s } from '@/utils/scaleSize';

import { MyHeader } from './MyHeader';
import { colors } from './theme';

interface Props {
  title: string;
  /** `ListGroup`s and whatever else the page holds, from top to bottom. */
  children: ReactNode;
}

/** The screen around lists of rows. */
export function ListPage({ title, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <MyHeader title={title} />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + s(24) }]}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, gap: s(20), paddingHorizontal: s(12), paddingTop: s(8) },
});
