import { useEffect, useRef, type ReactNode } from 'react';
import { AccessibilityInfo, KeyboardAvoidingView, StyleSheet, View } from 'react-native';

export interface LevelProps {
  /** Something lies over it, and a screen reader passes it by. */
  covered: boolean;
  /** Spoken when the level opens. */
  label?: string;
  children: ReactNode;
}

/** The app itself, or something that lies over all of it. */
export function Level({ covered, label, children }: LevelProps) {
  const start = useRef<View>(null);

  useEffect(() => {
    if (start.current) AccessibilityInfo.sendAccessibilityEvent(start.current, 'focus');
  }, []);

  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={label !== undefined}
      style={styles.fill}
      accessibilityElementsHidden={covered}
      importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
    >
      {label !== undefined && (
        <View ref={start} accessible aria-label={label} style={StyleSheet.absoluteFill} />
      )}
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
