import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Skin } from '@/api/skin';
import { s } from '@/utils/scaleSize';

import { CardPicture } from '../shared/CodeCard';

interface Props {
  skin: Skin | undefined;
  children: ReactNode;
}

/** Cards with the skin's pictures behind, above and beside them. None of these covers a code. */
export function Decorated({ skin, children }: Props) {
  const { skinUrlOne: above, skinUrlFour: left, skinUrlFive: right } = skin ?? {};
  return (
    <>
      {!!above && <Image source={above} style={styles.above} accessibilityLabel="" />}
      <View style={styles.cards}>
        <CardPicture value={skin?.skinUrlThree ?? undefined}>{children}</CardPicture>
        <View style={styles.sides} pointerEvents="none">
          {!!left && <Image source={left} style={styles.side} accessibilityLabel="" />}
          {!!right && (
            <Image source={right} style={[styles.side, styles.right]} accessibilityLabel="" />
          )}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  /** Close to what is above and below it: a short phone has hardly room for the code. */
  above: { width: s(296), height: s(130), marginVertical: s(-12) },
  cards: { alignSelf: 'stretch', alignItems: 'center', gap: s(12) },
  /** They begin below the code. */
  sides: { position: 'absolute', top: s(350), left: 0, right: 0 },
  side: { position: 'absolute', width: s(140), height: s(230) },
  right: { right: 0 },
});
