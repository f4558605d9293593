/*
 * Draws the head of a plan: its time and effort in one row, its steps as icons and chips in the
 * next. The texts and steps come from the helpers in `planSteps`, so this code only picks how each
 * step looks. Steps are keyed by position because the same walk or line can occur twice in a plan.
 * The row of steps is a single element for screen readers.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { TransferPlan } from '@/api/tripRecords';
import { imgs } from '@/assets/imgs';
import { discount } from '@/components/getLineState';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { effortOf, isDiscounted, minutes, stepsOf, type RideChip } from './planSteps';

interface Props {
  /**
   * `hasDiscount` is asked with the bare number: a chip `8路` asks for `8`, while a chip that does
   * not end in `路`, such as a metro line, is not asked about.
   */
  plan: TransferPlan;
  /** Whether changing to a line costs less, by the line's number. */
  hasDiscount: (lineNum: string) => boolean;
}

/** A plan at a glance: how long, how far, and on which lines. */
export const PlanSummary = ({ plan, hasDiscount }: Props) => (
  <View style={styles.summary}>
    <View style={styles.heading}>
      <Text style={styles.time}>{minutes(plan.time)}</Text>
      <Text style={styles.effort}>{effortOf(plan)}</Text>
    </View>
    <View style={styles.steps} accessible>
      {stepsOf(plan).map((step, index) =>
        step === 'walk' ? (
          <Image
            key={index}
            source={imgs.routedetail.zoulu}
            style={styles.walk}
            aria-label="步行"
          />
        ) : (
          <Chip key={index} chip={step} isMarked={isDiscounted(step, hasDiscount)} />
        ),
      )}
    </View>
  </View>
);

/**
 * Later styles win, so a marked metro chip shows the discount colours instead of the metro ones.
 */
const Chip = ({ chip, isMarked }: { chip: RideChip; isMarked: boolean }) => (
  <View>
    <Text style={[styles.chip, chip.isMetro && styles.metro, isMarked && styles.marked]}>
      {chip.text}
    </Text>
    {isMarked && <Text style={styles.badge}>{discount.smallText}</Text>}
  </View>
);

/**
 * The badge is positioned absolutely and takes no room in the row. It sits on the chip's top edge,
 * overlaps it by `s(6)` and sticks out `s(10)` to the right, which is as wide as the gap between
 * steps.
 */
const styles = StyleSheet.create({
  summary: { gap: s(14) },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: s(12) },
  time: { flexGrow: 1, fontSize: s(20), fontWeight: 'bold' },
  effort: { fontSize: s(14), color: colors.secondaryText },
  /** Badges stand out above the line. */
  steps: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(10) },
  walk: { width: s(18), height: s(18) },
  chip: {
    paddingHorizontal: s(8),
    paddingVertical: s(3),
    borderWidth: 1,
    borderColor: '#a0000a',
    borderRadius: s(4),
    overflow: 'hidden',
    fontSize: s(14),
    color: colors.surface,
    backgroundColor: '#a0000a',
  },
  metro: { borderColor: '#004098', backgroundColor: '#004098' },
  marked: {
    borderColor: discount.color,
    color: colors.text,
    backgroundColor: discount.secondaryColor,
  },
  badge: {
    position: 'absolute',
    bottom: '100%',
    right: s(-10),
    marginBottom: s(-6),
    paddingHorizontal: s(3),
    borderRadius: s(3),
    overflow: 'hidden',
    fontSize: s(9),
    color: colors.surface,
    backgroundColor: discount.color,
  },
});
