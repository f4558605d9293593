/*
 * Redraws the app and everything over it whenever the list of layers changes. Labelled layers
 * become levels, and among those on view only the last is uncovered; unlabelled ones lie above
 * them and cover nothing. The id as key keeps a layer mounted, with its state, while others come
 * and go.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { FadeIn } from './FadeIn';
import { dialogsOnView, useLayers } from './layers';
import { Level } from './Level';

/** Draws the app, above it its dialogs, sheets and progress, and above all of them the toasts. */
export function OverlayHost({ children }: PropsWithChildren) {
  const layers = useLayers();
  const dialogs = layers.filter((layer) => layer.label !== undefined);
  const toasts = layers.filter((layer) => layer.label === undefined);
  // A dialog that is aside does not count: with A on view and B aside after it, A is on top and
  // stays within reach.
  const top = dialogsOnView(layers).at(-1);
  return (
    <View style={styles.host}>
      <Level covered={!!top}>{children}</Level>
      {dialogs.map(({ id, label, content, onBack, isAside }) => (
        <FadeIn key={id} style={[StyleSheet.absoluteFill, isAside && styles.aside]}>
          <Level
            label={label}
            isAside={isAside}
            covered={!isAside && id !== top?.id}
            onEscape={onBack}
          >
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

const styles = StyleSheet.create({ host: { flex: 1 }, aside: { display: 'none' } });
