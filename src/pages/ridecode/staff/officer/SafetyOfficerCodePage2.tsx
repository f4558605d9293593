/*
 * Shows a code that renews itself, under a band with today's count. `punchCode` does the asking
 * and the timing, `useCode` turns what it draws into the view rendered here, and the page keeps no
 * state of its own. There is no refresh button, since a new code is asked for every few seconds
 * anyway.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useCode } from '@/codes/useCode';
import { brighten } from '@/codes/whileShown';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';

import { CodeSquare } from '../../shared/CodeSquare';
import { dayScreenSize as s } from '../dayScreenSize';

import { nothingYet, punchCode } from './punchCode';

/** The code that a safety officer shows on each bus, and how often that was done today. */
export function SafetyOfficerCodePage2() {
  // The count reads 0 until the first answer. A failed request takes the code away as well as
  // setting `iserr`, so the failure text can take the place of the square's code.
  const { qrCode, iserr, todayPunchCount } = useCode(punchCode, nothingYet);
  // The empty list runs this once on mount; a function returned by `brighten` would be run by
  // React on unmount.
  useEffect(brighten, []);
  return (
    <View style={styles.page}>
      <MyHeader title="安全员打卡" />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.today}>
          <Text style={styles.caption}>今日已打卡</Text>
          <Text style={styles.count}>{todayPunchCount}</Text>
          <Text style={styles.caption}>次</Text>
        </View>
        <View style={styles.panel}>
          <View style={styles.field}>
            <CodeSquare
              hex={qrCode}
              empty={iserr ? '获取二维码失败' : '正在获取二维码...'}
              size={s(250)}
            />
          </View>
          <Text style={styles.hint}>请扫描二维码完成打卡</Text>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Here `s` is `dayScreenSize`, not the `scaleSize` of the neighbouring screens. The square of 250
 * and its padding of 8 on both sides make 266, within the 327 that the panel leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { alignItems: 'center', gap: s(12), paddingVertical: s(12) },
  today: {
    width: s(343),
    minHeight: s(88),
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: s(10),
    paddingVertical: s(16),
    borderRadius: s(12),
    backgroundColor: colors.primary,
  },
  caption: { fontSize: s(16), color: colors.surface },
  count: { fontSize: s(44), fontWeight: 'bold', color: colors.surface },
  panel: {
    width: s(343),
    alignItems: 'center',
    gap: s(14),
    padding: s(8),
    paddingBottom: s(16),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  field: { padding: s(8), borderRadius: s(12), backgroundColor: colors.background },
  hint: { fontSize: s(15), color: colors.secondaryText },
});
