import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { onBackKey } from '@/platform/backKey';
import { s } from '@/utils/scaleSize';

import { Text } from '../Text';

import { addLayer } from './layers';

/** Covers the app while a call runs, so that nothing can be tapped twice. Returns its end. */
export function showProgress(text: string): () => void {
  const layer = addLayer(<Progress text={text} />, { modal: true });
  const backKey = onBackKey(() => true);
  return () => {
    backKey.remove();
    layer.close();
  };
}

/** Shows `text` until `work` has ended, well or not. */
export async function withProgress<T>(text: string, work: Promise<T>): Promise<T> {
  const hide = showProgress(text);
  try {
    return await work;
  } finally {
    hide();
  }
}

function Progress({ text }: { text: string }) {
  return (
    <View style={styles.area}>
      <View style={styles.box} role="status" aria-live="polite" aria-busy>
        <ActivityIndicator size="large" color="#ffffff" />
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    minWidth: s(120),
    alignItems: 'center',
    gap: s(12),
    padding: s(20),
    borderRadius: s(8),
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  text: { fontSize: s(15), color: '#ffffff' },
});
