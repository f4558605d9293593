import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Text } from '../Text';

import { addLayer, type LayerHandle } from './layers';

const SHOWN_MS = 2000;

const marks = { message: '', fail: '✕', success: '✓' };

let shown: { layer: LayerHandle; timer: ReturnType<typeof setTimeout> } | undefined;

function hide(): void {
  clearTimeout(shown?.timer);
  shown?.layer.close();
  shown = undefined;
}

/** One toast at a time: a new one takes the place of the last. */
function show(text: string, mark: string): void {
  hide();
  const layer = addLayer(<Toast text={text} mark={mark} />, { modal: false });
  shown = { layer, timer: setTimeout(hide, SHOWN_MS) };
}

function Toast({ text, mark }: { text: string; mark: string }) {
  return (
    <View style={styles.area} pointerEvents="none">
      <View style={styles.box} role="alert" aria-live="assertive">
        {!!mark && (
          <Text style={styles.mark} aria-hidden>
            {mark}
          </Text>
        )}
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

export const toastUtil = {
  message: (text: string): void => show(text, marks.message),
  fail: (text: string): void => show(text, marks.fail),
  success: (text: string): void => show(text, marks.success),
};

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    maxWidth: s(280),
    alignItems: 'center',
    paddingHorizontal: s(20),
    paddingVertical: s(14),
    borderRadius: s(8),
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  mark: { marginBottom: s(6), fontSize: s(26), color: '#ffffff' },
  text: { fontSize: s(15), lineHeight: s(21), textAlign: 'center', color: '#ffffff' },
});
