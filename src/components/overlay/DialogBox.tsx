/*
 * Draws one dialog on a dimmed ground: title, scrolling content, close mark and buttons, each part
 * only where the dialog has it. It keeps no state of its own; what a press does is left to the
 * callbacks in its props.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { Button } from '../Button';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { colors } from '../theme';

import type { Dialog, DialogButton } from './dialog';
import { Dimmed } from './Dimmed';

interface Props extends Dialog {
  /**
   * Gets the whole button, not just its text, and may return a promise.
   */
  onPress: (button: DialogButton) => void | Promise<void>;
  onClose: () => void;
}

/** Two buttons lie side by side; more are a list, so that their texts have room. */
const SIDE_BY_SIDE = 2;

export function DialogBox(props: Props) {
  const { title, content, buttons, closeMark, accent, onPress, onClose } = props;
  // Without an accent this is `false`, which a style array skips. With one it stands last in the
  // array, so it wins over the title's and the primary button's own color.
  const accented = !!accent && { color: accent };
  // Two buttons give 2 > 2, so they share a row; a third one stacks them.
  const stacked = buttons.length > SIDE_BY_SIDE;
  // The area beside the box is drawn first, so the box lies above it and takes its own taps.
  // Buttons are keyed by their text, so no two in a dialog may have the same.
  return (
    <Dimmed>
      {props.onPressBeside && (
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={props.onPressBeside}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.box}>
        {!!title && (
          <Text style={[styles.title, !content && styles.onlyTitle, accented]} role="heading">
            {title}
          </Text>
        )}
        {!!content && (
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
            {typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content}
          </ScrollView>
        )}
        {closeMark && (
          <Icon
            source={imgs.common.xclose}
            label="关闭"
            onPress={onClose}
            width={s(14)}
            style={styles.close}
          />
        )}
        <View style={!stacked && styles.row}>
          {buttons.map((button, index) => (
            <Button
              key={button.text}
              label={button.text}
              onPress={() => onPress(button)}
              style={[styles.button, !stacked && styles.half, !stacked && index > 0 && styles.next]}
              textStyle={[styles.buttonText, button.primary && [styles.primary, accented]]}
            />
          ))}
        </View>
      </View>
    </Dimmed>
  );
}

/**
 * The box grows with its content up to 80% of the height. `flexGrow: 0` keeps a short text from
 * stretching it, while a long one scrolls above the buttons. `overflow` cuts the buttons' corners
 * to the box's round ones. `onlyTitle` adds the space below that the content's padding would
 * otherwise give.
 */
const styles = StyleSheet.create({
  box: {
    width: s(300),
    maxHeight: '80%',
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  title: { marginTop: s(20), fontSize: s(17), fontWeight: 'bold', textAlign: 'center' },
  onlyTitle: { marginHorizontal: s(20), marginBottom: s(20) },
  close: { position: 'absolute', top: 0, right: 0 },
  scroll: { flexGrow: 0 },
  content: { paddingHorizontal: s(20), paddingVertical: s(20) },
  /** A short text stands in the middle, a long one is read from the left. */
  text: { alignSelf: 'center', fontSize: s(15), lineHeight: s(22) },
  row: { flexDirection: 'row' },
  button: {
    minHeight: s(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  half: { flex: 1 },
  next: { borderLeftWidth: StyleSheet.hairlineWidth },
  buttonText: { fontSize: s(16), color: colors.secondaryText },
  primary: { color: colors.primary, fontWeight: 'bold' },
});
