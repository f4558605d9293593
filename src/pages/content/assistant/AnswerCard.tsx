/*
 * Draws an answer that leads to a feature: a picture with icon, title and lines, and below it a
 * button that runs the card's `open`. It holds no state, and what a tap does is decided wholly by
 * the card.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { FeatureCard } from './cards';

/**
 * `Welcome` paints its panel with this as well, so a change shows in both.
 */
export const PANEL = 'rgba(255, 255, 255, 0.75)';

/**
 * Pictures come as names and are looked up in `imgs.aiAgent` here. The spoken label joins button
 * and title, as in "去查看，乘车记录", because several cards share the same button text.
 */
export const AnswerCard = ({
  pictures: [background, icon],
  title,
  lines,
  button,
  open,
}: FeatureCard) => (
  <View style={styles.panel}>
    <ImageBackground source={imgs.aiAgent[background]} style={styles.picture}>
      <View style={styles.head}>
        <Mark source={imgs.aiAgent[icon]} width={s(24)} />
        <Text style={styles.title}>{title}</Text>
      </View>
      {lines.map((line, index) => (
        <Text key={index} style={styles.line} numberOfLines={1}>
          {line}
        </Text>
      ))}
    </ImageBackground>
    <Button label={`${button}，${title}`} onPress={open} style={styles.reach}>
      <View style={styles.button}>
        <Text style={styles.label}>{button}</Text>
      </View>
    </Button>
  </View>
);

/**
 * The tappable area is taller than the painted button: s(30) plus s(8) above and below makes
 * s(46).
 */
const styles = StyleSheet.create({
  panel: {
    width: s(240),
    minHeight: s(170),
    alignItems: 'center',
    paddingTop: s(11),
    borderRadius: s(10),
    backgroundColor: PANEL,
  },
  picture: { width: s(216.67), height: s(117.33), justifyContent: 'center', gap: s(4) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(6),
    marginBottom: s(6),
    paddingHorizontal: s(12),
  },
  title: { flexShrink: 1, fontSize: s(16), fontWeight: 'bold' },
  line: { maxWidth: s(145), marginLeft: s(12), fontSize: s(12), color: colors.secondaryText },
  /** Room for a thumb. */
  reach: { paddingVertical: s(8) },
  button: {
    width: s(180),
    minHeight: s(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(15),
    backgroundColor: colors.primary,
  },
  label: { fontSize: s(14), fontWeight: 'bold', color: colors.surface },
});
