/*
 * Joins the arrivals and the station strip in one card, and listens to the session's two states,
 * so that a poll redraws this part without its parent. `memo` compares props by identity: the
 * parent must hand in the same callbacks and ref each time, or its own redraws come through.
 */
import { memo, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { card } from '@/transit/lineView/card';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { arrivalRow } from '../arrivals/arrivalRow';
import { Arrivals } from '../arrivals/Arrivals';
import type { LineSession } from '../session/LineSession';
import { StationStrip, type StripHandle } from '../strip/StationStrip';

interface Props {
  ref: Ref<StripHandle>;
  session: LineSession;
  isOutOfService: boolean;
  onOpenVehicles: () => void;
  onOpenTimetable: () => void | Promise<void>;
}

/** All that a poll of the vehicles changes on the sheet, and nothing that the sheet's moves change. */
export const ArrivalPanel = memo(function ArrivalPanel({
  ref,
  session,
  isOutOfService,
  ...on
}: Props) {
  // The two states can be out of step for a moment after a tap; `arrivalRow` bridges that by
  // comparing their stations.
  const line = useObserved(session.line);
  const vehicles = useObserved(session.vehicles.state);
  return (
    <View style={[card, styles.panel]}>
      <Arrivals row={arrivalRow(line, vehicles, isOutOfService)} {...on} />
      <StationStrip ref={ref} line={line} vehicles={vehicles} onTapStation={session.tapStation} />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { minHeight: s(300), paddingHorizontal: 0, paddingVertical: 0, overflow: 'hidden' },
});
