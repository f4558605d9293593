import { AccessibilityInfo, Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { msSince } from '@/utils/msSince';
import { s } from '@/utils/scaleSize';

import { Text } from '../Text';
import { colors } from '../theme';

import { addLayer, type LayerHandle } from './layers';

interface Notice {
  text: string;
  mark?: ImageSourcePropType;
  /** Tells what has been done: a failure that follows, as of a reload, lets it be read first. */
  isResult?: boolean;
  /** Milliseconds since the epoch. */
  failedAt?: number;
  /** Waits until this one has been read. */
  next?: Notice;
}

const SHORTEST_MS = 2000;
const READING_MS_PER_CHARACTER = 120;
/** The request layer tells the reason of a failure, and then the screen what it means. */
const SAME_FAILURE_MS = 100;
/** From the screen's lower edge: low enough not to hide what a dialog asks. */
const USUAL_LIFT = s(110);

let layer: LayerHandle | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let shown: Notice | undefined;
let lowered: { lift: number } | undefined;

function hide(): void {
  if (shown?.next) return show(shown.next);
  layer?.close();
  layer = undefined;
  shown = undefined;
}

/** One toast at a time: a new one takes the place of the last. */
function show(notice: Notice): void {
  const { text, mark } = notice;
  clearTimeout(timer);
  const toast = <Toast text={text} mark={mark} lift={lowered?.lift ?? USUAL_LIFT} />;
  if (layer) layer.update(toast);
  else layer = addLayer(toast);
  timer = setTimeout(hide, Math.max(SHORTEST_MS, text.length * READING_MS_PER_CHARACTER));
  // Calls that fail together say the same: it is spoken once.
  if (text !== shown?.text) AccessibilityInfo.announceForAccessibility(text);
  shown = notice;
}

/** Lets the one on view be read first. */
function showAfterwards(notice: Notice): void {
  if (shown) shown.next = notice;
  else show(notice);
}

function showFailure(notice: Notice): void {
  const failure = { ...notice, failedAt: Date.now() };
  if (shown?.isResult) showAfterwards(failure);
  else show(failure);
}

function showMessage(text: string): void {
  const isRecent = (notice?: Notice) => msSince(notice?.failedAt ?? 0) <= SAME_FAILURE_MS;
  const failure = [shown, shown?.next].find(isRecent);
  if (!failure) show({ text });
  else if (text !== failure.text) failure.next = { text };
}

export const toastUtil = {
  message: showMessage,
  fail: (text: string): void => showFailure({ text, mark: require('./fail.png') }),
  success: (text: string): void => show({ text, mark: require('./success.png'), isResult: true }),

  /** Plain, for what the server has done: it can be read though the reload after it fails. */
  done: (text: string): void => show({ text, isResult: true }),

  /** For a `catch`, or an answer that is no success: tells why, where that is said. */
  reason(failure: unknown): undefined {
    const { message } = (failure ?? {}) as { message?: string | null };
    if (message) showFailure({ text: message });
  },

  /** A plain one that lets the toast on view be read first. */
  afterwards: (text: string): void => showAfterwards({ text }),
};

/** For a screen with something in the toasts' usual place. Returns what puts them back. */
export function lowerToasts(lift: number): () => void {
  const wish = { lift };
  lowered = wish;
  return () => {
    // The screen that has come in this one's place may have lowered them already.
    if (lowered === wish) lowered = undefined;
  };
}

interface Props {
  text: string;
  mark?: ImageSourcePropType;
  lift: number;
}

/** The role speaks it in a browser; phones have been told. */
const Toast = ({ text, mark, lift }: Props) => (
  <View style={[styles.area, { paddingBottom: lift }]} pointerEvents="none">
    <View style={styles.box} role="alert">
      {mark && <Image source={mark} style={styles.mark} />}
      <Text style={styles.text}>{text}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  box: {
    maxWidth: s(280),
    alignItems: 'center',
    paddingHorizontal: s(20),
    paddingVertical: s(14),
    borderRadius: s(8),
    backgroundColor: colors.notice,
  },
  mark: { width: s(28), height: s(28), marginBottom: s(4) },
  text: { fontSize: s(15), lineHeight: s(21), textAlign: 'center', color: colors.surface },
});
