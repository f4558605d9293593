/*
 * Draws a coupon that can be grabbed in two forms: as a shared coupon row and on a picture of its
 * own. In both, the number still to be had sets the tone of the pill, the spoken text and whether
 * a tap does anything. Nothing is sent from here; the tap hands the issue to the caller.
 */
import { StyleSheet, View } from 'react-native';

import type { ActivityCouponCard } from '@/api/coupons';
import { sameCode } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Pill } from '@/components/Pill';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CouponRow, UsedStamp } from '../shared/CouponRow';
import {
  conditionOf,
  CouponState,
  spokenCoupon,
  titleOf,
  validUntil,
  worthOf,
} from '../shared/couponTexts';
import { Figure } from '../shared/CouponWorth';
import { PictureBox } from '../shared/PictureBox';

import { grabsLeft } from './advert';

interface Props {
  issue: ActivityCouponCard;
  onGrab: (issue: ActivityCouponCard) => void | Promise<void>;
}

/**
 * Used for the visible and the spoken text, so both name the same number.
 */
const leftText = (left: number) => `（可领${left}张）`;

/**
 * At 0 the pill stays but turns dark, with （可领0张） below it. It has no press handler of its own,
 * since the whole row is the button.
 */
const GrabPill = ({ left }: { left: number }) => (
  <>
    <Pill text="立即领取" tone={left > 0 ? 'red' : 'dark'} size="narrow" />
    <Text style={styles.left}>{leftText(left)}</Text>
  </>
);

/** A coupon to be grabbed. A stamp keeps nobody from grabbing the next. */
export function IssueRow({ issue, onGrab }: Props) {
  // With 3 allowed and 1 already had, 2 are left. A missing count of those had is taken as 0.
  const left = grabsLeft(issue);
  // The stamp takes the place of the pill and changes the spoken state, but the tap depends on the
  // number left alone.
  const isStamped = sameCode(issue.couponStatus, CouponState.used);
  return (
    <CouponRow
      coupon={issue}
      validity={validUntil(issue)}
      spokenState={isStamped ? '已使用' : `立即领取${leftText(left)}`}
      onPress={left > 0 ? () => onGrab(issue) : undefined}
    >
      {isStamped ? <UsedStamp /> : <GrabPill left={left} />}
    </CouponRow>
  );
}

/** The same on a picture of its own. */
export function IssueOnPicture({ issue, onGrab }: Props) {
  const left = grabsLeft(issue);
  // A coupon may have no worth to show. The condition and the figure are then left out, while the
  // title and the validity stay.
  const worth = worthOf(issue);
  // The count is never below 0, so comparing with 0 is enough to disable the button.
  return (
    <Button
      label={spokenCoupon(issue, undefined, `立即领取${leftText(left)}`)}
      disabled={left === 0}
      onPress={() => onGrab(issue)}
      style={styles.area}
    >
      <PictureBox source={imgs.Coupons.coupon_bg} style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.title}>{titleOf(issue)}</Text>
          <View style={styles.clip}>
            <View style={styles.terms}>
              {worth && <Text style={styles.term}>{conditionOf(worth)}</Text>}
              <Text style={styles.term}>{validUntil(issue)}</Text>
            </View>
          </View>
          {worth && <Figure worth={worth} size={s(20)} colour={colors.primary} gaps={GAPS} />}
        </View>
        <View style={styles.grab}>
          <GrabPill left={left} />
        </View>
      </PictureBox>
    </Button>
  );
}

/**
 * Standing below its use is fine, because it is read only at render time, after the module has
 * run.
 */
const GAPS = { amount: ' ', discount: ' ' };

/**
 * The terms are pulled left by s(7), about the s(6) of padding plus the line of 1. That pushes the
 * line at the start of each wrapped row out of the clip and sets the text flush with the title.
 */
const styles = StyleSheet.create({
  left: { marginTop: s(4), fontSize: s(11), color: colors.faintText },
  area: { width: s(345), alignSelf: 'center', marginTop: s(10) },
  row: { minHeight: s(77), flexDirection: 'row', alignItems: 'center', paddingVertical: s(6) },
  texts: { flex: 1, paddingLeft: s(14), paddingRight: s(2) },
  title: { fontSize: s(15), fontWeight: 'bold' },
  /** Each term has a line at its left, which is cut off where it begins a row. */
  clip: { overflow: 'hidden' },
  terms: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -s(7) },
  term: {
    paddingHorizontal: s(6),
    borderLeftWidth: 1,
    borderColor: colors.placeholder,
    fontSize: s(11),
    color: colors.faintText,
  },
  grab: { width: s(93), alignItems: 'center' },
});
