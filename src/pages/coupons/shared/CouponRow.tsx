/*
 * Draws one coupon as a single wide button: its worth on a coloured face, its title and validity
 * in the middle, and the caller's own content at the right end. The wording comes from
 * `couponTexts` and the face from `CouponWorth`. A coupon with `useOver` set gets the pale ground
 * and the darker text together, as either alone would be hard to read.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CouponFace } from '@/api/coupons';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { atDate, ownFace, spokenCoupon, titleOf } from './couponTexts';
import { CouponWorth } from './CouponWorth';
import { Pieces } from './Pieces';

interface Props {
  coupon: CouponFace;
  /**
   * Shown but not spoken: the label takes its date from the coupon itself. "有效期至 2026-03-01" is
   * cut before the first digit, so a narrow row breaks there and the date stays whole.
   */
  validity: string;
  /** Stands at the right end, and what it says to a blind rider. */
  children: ReactNode;
  /**
   * Goes last in the spoken label; left out, it adds no trailing comma.
   */
  spokenState?: string;
  /** Without it the row is disabled. */
  onPress?: () => void | Promise<void>;
}

/** White can't be read on the pale face. */
const PALE = { ground: '#f9e5e6', text: '#a8454b' };

/** A coupon in a list: its face, its name, and what can be done with it. */
export const CouponRow = ({ coupon, validity, children, spokenState, onPress }: Props) => (
  <Button
    label={spokenCoupon(coupon, ownFace(coupon), spokenState)}
    onPress={onPress}
    disabled={!onPress}
    style={styles.row}
  >
    <View style={[styles.face, !!coupon.useOver && styles.pale]}>
      <CouponWorth coupon={coupon} colour={coupon.useOver ? PALE.text : colors.surface} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.title}>{titleOf(coupon)}</Text>
      <Pieces of={atDate(validity)} textStyle={styles.validity} />
    </View>
    <View style={styles.state}>{children}</View>
  </Button>
);

export const UsedStamp = () => <Mark source={imgs.home.useOver} width={s(60)} />;

/**
 * `minHeight` lets a row grow with large fonts, and `overflow` clips the square corners of the
 * face to the rounded row.
 */
const styles = StyleSheet.create({
  row: {
    width: s(345),
    minHeight: s(88),
    flexDirection: 'row',
    alignSelf: 'center',
    marginTop: s(12),
    borderRadius: s(10),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  face: {
    width: s(96),
    alignItems: 'center',
    justifyContent: 'center',
    padding: s(4),
    backgroundColor: colors.primary,
  },
  pale: { backgroundColor: PALE.ground },
  texts: {
    flex: 1,
    justifyContent: 'center',
    gap: s(6),
    paddingLeft: s(10),
    paddingVertical: s(8),
  },
  title: { fontSize: s(14), fontWeight: 'bold' },
  validity: { fontSize: s(11), color: colors.faintText },
  state: { alignItems: 'center', justifyContent: 'center', paddingLeft: s(4), paddingRight: s(8) },
});
