import { StyleSheet, View, type StyleProp, type TextStyle, type ViewProps } from 'react-native';

import { Text } from '@/components/Text';

interface Props extends ViewProps {
  of: readonly string[];
  textStyle: StyleProp<TextStyle>;
}

/** One line of text. Where the room is short it breaks between its pieces, and not within one. */
export const Pieces = ({ of, textStyle, style, ...props }: Props) => (
  <View {...props} style={[styles.line, style]}>
    {of.map((piece) => (
      <Text key={piece} style={textStyle}>
        {piece}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
});
