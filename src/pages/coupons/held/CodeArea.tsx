import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { CoveredCode } from '@/codes/CoveredCode';
import { QrCode } from '@/components/QrCode';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { codeAreaOf, type CouponView } from './CouponUse';

const SIDE = s(193);
/** As high as the smallest symbol with the white around it: nothing below moves when it comes. */
const HEIGHT = s(267);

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
  return (
    <View style={styles.area}>
      {area === 'code' && <QrCode text={view.code} size={SIDE} isFull otherwise={<Failure />} />}
      {area === 'waiting' && <Waiting />}
      {area === 'failed' && <Failure />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: HEIGHT, justifyContent: 'center' },
  square: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  faint: { position: 'absolute', opacity: 0.05 },
});
