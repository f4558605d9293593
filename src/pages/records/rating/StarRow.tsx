/*
 * Draws one labelled row of five stars and the word for the score. With `onScore` the stars are
 * radio buttons that report their position; without it they are pictures, and the row speaks as a
 * single image. The score is held by the caller, so a press shows once the new score comes back
 * in.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  label: string;
  /** 0 until one is chosen. */
  score: number;
  /** Without it the stars only tell the score. */
  onScore?: (score: number) => void;
}

const STARS = [1, 2, 3, 4, 5];
/**
 * Indexed by the score, with an empty word at 0 for none chosen; 3 gives 一般.
 */
const grades = ['', '非常差', '差', '一般', '良好', '优秀'];

const grade = (score: number) => grades[score] ?? '';

/** One score of a rating. */
export function StarRow({ label, score, onScore }: Props) {
  // The spoken name: 4 under 综合评分 reads 综合评分，4星，良好. At 0 the empty grade is filtered out, leaving
  // 综合评分，0星.
  const nameOf = (stars: number) => [label, `${stars}星`, grade(stars)].filter(Boolean).join('，');

  function drawStar(position: number) {
    // Stars fill up to the score, so 3 lights the first three, though just the third is the
    // checked radio.
    const source = position <= score ? imgs.lost.redStar : imgs.lost.grayStar;
    const star = <Image source={source} style={styles.star} />;
    return onScore ? (
      <Button
        key={position}
        role="radio"
        label={nameOf(position)}
        checked={position === score}
        onPress={() => onScore(position)}
        style={styles.place}
      >
        {star}
      </Button>
    ) : (
      <View key={position} style={styles.place}>
        {star}
      </View>
    );
  }

  // The row may be one accessible element just when it is read-only; otherwise it would hide its
  // radio buttons from a screen reader.
  return (
    <View
      accessible={!onScore}
      role={onScore ? 'radiogroup' : 'img'}
      aria-label={onScore ? label : nameOf(score)}
      style={styles.row}
    >
      <Text style={styles.label}>{label}</Text>
      {STARS.map(drawStar)}
      <Text style={styles.grade}>{grade(score)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { marginRight: s(6), fontSize: s(14) },
  place: { width: s(36), height: s(44), alignItems: 'center', justifyContent: 'center' },
  star: { width: s(28), height: s(28) },
  grade: { flex: 1, fontSize: s(13), textAlign: 'right', color: colors.secondaryText },
});
