/*
 * Lays out a full page with a header, a round window and a fixed nodding prompt, and leaves the
 * rest to the caller. Nodes passed in go above the circle, inside it or below the prompt. Nothing
 * is kept here between renders, so a caller shows progress by passing a new picture, band or ring
 * colour.
 */
import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { large } from '../largeType';

interface Props {
  ground: string;
  /** Above the circle. */
  band?: ReactNode;
  /** Fills the circle. */
  picture: ReactNode;
  /**
   * Either a fixed colour or an interpolation, which the ring can take because it is an
   * Animated.View. Left out, the ring has the primary colour.
   */
  borderColor?: string | Animated.AnimatedInterpolation<string>;
  /** The controls. */
  children: ReactNode;
}

/** The screen around a face in its round frame. */
export const FaceFrame = ({ ground, band, picture, borderColor, children }: Props) => (
  <View style={[styles.page, { backgroundColor: ground }]}>
    <MyHeader title="人脸录入" />
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.band}>{band}</View>
      <View style={styles.circle}>
        {picture}
        <Animated.View style={[styles.ring, { borderColor: borderColor ?? colors.primary }]} />
      </View>
      <View accessible style={styles.prompt}>
        <Text style={large.text}>请将人脸移入检测区域并 </Text>
        <Text style={large.text}>
          <Text style={styles.bold}>持续点头</Text>。
        </Text>
      </View>
      {children}
    </ScrollView>
  </View>
);

/** For the one button of such a screen. */
export const shortButton = { width: s(200) };

/**
 * The circle clips its picture round, since its radius of 150 is half its side of 300. The ring
 * covers the same square and lets touches through to the picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: s(8) },
  /** On a short phone it gives way to the controls. */
  band: { flexGrow: 1, minHeight: s(76), maxHeight: s(120), justifyContent: 'center' },
  circle: {
    width: s(300),
    height: s(300),
    borderRadius: s(150),
    overflow: 'hidden',
    backgroundColor: colors.line,
  },
  ring: {
    ...StyleSheet.absoluteFill,
    borderRadius: s(150),
    borderWidth: s(5),
    pointerEvents: 'none',
  },
  prompt: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginVertical: s(20),
  },
  bold: { fontWeight: 'bold' },
});
