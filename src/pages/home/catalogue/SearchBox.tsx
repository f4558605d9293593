/*
 * Draws a rounded box with a search icon and a text field that hands its changed text to the
 * parent. No value goes back into the field, so the parent can follow the text through these props
 * but not set or clear it.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /** What it searches. */
  label: string;
  onChangeText: (text: string) => void;
}

export const SearchBox = ({ label, onChangeText }: Props) => (
  <View style={styles.box}>
    <Image source={imgs.common.search} style={styles.icon} alt="" />
    <TextField
      label={label}
      onChangeText={onChangeText}
      returnKeyType="search"
      style={styles.field}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    marginHorizontal: s(15),
    paddingHorizontal: s(14),
    borderRadius: s(22),
    backgroundColor: colors.background,
  },
  icon: { width: s(18), height: s(18) },
  field: { flex: 1, fontSize: s(15) },
});
