import { useSyncExternalStore, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Background } from './Background';
import { currentLayers, onLayersChanged } from './layers';

/** Draws the app and, above it, its dialogs, sheets, progress and toasts. */
export function OverlayHost({ children }: PropsWithChildren) {
  const layers = useSyncExternalStore(onLayersChanged, currentLayers, currentLayers);
  const topModal = layers.findLastIndex((layer) => layer.modal);
  return (
    <View style={styles.host}>
      <Background blocked={topModal >= 0}>{children}</Background>
      {layers.map(({ id, modal, content }, index) => (
        <View key={id} style={StyleSheet.absoluteFill} pointerEvents={modal ? 'auto' : 'box-none'}>
          <Background blocked={modal && index < topModal}>{content}</Background>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });
