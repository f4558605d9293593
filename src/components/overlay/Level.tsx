import { useEffect, type ReactNode } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { OS } from '@/platform/os';

import { NoteUse } from './NoteUse';
import { useReadingPlace } from './useReadingPlace';

export interface LevelProps {
  /** Something lies over it, and a screen reader passes it by. */
  covered: boolean;
  /** It is out of sight. When it comes back, it is spoken again. */
  isAside?: boolean;
  /** Spoken when the level opens. */
  label?: string;
  /** VoiceOver's gesture for going back: an iPhone has no back key. */
  onEscape?: () => void;
  children: ReactNode;
}

/** The app itself, or something that lies over all of it. */
export function Level({ covered, isAside, label, onEscape, children }: LevelProps) {
  const { start, noteUse } = useReadingPlace({ covered, isAside });

  // Its fields would go on taking what is typed, and Enter would send a form twice.
  useEffect(() => {
    if (covered) Keyboard.dismiss();
  }, [covered]);

  return (
    <KeyboardAvoidingView
      behavior="padding"
      // An iPhone's screens make room for the keyboard by themselves.
      enabled={label !== undefined || OS === 'android'}
      style={styles.fill}
      onAccessibilityEscape={onEscape}
      accessibilityElementsHidden={covered}
      importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
    >
      {label !== undefined && (
        <View ref={start} accessible aria-label={label} style={StyleSheet.absoluteFill} />
      )}
      <NoteUse value={noteUse}>{children}</NoteUse>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
