/*
 * A tab with a title over a small note, which serves for packages and for car groups. It keeps no
 * state: the parent says whether it is selected and acts on the press.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { look, PALE_PRIMARY } from '../parts/look';

interface Props {
  title: string;
  /**
   * If it is missing, the second line is empty and the spoken label ends at the comma.
   */
  note?: Numeric | null;
  selected: boolean;
  onPress: () => void;
  /**
   * Applied before the selected style, so a background given here yields while the tab is
   * selected.
   */
  style?: StyleProp<ViewStyle>;
}

export const TwoLineTab = ({ title, note, selected, onPress, style }: Props) => (
  <Button
    role="tab"
    label={`${title}，${note ?? ''}`}
    selected={selected}
    onPress={onPress}
    style={[styles.tab, style, selected && styles.selected]}
  >
    <Text style={[styles.title, selected && styles.selectedTitle]}>{title}</Text>
    <Text style={look.caption}>{note}</Text>
  </Button>
);

const styles = StyleSheet.create({
  tab: { alignItems: 'center', gap: s(2), paddingHorizontal: s(8), paddingVertical: s(10) },
  selected: { backgroundColor: PALE_PRIMARY },
  title: { fontSize: s(14), textAlign: 'center' },
  selectedTitle: { fontWeight: 'bold', color: colors.primary },
});
