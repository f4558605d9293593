import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Spinner } from '../Spinner';
import { colors } from '../theme';

import { addLayer } from './layers';

/** Covers the app while a call runs, so that nothing can be tapped twice. Returns its end. */
export const showProgress = (text: string, onBack?: () => void): (() => void) =>
  addLayer(<Progress text={text} />, { label: text || '加载中', onBack }).close;

/** Leaves out what would only flash. Returns its end, too. */
export function showProgressLater(text: string, delay: number): () => void {
  let hide = () => {};
  const timer = setTimeout(() => {
    hide = showProgress(text);
  }, delay);
  return () => {
    clearTimeout(timer);
    hide();
  };
}

/** Shows `text` until `work` has ended, well or not; with a `delay`, only if it takes longer. */
export async function withProgress<T>(text: string, work: Promise<T>, delay = 0): Promise<T> {
  const hide = delay ? showProgressLater(text, delay) : showProgress(text);
  try {
    return await work;
  } finally {
    hide();
  }
}

const Progress = ({ text }: { text: string }) => (
  <View style={styles.area}>
    <Spinner text={text} color={colors.surface} style={styles.box} />
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { minWidth: s(120), padding: s(20), borderRadius: s(8), backgroundColor: colors.notice },
});
