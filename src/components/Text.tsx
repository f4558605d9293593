import { createContext, useContext } from 'react';
import { StyleSheet, Text as PlainText, type TextProps } from 'react-native';

import { FontIncrement } from './FontIncrement';
import { colors, LARGEST_FONT_SCALE } from './theme';

const InsideText = createContext(false);

/** Every text of the app: it follows the rider's font setting. A text in a text takes on its look. */
export function Text({ style, children, ...props }: TextProps) {
  const increment = useContext(FontIncrement);
  const look = [!useContext(InsideText) && styles.text, style];
  const { fontSize } = StyleSheet.flatten(look);
  return (
    <PlainText
      maxFontSizeMultiplier={LARGEST_FONT_SCALE}
      {...props}
      style={[look, fontSize !== undefined && { fontSize: fontSize + increment }]}
    >
      {typeof children === 'string' ? children : <InsideText value>{children}</InsideText>}
    </PlainText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, color: colors.text },
});
