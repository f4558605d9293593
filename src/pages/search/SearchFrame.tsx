/*
 * Lays out a header, a search box and whatever content the caller passes in. It holds no state:
 * typed text goes out through `onChangeText` and shows once the caller passes it back as `text`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyHeader } from '@/components/MyHeader';
import { SearchBox } from '@/components/SearchBox';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  text: string;
  onChangeText: (text: string) => void;
  autoFocus?: boolean;
  children: ReactNode;
}

/** A screen with the search box at its top. */
export const SearchFrame = ({ text, onChangeText, autoFocus, children }: Props) => (
  <View style={styles.page}>
    <MyHeader title="搜索" />
    <View style={styles.box}>
      <SearchBox
        label="搜索公交线路、车站、地点"
        value={text}
        onChangeText={onChangeText}
        autoFocus={autoFocus}
      />
    </View>
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * `content` takes the height that the header and box leave over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  box: { paddingBottom: s(10) },
  content: { flex: 1, backgroundColor: colors.background },
});
