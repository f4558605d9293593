/*
 * A text button in the primary colour that asks its caller to load again; it holds no state and
 * hands `onPress` on to Button as it came.
 */
import { StyleSheet } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { colors } from './theme';

interface Props {
  onPress: () => void | Promise<void>;
}

/** Stands where something could not be shown. */
export const ReloadButton = ({ onPress }: Props) => (
  <Button label="重新加载" onPress={onPress} style={styles.area} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  area: { height: s(52), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: s(14), color: colors.primary },
});
