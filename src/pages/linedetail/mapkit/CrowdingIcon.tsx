/*
 * Draws the picture for a crowding level, with its spoken text, or nothing when the level has no
 * picture.
 */
import { Image, StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import type { CrowdingLevel } from './crowding';

interface Props {
  level: CrowdingLevel | null | undefined;
  imageStyle?: StyleProp<ImageStyle>;
}

/**
 * `as const` keeps the picture names as literal types, so that they can index `imgs.routedetail`.
 */
const badges = {
  1: { picture: 'crowding_1', alt: '舒适' },
  2: { picture: 'crowding_2', alt: '适中' },
  3: { picture: 'crowding_3', alt: '拥挤' },
} as const;

/** How full a vehicle is; nothing where nobody can tell. */
export function CrowdingIcon({ level, imageStyle }: Props) {
  // Null, undefined and 0 end at the `&&`, and a number without an entry finds no badge; all of
  // them render nothing.
  const badge = level && badges[level];
  if (!badge) return null;
  return (
    <Image
      source={imgs.routedetail[badge.picture]}
      alt={badge.alt}
      resizeMode="contain"
      style={[styles.badge, imageStyle]}
    />
  );
}

const styles = StyleSheet.create({
  badge: { width: s(31.2), height: s(15.6), marginLeft: s(6) },
});
