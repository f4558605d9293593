/*
 * Wraps a section of the tab in a rounded box, with an optional title above its children. A
 * missing or empty title draws no heading, so it leaves no gap either.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** One of the tab's white boxes. */
export const MineCard = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.card}>
    {!!title && (
      <Text style={styles.title} role="heading">
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
  title: { marginBottom: s(8), fontSize: s(15), fontWeight: 'bold' },
});
