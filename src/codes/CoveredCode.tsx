import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /** Why the code can't be used. */
  reason: string;
  /** What the rider can do about it. */
  children?: ReactNode;
  /** What lies under the veil. */
  text?: string;
  /** Its side, where it fills a place of its own instead of a ride code's square. */
  size?: number;
  logo?: ImageSourcePropType;
}

const SIDE = s(230);

/** A code under a dark veil. It carries nothing, and neither a reader nor a blind rider finds it. */
export const CoveredCode = ({ reason, children, text = '澈港公交', size, logo }: Props) => (
  <View style={[styles.square, !!size && { width: size, height: size, margin: 0 }]}>
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <QrCode text={text} size={size ?? SIDE} logo={logo} />
    </View>
    <View style={styles.veil}>
      <Text style={styles.reason}>{reason}</Text>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  square: { width: SIDE, height: SIDE, margin: s(30), borderRadius: s(8), overflow: 'hidden' },
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(16),
    padding: s(16),
    backgroundColor: colors.notice,
  },
  reason: { fontSize: s(16), textAlign: 'center', color: colors.surface },
});
