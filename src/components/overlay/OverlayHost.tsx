import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { FadeIn } from './FadeIn';
import { useLayers } from './layers';
import { Level } from './Level';

/** Draws the app, above it its dialogs, sheets and progress, and above all of them the toasts. */
export function OverlayHost({ children }: PropsWithChildren) {
  const layers = useLayers();
  const dialogs = layers.filter((layer) => layer.label !== undefined);
  const toasts = layers.filter((layer) => layer.label === undefined);
  return (
    <View style={styles.host}>
      <Level covered={dialogs.length > 0}>{children}</Level>
      {dialogs.map(({ id, label, content, onBack }) => (
        <FadeIn key={id} style={StyleSheet.absoluteFill}>
          <Level label={label} covered={id !== dialogs.at(-1)?.id} onEscape={onBack}>
            {content}
          </Level>
        </FadeIn>
      ))}
      {toasts.map(({ id, content }) => (
        <FadeIn key={id} style={StyleSheet.absoluteFill} pointerEvents="box-none">
          {content}
        </FadeIn>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });
