import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { StationInfo } from '@/api/lineRecords';
import { s } from '@/utils/scaleSize';

import { ROW_HEIGHT, StationRow } from './StationRow';
import { canAlight, placeOf, stationRoles, type StationRole } from './stationRoles';

interface Props {
  stations: StationInfo[];
  /** Where the rider waits. */
  boarding?: StationInfo;
  alighting?: StationInfo;
  onPick: (station: StationInfo) => void;
  /** Stands at the end of a row. */
  renderEnd?: (role: StationRole) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The line's stations from top to bottom, to choose where to get off. */
export function StationList({ stations, boarding, alighting, ...props }: Props) {
  const view = useRef<ScrollView>(null);
  const roles = stationRoles(stations, boarding, alighting);
  const from = placeOf(stations, boarding);
  const showBoarding = () =>
    view.current?.scrollTo({ y: (from - 1) * ROW_HEIGHT, animated: false });
  return (
    <ScrollView
      ref={view}
      style={props.style}
      contentContainerStyle={styles.list}
      onLayout={showBoarding}
    >
      {stations.map((station, index) => {
        const role = roles[index]!;
        return (
          <StationRow
            key={index}
            number={index + 1}
            name={station.statName}
            role={role}
            isAhead={index >= from}
            onPress={canAlight(role) ? () => props.onPick(station) : undefined}
          >
            {props.renderEnd?.(role)}
          </StationRow>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: s(16), paddingBottom: s(12) } });
