import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { look } from './look';

/** One part of a trip under its caption. Put it in a row: those there share the width. */
export const Captioned = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <View style={styles.box}>
    <Text style={look.caption}>{caption}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ box: { flex: 1, alignSelf: 'stretch', gap: s(6) } });
