/*
 * Draws the card under the map, with the line's name, hours, next departure, end stops and booking
 * button. It keeps no state of its own: the page passes in the texts and the handlers. Whether the
 * line operates picks the pictures and colours, and a line that doesn't operate shows no departure
 * and can't be booked.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { mapTexts } from '../lines/lineTexts';
import { NextDepartureChip } from '../lines/NextDepartureChip';
import { BlueButton } from '../shared/BlueButton';
import { spokenEnds } from '../shared/EndRows';
import { look, tints } from '../shared/look';

/**
 * The card is pulled up over the map by this much, so that its round corners lie on the map. The
 * reservation page adds the same value to the position of the map's buttons; change both together.
 */
export const CORNER = s(20);

interface Props {
  /**
   * Follows whatever mapTexts returns, so a text added there is at hand here without a second
   * declaration.
   */
  texts: ReturnType<typeof mapTexts>;
  operates: boolean;
  /**
   * Shown only while the line operates.
   */
  nearestTime: string;
  /** For a line with a second direction. */
  onTurn?: () => Promise<void>;
  /**
   * The button that calls it stays in place while the instructions are read and only gets another
   * style, so the panel is not laid out anew.
   */
  onBook: () => Promise<void>;
  /** The instructions lie over it, with a button in the place of its own. */
  isReading: boolean;
}

/** The card under the map. */
export function LinePanel({ texts, operates, nearestTime, onTurn, onBook, isReading }: Props) {
  const { busIconNew, busIconNewOff, startEnd, startEndOff, change } = imgs.aiBus;
  // Also sets the panel's least height: 275 with a departure, 220 without, which leaves 55 for the
  // chip.
  const next = operates ? nearestTime : '';
  return (
    <View style={[styles.card, { backgroundColor: operates ? tints.blue : tints.grey }]}>
      <View style={styles.bus} pointerEvents="none">
        <Mark source={operates ? busIconNew : busIconNewOff} width={s(131)} height={s(118)} />
      </View>
      <View style={[look.row, styles.head]}>
        <Text style={styles.name} role="heading" numberOfLines={1}>
          {texts.name}
        </Text>
        {!!onTurn && (
          <Button label="换向" onPress={onTurn} style={styles.turn}>
            <View style={styles.chip}>
              <Mark source={change} width={s(14)} style={operates ? undefined : styles.greyMark} />
              <Text style={[styles.turnText, !operates && styles.grey]}>换向</Text>
            </View>
          </Button>
        )}
      </View>
      <View style={[styles.panel, { minHeight: s(next ? 275 : 220) }]}>
        <Text style={look.detail}>{texts.hours}</Text>
        <NextDepartureChip time={next} />
        <View style={look.row} accessible role="group" aria-label={spokenEnds(texts)}>
          <Mark source={operates ? startEnd : startEndOff} width={s(14)} height={s(68)} />
          <View style={look.fill}>
            {[texts.start, texts.end].map((name, place) => (
              <View key={place} style={styles.stop}>
                <Text style={look.title} numberOfLines={1}>
                  {name}
                </Text>
              </View>
            ))}
          </View>
        </View>
        <BlueButton
          title="立即预约"
          disabled={!operates}
          onPress={onBook}
          style={isReading ? look.unseen : undefined}
        />
      </View>
    </View>
  );
}

/**
 * Shared by the coloured card and the white panel inside it, so both are rounded alike.
 */
const corners = { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER };

/**
 * The bus picture stands out 75 above the card and takes no touches, so the map behind it can
 * still be moved. The right padding of 120 in the head keeps the name and the turn button off most
 * of the picture, which is 131 wide.
 */
const styles = StyleSheet.create({
  card: { ...corners, marginTop: -CORNER },
  bus: { position: 'absolute', top: -s(75), right: 0 },
  head: { minHeight: s(50), paddingLeft: s(15), paddingRight: s(120) },
  name: {
    flexShrink: 1,
    maxWidth: s(190),
    fontSize: s(18),
    fontWeight: 'bold',
    color: colors.surface,
  },
  turn: { minHeight: s(44), justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(3),
    paddingHorizontal: s(8),
    paddingVertical: s(3),
    borderRadius: s(14),
    backgroundColor: colors.surface,
  },
  turnText: { fontSize: s(12), color: '#2256CB' },
  grey: { color: colors.faintText },
  greyMark: { filter: 'grayscale(1)', opacity: 0.6 },
  panel: {
    ...corners,
    justifyContent: 'space-between',
    gap: s(6),
    padding: s(15),
    backgroundColor: colors.surface,
  },
  stop: { height: s(50), justifyContent: 'center' },
});
