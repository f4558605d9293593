import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** While blocked, a screen reader passes over what lies in here. */
export function Background({ blocked, children }: PropsWithChildren<{ blocked: boolean }>) {
  return (
    <View
      style={styles.fill}
      pointerEvents="box-none"
      accessibilityElementsHidden={blocked}
      importantForAccessibility={blocked ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
