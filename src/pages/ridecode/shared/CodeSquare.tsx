import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /** The code: bytes as hexadecimal digits, a text, or a ready PNG picture in base64. */
  hex?: string;
  text?: string;
  png?: string;
  logo?: ImageSourcePropType;
  /** Says why there is no code, while there is none. */
  empty: string;
  /** Side of the code, without the white around it. */
  size?: number;
}

const WHITE = s(30);
const UNREADABLE = '获取二维码失败';

/** The place of a ride code. A blind rider hears when the code has come. */
export function CodeSquare({ hex, text, png, logo, empty, size = s(230) }: Props) {
  const side = size + 2 * WHITE;
  const waiting = (reason: string) => (
    <View style={[styles.empty, { width: size, height: size }]}>
      <Text style={styles.reason}>{reason}</Text>
    </View>
  );
  const code = () => {
    const picture = { uri: `data:image/png;base64,${png}` };
    if (png) return <Image source={picture} style={{ width: size, height: size }} alt="二维码" />;
    if (hex === undefined && text === undefined) return waiting(empty);
    const otherwise = waiting(UNREADABLE);
    return <QrCode hex={hex} text={text} size={side} logo={logo} otherwise={otherwise} />;
  };
  return (
    <View style={[styles.ground, { width: side, height: side }]} aria-live="polite">
      {code()}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: s(16),
    borderRadius: s(8),
    backgroundColor: '#f0f2f5',
  },
  reason: { fontSize: s(15), textAlign: 'center', color: colors.secondaryText },
});
