import type { ComponentProps, ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { MyHeader } from './MyHeader';
import { SearchBox } from './SearchBox';
import { colors } from './theme';

interface Props extends Omit<ComponentProps<typeof SearchBox>, 'label' | 'value'> {
  /** What it searches, where that is not everything. */
  label?: string;
  text: string;
  children: ReactNode;
}

/** A screen with the search box at its top. The rest of it ends above the keyboard. */
export const SearchFrame = ({ text, children, ...box }: Props) => (
  <KeyboardAvoidingView behavior="padding" style={styles.page}>
    <MyHeader title="搜索" />
    <View style={styles.box}>
      <SearchBox label="搜索公交线路、车站、地点" value={text} {...box} />
    </View>
    <View style={styles.content}>{children}</View>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  box: { paddingBottom: s(10) },
  content: { flex: 1, backgroundColor: colors.background },
});
