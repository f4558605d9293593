import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Announcement } from '@/components/Announcement';
import { Button } from '@/components/Button';
import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { pause } from '@/utils/pause';
import { codeBytes, fitsSymbol } from '@/utils/qr';
import { s } from '@/utils/scaleSize';

export interface SquareAction {
  label: string;
  onPress: () => void;
}

interface Props {
  /** The code: bytes as hexadecimal digits, a text, or a ready PNG picture in base64. */
  hex?: string;
  text?: string;
  png?: string;
  logo?: ImageSourcePropType;
  /** Shows while there is no code: a text that says why, or whatever shall stand in its place. */
  empty: ReactNode;
  /** What a blind rider hears of an `empty` that is not a text. */
  spoken?: string;
  /** What the rider can do about it. */
  action?: SquareAction;
  /** Side of the code, without the white around it. */
  size?: number;
}

const WHITE = s(30);

/** Side of the usual square. */
export const SQUARE_SIDE = s(230) + 2 * WHITE;

const SHOWN = '二维码已显示';
const UNREADABLE = '获取二维码失败';

/** A payment app takes so long to open: meanwhile a second tap would have it sign twice. */
const OPENING_MS = 500;

/** The place of a ride code. A blind rider hears when the code has come, or why not. */
export function CodeSquare({ hex, text, png, logo, action, size = s(230), ...props }: Props) {
  const hasCode = !!png || fitsSymbol(codeBytes(hex, text));
  const empty = hex === undefined && text === undefined ? props.empty : UNREADABLE;
  const why = typeof empty === 'string' ? empty : (props.spoken ?? '');
  const side = size + 2 * WHITE;
  const waiting = (reason: string) => (
    <View style={[styles.empty, { width: size, height: size }]}>
      <Text style={styles.reason}>{reason}</Text>
      {action && (
        <Button
          key={action.label}
          label={action.label}
          onPress={() => {
            action.onPress();
            return pause(OPENING_MS);
          }}
          style={styles.action}
          textStyle={styles.label}
        />
      )}
    </View>
  );
  const code = () => {
    if (png) {
      const picture = { uri: `data:image/png;base64,${png}` };
      return (
        <View role="img" aria-label="二维码" accessible>
          <Image source={picture} style={{ width: size, height: size }} />
        </View>
      );
    }
    if (hasCode) return <QrCode hex={hex} text={text} size={side} logo={logo} />;
    return typeof empty === 'string' ? waiting(empty) : empty;
  };
  return (
    <Announcement
      text={hasCode ? SHOWN : why}
      style={[styles.ground, { width: side, height: side }]}
    >
      {code()}
    </Announcement>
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
    gap: s(20),
    padding: s(16),
    borderRadius: s(8),
    backgroundColor: '#f0f2f5',
  },
  reason: { fontSize: s(15), textAlign: 'center', color: colors.secondaryText },
  action: {
    minWidth: s(140),
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: s(22),
    backgroundColor: colors.surface,
  },
  label: { fontSize: s(16), fontWeight: '500', color: colors.primary },
});
