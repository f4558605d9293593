import { useMemo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Ends a screen above the phone's navigation bar. Within it there is no bottom inset left, so that
 * a list or a footer that minds the inset doesn't keep the room a second time.
 */
export function ScreenFrame({ children }: PropsWithChildren) {
  const insets = useSafeAreaInsets();
  const within = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  return (
    <View style={[styles.frame, { marginBottom: insets.bottom }]}>
      <SafeAreaInsetsContext value={within}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
