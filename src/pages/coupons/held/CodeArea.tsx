import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { CoveredCode } from '@/codes/CoveredCode';
import { QrCode } from '@/components/QrCode';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { codeAreaOf, type CouponView } from './CouponUse';

const SIDE = s(193);

const Failure = () => <CoveredCode reason="二维码失败" size={SIDE} logo={imgs.home.qrcodeIcomn} />;

/** Too faint for any reader: nobody holds it to a merchant for the real one. */
const Waiting = () => (
  <View style={styles.square} role="progressbar" aria-label="加载中" accessible>
    <View style={styles.faint} aria-hidden>
      <QrCode text="加载中" size={SIDE} />
    </View>
    <ActivityIndicator size="large" color={colors.primary} aria-hidden />
  </View>
);

export function CodeArea({ view }: { view: CouponView }) {
  const area = codeAreaOf(view);
  if (area === 'code') return <QrCode text={view.code} size={SIDE} otherwise={<Failure />} />;
  return area === 'waiting' ? <Waiting /> : <Failure />;
}

const styles = StyleSheet.create({
  square: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  faint: { position: 'absolute', opacity: 0.05 },
});
