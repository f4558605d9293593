import { useMemo, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { screenSize } from '@/platform/screenSize';
import { codeBytes, qrSymbol, symbolPath } from '@/utils/qr';
import { s } from '@/utils/scaleSize';

interface Props {
  /** What the code carries: bytes as hexadecimal digits, or else a text. */
  hex?: string | null;
  text?: string | null;
  /** Side of the white square that holds the symbol. */
  size: number;
  /** `size` is that of the symbol alone: the white around it comes on top. */
  isFull?: boolean;
  /** Lies over the middle. */
  logo?: ImageSourcePropType;
  /** Stands in its place where there is nothing to carry, or too much. */
  otherwise?: ReactNode;
}

/** A browser may place the symbol between pixels; phones have no such setting, and never do. */
const crisp = { shapeRendering: 'crispEdges' };

/** Modules of white that readers want around a symbol. */
const QUIET = 4;

/** A code to be scanned. */
export function QrCode({ hex, text, size, isFull, logo, otherwise = null }: Props) {
  const symbol = useMemo(() => qrSymbol(codeBytes(hex, text)), [hex, text]);
  if (!symbol) return otherwise;

  const across = symbol.length + 2 * QUIET;
  const outer = isFull ? (size * across) / symbol.length : size;
  // Whole device pixels for each module: soft edges cost readers time.
  const pixels = Math.floor((outer * screenSize.pixelRatio) / across);
  const side = (across * pixels) / screenSize.pixelRatio;
  return (
    <View
      style={[styles.ground, { width: outer, height: outer }]}
      role="img"
      aria-label="二维码"
      accessible
    >
      <Svg width={side} height={side} viewBox={`${-QUIET} ${-QUIET} ${across} ${across}`}>
        <Path {...crisp} d={symbolPath(symbol)} fill="#000000" />
      </Svg>
      {!!logo && <Image source={logo} style={styles.logo} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#ffffff' },
  logo: { position: 'absolute', width: s(38), height: s(38) },
});
