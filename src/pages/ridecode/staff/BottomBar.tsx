import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

interface Props {
  label: string;
  onPress: () => void;
}

/** Stays under a scrolling page, where the thumb is. */
export const BottomBar = ({ label, onPress }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + s(8) }]}>
      <UIButton title={label} onPress={onPress} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingTop: s(8), backgroundColor: colors.surface },
});
