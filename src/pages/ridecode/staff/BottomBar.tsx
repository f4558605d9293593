/*
 * Puts one full-action button on a strip with its own surface colour, so the strip stands out from
 * what scrolls above it. Label and press go straight to `UIButton`.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

interface Props {
  label: string;
  onPress: () => void;
}

/** Stays under a scrolling page, where the thumb is. */
export const BottomBar = ({ label, onPress }: Props) => {
  return (
    <View style={styles.bar}>
      <UIButton title={label} onPress={onPress} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingVertical: s(8), backgroundColor: colors.surface },
});
