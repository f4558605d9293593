/*
 * Draws a ride's facts above its scores and remark, for giving a rating as well as for reading
 * one. The presence of `onChange` decides which: with it the stars and the remark can be edited,
 * without it they are plain display. The screen holds no state, so each edit goes up to the caller
 * and returns through `rating`.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import type { RideRating } from '@/api/rideRecords';
import { Facts } from '@/components/Facts';
import { ListPage } from '@/components/ListPage';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { RideRatingPayload } from './RideRatingPayload';
import { StarRow } from './StarRow';
import { vehicleNumber } from './vehicleNumber';

interface Props {
  ride: Partial<RideRatingPayload>;
  /**
   * Fields may be missing: a score that is absent or not a number is drawn as 0, with no star lit.
   */
  rating: Partial<RideRating>;
  /** Without it the rating can only be read. */
  onChange?: (change: Partial<RideRating>) => void;
  /** Stands below the cards, between two rules. */
  note?: string;
  footer?: ReactNode;
}

export const RATING = '乘车评价';

/**
 * Pairs of a rating field and its label, in screen order. The form for a new rating also walks
 * this list to find missing scores, so an entry added here becomes both a row and a required
 * score. `as const` keeps the names literal, which lets them index a rating.
 */
export const SCORES = [
  ['comprehensiveEvaluation', '综合评分'],
  ['carEnvironment', '车厢环境'],
  ['serviceAttitude', '服务态度'],
] as const;

/**
 * Limits typing alone; a stored remark is shown whole.
 */
const LONGEST_REMARK = 200;

/**
 * A missing line or amount leaves just the unit, while the vehicle number is reshaped: "0031024"
 * splits into 003 and 1024 and reads 3-1024.
 */
const factsOf = ({ lineNo, ridingTime, paid, busNo }: Props['ride']) => [
  { label: '线路名称', value: `${lineNo ?? ''} 路` },
  { label: '乘车时间', value: ridingTime },
  { label: '实付金额', value: `${paid ?? ''} 元` },
  { label: '车辆自编号', value: vehicleNumber(busNo) },
];

/** A ride with its rating, given or still to be given. */
export function RatingScreen({ ride, rating, onChange, note, footer }: Props) {
  // Takes the field first and the score later, so each row gets its own handler. The change names
  // that one field, and the caller has to merge it into the rest.
  const scoring = (name: keyof RideRating) => (score: number) => {
    // Puts away the keyboard that writing the remark may have left open.
    Keyboard.dismiss();
    onChange?.({ [name]: score });
  };
  return (
    <ListPage title={RATING} footer={footer}>
      <View style={styles.cards}>
        <Facts facts={factsOf(ride)} card />
        <View style={styles.card}>
          {SCORES.map(([name, label]) => (
            <StarRow
              key={name}
              label={label}
              score={Number(rating[name]) || 0}
              onScore={onChange && scoring(name)}
            />
          ))}
          {onChange ? (
            <TextField
              label="请描述您的具体评价及建议"
              value={rating.remark}
              onChangeText={(remark) => onChange({ remark })}
              maxLength={LONGEST_REMARK}
              multiline
              style={styles.remark}
            />
          ) : (
            <Text style={styles.remark}>{rating.remark}</Text>
          )}
        </View>
        {!!note && (
          <View style={styles.note}>
            <View style={styles.rule} />
            <Text style={styles.noteText}>{note}</Text>
            <View style={styles.rule} />
          </View>
        )}
      </View>
    </ListPage>
  );
}

/** Stands in the place of the button. */
export const SubmittedBadge = () => (
  <View style={styles.badge}>
    <Text style={styles.badgeText}>已提交</Text>
  </View>
);

/**
 * The remark style serves both the input and the read-only text, so the box looks alike in both
 * modes; textAlignVertical keeps the text of a tall input at the top on Android.
 */
const styles = StyleSheet.create({
  cards: { gap: s(12) },
  card: { padding: s(16), paddingTop: s(8), borderRadius: s(12), backgroundColor: colors.surface },
  remark: {
    minHeight: s(88),
    marginTop: s(8),
    padding: s(10),
    borderRadius: s(8),
    fontSize: s(14),
    textAlignVertical: 'top',
    backgroundColor: colors.background,
  },
  note: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: s(12) },
  rule: { width: s(32), height: 1, backgroundColor: colors.placeholder },
  noteText: { fontSize: s(12), textAlign: 'center', color: colors.faintText },
  badge: {
    width: s(327),
    height: s(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(25),
    backgroundColor: '#FBE9EA',
  },
  badgeText: { fontSize: s(18), color: colors.primary },
});
