/*
 * Shows the limits of a sale: a line that counts down to its beginning or end, and a strip with
 * the allowed and the bought number. `windowOf` turns the quota into a text and, where there is
 * something to count, seconds; the timer formats what is left and calls `onTurn` when it finishes.
 * A missing bought number is shown as 0.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PurchaseQuota } from '@/api/mallRecords';
import { CountdownTimer, twoDigits, type TimeLeft } from '@/components/CountdownTimer';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks, PALE_RED } from '../../parts/looks';

import { windowOf } from './variants';

const spell = ({ d, h, m, s: seconds }: TimeLeft) =>
  `${twoDigits(d)}天${twoDigits(h)}时${twoDigits(m)}分${twoDigits(seconds)}秒`;

interface WindowProps {
  /**
   * Compared by reference, so pass the same object until a new answer arrives; a copy made on each
   * render would restart the count.
   */
  quota: PurchaseQuota;
  /** The window has opened or closed. Keep it the same function. */
  onTurn: () => void;
}

/** When the limited sale begins or ends. */
export function QuotaWindow({ quota, onTurn }: WindowProps) {
  // Each answer begins a new count.
  const [counted, setCounted] = useState({ quota, key: 0 });
  // Setting state while rendering makes React render again at once with the new key, which
  // remounts the timer. Without it, a new answer with the same number of seconds would look
  // unchanged to the timer.
  if (counted.quota !== quota) setCounted({ quota, key: counted.key + 1 });

  const window = windowOf(quota);
  if (!window) return null;
  // Serves both cases: text with the time left, or text alone when the window is over and there
  // are no seconds.
  const line = (time = '') => <Text style={styles.time}>{window.text + time}</Text>;
  return (
    <View style={styles.window}>
      {window.seconds === undefined ? (
        line()
      ) : (
        <CountdownTimer
          key={counted.key}
          until={window.seconds}
          onFinish={onTurn}
          format={(left) => line(spell(left))}
        />
      )}
    </View>
  );
}

/** How many the rider may have, and has. */
export const QuotaStrip = ({ quota }: { quota: PurchaseQuota }) => (
  <Text style={styles.strip}>
    当前商品限购<Text style={looks.accent}> {quota.lbpCount} </Text>个，已购
    <Text style={looks.accent}> {quota.hasByCount ?? 0} </Text>个
  </Text>
);

/**
 * Digits of equal width keep the centred line from shifting as the seconds change.
 */
const styles = StyleSheet.create({
  window: { alignItems: 'center', padding: s(8), borderRadius: s(8), backgroundColor: PALE_RED },
  time: { fontSize: s(13), color: colors.primary, fontVariant: ['tabular-nums'] },
  strip: { padding: s(6), fontSize: s(13), textAlign: 'center', backgroundColor: '#FFF4E5' },
});
