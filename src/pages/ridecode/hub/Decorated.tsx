import { useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Skin } from '@/api/skin';
import { RemoteImage } from '@/components/RemoteImage';
import { s } from '@/utils/scaleSize';

import { AroundCards } from '../shared/AroundCards';
import { CardPicture } from '../shared/CodeCard';
import { SQUARE_SIDE } from '../shared/CodeSquare';

/** From a card's top to the end of its code: the head, a line of large text, the square. */
const CODE_END = s(82) + SQUARE_SIDE;

/** On a short phone the upper picture shrinks for the code, and goes where it would be a speck. */
const ABOVE = { most: s(130), least: s(40) };

interface Props {
  skin: Skin | undefined;
  children: ReactNode;
}

/** Cards with the skin's pictures behind, above and beside them. None of these covers a code. */
export function Decorated({ skin, children }: Props) {
  const { skinUrlOne: above, skinUrlFour: left, skinUrlFive: right } = skin ?? {};
  const height = Math.min(ABOVE.most, useContext(AroundCards).room - CODE_END);
  return (
    <>
      {!!above && height >= ABOVE.least && (
        <RemoteImage source={above} contentFit="contain" style={[styles.above, { height }]} />
      )}
      <View style={styles.cards}>
        <CardPicture value={skin?.skinUrlThree ?? undefined}>{children}</CardPicture>
        <View style={styles.sides} pointerEvents="none">
          {!!left && <RemoteImage source={left} style={styles.side} />}
          {!!right && <RemoteImage source={right} style={[styles.side, styles.right]} />}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  /** Fills the gaps above and below it too. */
  above: { width: s(296), marginVertical: s(-12) },
  cards: { alignSelf: 'stretch', alignItems: 'center', gap: s(12) },
  /** They begin below the code. */
  sides: { position: 'absolute', top: CODE_END, left: 0, right: 0 },
  side: { position: 'absolute', width: s(140), height: s(230) },
  right: { right: 0 },
});
