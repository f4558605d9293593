import { ScrollView, StyleSheet } from 'react-native';

import type { TransferPlan } from '@/api/tripRecords';
import { s } from '@/utils/scaleSize';

import { legRows } from './legRows';
import { RideLeg } from './RideLeg';
import { useLegCrowding } from './useLegCrowding';
import { WalkLeg } from './WalkLeg';

interface Props {
  plan: TransferPlan;
  destination?: string;
}

/** What the rider does one after the other. */
export function LegList({ plan, destination }: Props) {
  const levels = useLegCrowding(plan);
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      {legRows(plan, destination).map((row, index) =>
        row.kind === 'walk' ? (
          <WalkLeg key={index} row={row} />
        ) : (
          <RideLeg key={index} row={row} level={levels.get(row.lineUuid)} />
        ),
      )}
    </ScrollView>
  );
}

/** The last row can be read above the button that floats over the list. */
const ROOM_FOR_BUTTON = s(80);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: s(16), paddingTop: s(16), paddingBottom: ROOM_FOR_BUTTON },
});
