/*
 * Draws what a coupon is worth. `CouponWorth` prefers the coupon's free text, otherwise shows the
 * figure from `worthOf` with its condition below, and `Figure` sets the small sign before an
 * amount or after a discount.
 */
import { StyleSheet } from 'react-native';

import type { CouponFace } from '@/api/coupons';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { conditionOf, ownFace, worthOf, type Worth } from './couponTexts';

interface FigureProps {
  worth: Worth;
  /**
   * Used as it is, so the caller scales it with `s` first.
   */
  size: number;
  colour: string;
  /** Between "¥" and an amount, and between a discount and "折". */
  gaps?: { amount?: string; discount?: string };
}

/** The figure large, its sign small. */
export const Figure = ({ worth, size, colour, gaps }: FigureProps) => (
  <Text style={[styles.sign, { color: colour }]}>
    {!worth.isDiscount && `¥${gaps?.amount ?? ''}`}
    <Text style={{ fontSize: size }}>{worth.figure}</Text>
    {worth.isDiscount && `${gaps?.discount ?? ''}折`}
  </Text>
);

interface Props {
  coupon: CouponFace;
  colour: string;
  /** Alone on its screen, not in a row. */
  isLarge?: boolean;
}

/**
 * Counts characters, the point included: "100" keeps the size 28, "12.5" has four and drops to 19.
 */
const SHORT_AMOUNT = 3;

/** The lines of a coupon's face. */
export function CouponWorth({ coupon, colour, isLarge = false }: Props) {
  // Compared with `undefined` below, because an empty free text still replaces the worth.
  const text = ownFace(coupon);
  if (text !== undefined) return <Text style={[styles.text, { color: colour }]}>{text}</Text>;
  const worth = worthOf(coupon);
  // A kind that the app doesn't know leaves the face blank.
  if (!worth) return null;
  // Discounts keep the full size at whatever length.
  const isLong = !worth.isDiscount && worth.figure.length > SHORT_AMOUNT;
  const look = isLarge ? { size: s(40) } : { size: s(isLong ? 19 : 28), gaps: { amount: ' ' } };
  return (
    <>
      <Figure worth={worth} colour={colour} {...look} />
      <Text style={[styles.condition, { color: colour }]}>{conditionOf(worth)}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  sign: { fontSize: s(14), fontWeight: 'bold', color: colors.surface },
  text: { fontSize: s(15), fontWeight: 'bold', textAlign: 'center' },
  condition: { fontSize: s(12), textAlign: 'center' },
});
