import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, type ImageSourcePropType } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Text } from './Text';

interface Props {
  title?: string;
  img?: ImageSourcePropType;
  /** What the rider can do about it. */
  children?: ReactNode;
}

/** Stands where a list has nothing to show. */
export const EmptyView = ({
  title = '暂无记录',
  img = require('./EmptyView/empty.png'),
  children,
}: Props) => (
  <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
    <Image source={img} style={styles.picture} resizeMode="contain" />
    <Text style={styles.title}>{title}</Text>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 200, height: 200 },
  title: { fontSize: s(16), color: '#000000' },
});
