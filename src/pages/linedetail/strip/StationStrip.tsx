/*
 * Lays out the whole line in a horizontal scroll view and joins the two sources of its state: the
 * line gives the stations, the vehicles give traffic and marks. The bar comes first, so that nodes
 * and vehicles are drawn over it. Scrolling is left to the parent, which calls showStation through
 * the ref.
 */
import { useCallback, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { StationInfo } from '@/api/lineRecords';

import type { LineState, VehicleState } from '../session/LineState';

import { CongestionBar } from './CongestionBar';
import { END_SPACE, offsetOf } from './measures';
import { roadSections } from './roadSections';
import { StationNode } from './StationNode';
import { stationView } from './stationView';

export interface StripHandle {
  showStation: (index: number) => void;
}

interface Props {
  ref: Ref<StripHandle>;
  line: LineState;
  vehicles: VehicleState;
  onTapStation: (station: StationInfo) => void;
}

/** The line's stations side by side, with the road, its traffic and the vehicles between them. */
export function StationStrip({ ref, line, vehicles, onTapStation }: Props) {
  const { stationList } = line;
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({
    // Does nothing while the scroll view isn't mounted. Before scaling, index 3 stays at 0 and
    // index 4 scrolls to 4 * 55 - 145 = 75.
    showStation: (index) => view.current?.scrollTo({ x: offsetOf(index), animated: true }),
  }));
  // Kept between renders because StationNode compares onPress by identity. The index comes from
  // the same stationList, so the station is there.
  const tap = useCallback(
    (index: number) => onTapStation(stationList[index]!),
    [onTapStation, stationList],
  );
  return (
    <ScrollView ref={view} horizontal showsHorizontalScrollIndicator={false}>
      <CongestionBar roads={roadSections(stationList, vehicles.roadsArr)} />
      <View style={styles.stations}>
        {stationList.map((station, index) => (
          <StationNode
            key={index}
            index={index}
            station={stationView(station, line, vehicles)}
            onPress={tap}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The padding has to match the END_SPACE in the bar's left edge, or nodes and road drift apart.
 */
const styles = StyleSheet.create({
  stations: { flexDirection: 'row', paddingHorizontal: END_SPACE },
});
