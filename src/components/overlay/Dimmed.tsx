import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../theme';

/** Darkens what lies below and puts its children in the middle. */
export const Dimmed = ({ children, deep = false }: PropsWithChildren<{ deep?: boolean }>) => (
  <View style={[styles.screen, deep && styles.deep]}>{children}</View>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.dim,
  },
  deep: { backgroundColor: colors.deepDim },
});
