/*
 * Draws one line as a card that is a single button, with all its parts joined into one spoken
 * label. Whether the line operates decides the badge, the colours, the fading and whether a next
 * departure is given. The small button lies outside the card's own button and calls the same
 * handler; its title already closes the spoken label.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { Unspoken } from '@/components/Unspoken';

import { isOperating, type LoadedLine } from '../lines/lineRecords';
import { listTexts } from '../lines/lineTexts';
import { NextDepartureChip, nextDepartureText } from '../lines/NextDepartureChip';
import { OperatingBadge } from '../shared/StatusBadge';
import { BlueButton } from '../shared/BlueButton';
import { EndRows, spokenEnds } from '../shared/EndRows';
import { look, tints } from '../shared/look';

export function LineCard({ line, onChoose }: { line: LoadedLine; onChoose: () => void }) {
  const operates = isOperating(line);
  // What is left after name and hours describes the two ends, and goes both to the label and to
  // the rows.
  const { name, hours, ...ends } = listTexts(line);
  const state = operates ? '运营中' : '计划中';
  // A planned line gets no departure, even if its record holds one.
  const next = operates ? line.nearestTime : '';
  // Empty parts are dropped before joining, so the label has no stray commas.
  const spoken = [name, state, spokenEnds(ends), hours, nextDepartureText(next), '选择线路'];
  return (
    <View style={!operates && styles.planned}>
      <Button label={spoken.filter(Boolean).join('，')} onPress={onChoose} style={look.card}>
        <Text style={[look.name, operates && styles.blue]}>{name}</Text>
        <OperatingBadge text={state} isBlue={operates} />
        <Text style={[look.detail, !operates && styles.dark]}>{hours}</Text>
        <NextDepartureChip time={next} />
        <View style={styles.ends}>
          <EndRows {...ends} grey={!operates} />
        </View>
      </Button>
      <Unspoken style={look.cardButtons}>
        <BlueButton title="选择线路" small grey={!operates} onPress={onChoose} />
      </Unspoken>
    </View>
  );
}

const styles = StyleSheet.create({
  planned: { opacity: 0.8 },
  /** Grey enough once the card is faded. */
  dark: { color: colors.text },
  blue: { color: tints.deepBlue },
  ends: { marginRight: '36%' },
});
