/*
 * Draws a checkbox that keeps no state: it shows `checked` and reports a press.
 */
import { StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { looks } from '@/pages/points/parts/looks';
import { s } from '@/utils/scaleSize';

interface Props {
  label: string;
  /**
   * The button gets its `label` either way; this also draws it as text.
   */
  showsLabel?: boolean;
  checked: boolean;
  onPress: () => void;
}

export const SelectMark = ({ label, showsLabel, checked, onPress }: Props) => (
  <Button role="checkbox" label={label} checked={checked} onPress={onPress} style={styles.area}>
    <Mark source={checked ? imgs.pointsMall.select : imgs.pointsMall.unSelect} width={s(20)} />
    {showsLabel && <Text style={looks.text}>{label}</Text>}
  </Button>
);

/**
 * The negative margin takes back the padding, so the area to press is wider while the mark stays
 * in line.
 */
const styles = StyleSheet.create({
  area: {
    ...looks.row,
    minHeight: s(44),
    gap: s(6),
    paddingHorizontal: s(12),
    marginHorizontal: -s(12),
  },
});
