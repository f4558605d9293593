import { useContext, useRef, type ReactNode } from 'react';
import {
  Pressable,
  type Role,
  type StyleProp,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';

import { useOneAtATime } from '@/utils/useOneAtATime';

import { NoteUse } from './overlay/NoteUse';
import { Text } from './Text';
import { PRESSED_OPACITY } from './theme';
import { IsUnspoken } from './Unspoken';

interface Props {
  /** What a blind rider hears: the visible text, or for a picture what it does. */
  label: string;
  /** While the promise that it returns is pending, further taps do nothing. */
  onPress?: () => void | Promise<void>;
  /** Drawn in place of the label. */
  children?: ReactNode;
  disabled?: boolean;
  selected?: boolean;
  role?: Extract<Role, 'button' | 'tab' | 'link' | 'switch' | 'checkbox' | 'radio'>;
  checked?: boolean;
  /** Whether what it folds and unfolds is on view. */
  expanded?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  /** What else can be done with it, for blind riders who can't make the gesture. */
  otherAction?: { label: string; onPress: () => void };
  /** The keyboard has reached it, or has gone on. */
  onFocusChange?: (focused: boolean) => void;
}

interface KeyPress {
  key?: string;
  repeat?: boolean;
}

/** The keys that a browser's riders press it with, apart from those that the toolkit hears itself. */
const keyOf = (role: Props['role']) => (role === 'link' ? 'Enter' : ' ');

/** Whatever can be tapped. */
export function Button(props: Props) {
  const { label, onPress, children, disabled = false, role = 'button', style, textStyle } = props;
  const { otherAction, onFocusChange } = props;
  const run = useOneAtATime();
  const isUnspoken = useContext(IsUnspoken);
  const noteUse = useContext(NoteUse);
  const view = useRef<View>(null);

  const press = () => {
    noteUse(view);
    return run(() => onPress?.());
  };

  const keyboard = role !== 'button' && {
    onKeyDown(event: KeyPress & { preventDefault(): void }) {
      if (disabled || event.repeat || event.key !== keyOf(role)) return;
      // The page would scroll.
      event.preventDefault();
      void press();
    },
  };

  return (
    <Pressable
      {...keyboard}
      ref={view}
      role={role}
      aria-label={label}
      aria-selected={props.selected}
      aria-checked={props.checked}
      aria-expanded={props.expanded}
      tabIndex={isUnspoken ? -1 : undefined}
      disabled={disabled}
      onPress={() => void press()}
      style={({ pressed }) => [style, pressed && { opacity: PRESSED_OPACITY }]}
      testID={props.testID}
      {...(otherAction && {
        accessibilityActions: [{ name: 'other', label: otherAction.label }],
        onAccessibilityAction() {
          noteUse(view);
          otherAction.onPress();
        },
      })}
      {...(onFocusChange && {
        onFocus: () => onFocusChange(true),
        onBlur: () => onFocusChange(false),
      })}
    >
      {children ?? <Text style={textStyle}>{label}</Text>}
    </Pressable>
  );
}
