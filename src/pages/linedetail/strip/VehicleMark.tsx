/*
 * Draws the vehicles at one place as a single picture, with a word above it for a short turn and a
 * number for several. The same mark serves the stop and the road before it; isBefore merely moves
 * it to the left.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { BAR_HEIGHT, NODE, STEP } from './measures';
import type { MarkedVehicles } from './stripVehicles';

interface Props {
  mark: MarkedVehicles | undefined;
  /** On the way from the station before. */
  isBefore?: boolean;
}

/**
 * Keyed by the picture's name, which also picks the image, so a new kind of picture needs an entry
 * in both.
 */
const sizes = {
  razode_car: { width: s(24), height: s(16) },
  double_car: { width: s(30), height: s(11) },
  bus_car: { width: s(30), height: s(11) },
};

/** Vehicles on the road, over the strip's bar. */
export function VehicleMark({ mark, isBefore = false }: Props) {
  if (!mark) return null;
  return (
    <View style={[styles.place, isBefore && styles.before]}>
      {mark.isShortTurn && <Text style={styles.label}>(区间)</Text>}
      <Image source={imgs.routedetail[mark.picture]} style={sizes[mark.picture]} />
      {mark.count > 1 && <Text style={styles.count}>{mark.count}</Text>}
    </View>
  );
}

/**
 * Before scaling, the frame starts at 26 - 20 = 6, and at 6 - 27.5 = -21.5 for vehicles on the
 * way, half a step back.
 */
const WIDTH = s(40);

/**
 * The frame ends at the bar's upper edge, and flex-end stands the picture on it.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: NODE.x - WIDTH / 2,
    width: WIDTH,
    height: NODE.y - BAR_HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  before: { left: NODE.x - WIDTH / 2 - STEP / 2 },
  label: { fontSize: s(10), color: colors.primary },
  count: {
    position: 'absolute',
    right: 0,
    bottom: s(6),
    minWidth: s(14),
    height: s(14),
    borderRadius: s(7),
    overflow: 'hidden',
    fontSize: s(9),
    lineHeight: s(14),
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: colors.primary,
  },
});
