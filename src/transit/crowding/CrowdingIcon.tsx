import { Image, StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import type { CrowdingLevel } from './crowding';

interface Props {
  level: CrowdingLevel | null | undefined;
  imageStyle?: StyleProp<ImageStyle>;
}

/** What the badges say. */
export const crowdingWords = { 1: '舒适', 2: '适中', 3: '拥挤' } as const;

/**
 * How full a vehicle is; nothing where nobody can tell. Blind riders hear it with the texts that it
 * stands among.
 */
export function CrowdingIcon({ level, imageStyle }: Props) {
  const word = level && crowdingWords[level];
  if (!word) return null;
  return (
    <Image
      source={imgs.routedetail[`crowding_${level}`]}
      aria-label={word}
      resizeMode="contain"
      style={[styles.badge, imageStyle]}
    />
  );
}

const styles = StyleSheet.create({
  badge: { width: s(31.2), height: s(15.6), marginLeft: s(6) },
});
