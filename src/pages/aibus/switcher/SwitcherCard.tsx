/*
 * Draws one line of the switcher: a button with its name, state, hours and next departure, and the
 * strip of stops below. A `LineStrip` made for the card does the loading, and the card draws again
 * when that publishes a part. Tapping hands the line back with the stops loaded so far in place of
 * those it came with.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import { isOperating, type LoadedLine } from '../lines/lineRecords';
import { switcherTexts } from '../lines/lineTexts';
import { NextDepartureChip, nextDepartureText } from '../lines/NextDepartureChip';
import { StopStrip } from '../lines/StopStrip';
import { firstBusyStop } from '../lines/stripVehicles';
import { OperatingBadge } from '../shared/StatusBadge';
import { look } from '../shared/look';

import { LineStrip } from './LineStrip';

interface Props {
  line: LoadedLine;
  onChoose: (line: LoadedLine) => Promise<void>;
}

export function SwitcherCard({ line, onChoose }: Props) {
  const strip = useCloseable(() => new LineStrip(line));
  const { stops, nearest, vehicles } = useObserved(strip);
  // `void` drops the promise: React would take a returned value for the effect's cleanup.
  useEffect(() => void strip.open(), [strip]);

  const operates = isOperating(line);
  const { name, hours } = switcherTexts(line);
  const state = operates ? '运营中' : '计划中';
  // A line that is only planned gets an empty time here, and below it grey text and no vehicles,
  // even if its strip has loaded some.
  const next = operates ? line.nearestTime : '';
  return (
    <View style={[look.card, styles.card]}>
      <Button
        label={[name, state, hours, nextDepartureText(next)].filter(Boolean).join('，')}
        onPress={() => onChoose({ ...line, statList: stops })}
        style={look.card}
      >
        <Text style={[look.name, !operates && styles.grey]}>{name}</Text>
        <OperatingBadge text={state} isBlue={operates} />
        <Text style={[look.detail, !operates && styles.grey]}>{hours}</Text>
        <NextDepartureChip time={next} />
      </Button>
      {stops.length > 0 && (
        <StopStrip
          stops={stops}
          nearest={nearest}
          vehicles={operates ? vehicles : undefined}
          grey={!operates}
          lift={s(4)}
          middle={vehicles && firstBusyStop(stops, [...vehicles.up, ...vehicles.down])}
        />
      )}
    </View>
  );
}

/**
 * The button inside brings the gap and padding of a card, so the outer card sets its own to 0 or
 * they would add up.
 */
const styles = StyleSheet.create({
  card: { gap: 0, padding: 0 },
  grey: { color: colors.faintText },
});
