import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  text: string;
  /** What a blind rider hears, where the text alone does not tell enough. */
  label?: string;
  onPress: () => void | Promise<void>;
  colour?: string;
  /** In design units. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A few words to tap. Their room for a thumb reaches over the line that they stand in. */
export const TextLink = ({ text, label = text, onPress, colour, size = 14, style }: Props) => (
  <Button label={label} onPress={onPress} style={[styles.area, style]}>
    <Text style={{ fontSize: s(size), color: colour ?? colors.primary }}>{text}</Text>
  </Button>
);

/** The same, at the right of a header. */
export const HeaderLink = (props: Props) => <TextLink {...props} style={styles.inHeader} />;

const styles = StyleSheet.create({
  area: {
    minWidth: s(44),
    minHeight: s(44),
    marginVertical: -s(12),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  inHeader: { paddingHorizontal: s(15) },
});
