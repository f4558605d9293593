/*
 * Draws one offered trip as a radio button. The lock from its application decides the tag, the
 * room left for it and whether the row can be pressed, while the spoken label joins the same facts
 * into one line.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { StatusTag } from '../shared/StatusTag';
import { TripFacts, tripLines, tripTitle } from '../shared/TripFacts';

import { lockOf, type OfferedTrip } from './offeredTrips';

interface Props {
  trip: OfferedTrip;
  isChosen: boolean;
  onChoose: () => void;
}

export function TripRow({ trip, isChosen, onChoose }: Props) {
  const lock = lockOf(trip);
  const facts = { trip, namesVehicle: true };
  // Spoken in the order title, amount, status, details. A free trip has no status word, and the
  // filter drops that gap before the parts are joined.
  const spoken = [tripTitle(trip), `${trip.paid ?? 0}元`, lock?.word, ...tripLines(facts)];
  // Fading goes by statusInfo and not by the lock: a trip whose application was withdrawn is faded
  // but can be chosen.
  return (
    <Button
      role="radio"
      label={spoken.filter(Boolean).join('，')}
      checked={isChosen}
      disabled={!!lock}
      onPress={onChoose}
      style={[styles.card, lock && styles.locked, isChosen && styles.chosen]}
    >
      <View style={trip.statusInfo && styles.faded}>
        <TripFacts {...facts} />
      </View>
      {lock && (
        <View style={styles.corner}>
          <StatusTag status={lock} />
        </View>
      )}
    </Button>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: s(14),
    borderWidth: 1,
    borderColor: colors.surface,
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  /** Leaves the corner to the tag. */
  locked: { paddingTop: s(36) },
  chosen: { borderColor: colors.primary },
  faded: { opacity: 0.3 },
  corner: { position: 'absolute', top: s(8), right: s(8) },
});
