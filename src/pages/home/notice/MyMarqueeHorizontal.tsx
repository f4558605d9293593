import { useState } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { Text } from '@/components/Text';

import { useSlide } from './useSlide';

interface Props {
  text: string;
  /** Points a second. */
  speed: number;
  width: number;
  textStyle?: StyleProp<TextStyle>;
}

/** Wider than any sign, so that the text keeps to one line. */
const SIGN_WIDTH = 80;

/** One line of text, which slides through its box when it is longer. */
export function MyMarqueeHorizontal({ text, speed, width, textStyle }: Props) {
  const [textWidth, setTextWidth] = useState(0);
  const slide = useSlide(text, { width, textWidth, speed });
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setTextWidth(nativeEvent.layout.width);
  return (
    <View style={[styles.box, { width }]}>
      <Animated.View
        {...slide}
        style={[styles.line, { width: text.length * SIGN_WIDTH }, slide.style]}
      >
        <Text style={textStyle} onLayout={measure}>
          {text}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  line: { flexDirection: 'row' },
});
