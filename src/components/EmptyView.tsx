import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, type ImageSourcePropType } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Text } from './Text';

interface Props {
  title?: string;
  img?: ImageSourcePropType;
  /** For a place that has no height of its own. */
  small?: boolean;
  /** What the rider can do about it. */
  children?: ReactNode;
}

/** Stands where a list has nothing to show. */
export const EmptyView = ({
  title = '暂无记录',
  img = require('./EmptyView/empty.png'),
  small,
  children,
}: Props) => (
  <ScrollView style={small ? styles.small : styles.fill} contentContainerStyle={styles.content}>
    <Image source={img} style={styles.picture} resizeMode="contain" />
    <Text style={styles.title}>{title}</Text>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  small: { height: s(260) },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 200, height: 200 },
  title: { fontSize: s(16), color: '#000000' },
});
