import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { StationInfo } from '@/api/lineRecords';
import { s } from '@/utils/scaleSize';

import { ROW_HEIGHT, StationRow } from './StationRow';
import { canAlight, stationRoles, type StationRole } from './stationRoles';

interface Props {
  stations: StationInfo[];
  /** Where the rider waits. */
  boardingName?: string | null;
  alightingName?: string | null;
  onPick: (station: StationInfo) => void;
  /** Stands at the end of a row. */
  renderEnd?: (role: StationRole) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The line's stations from top to bottom, to choose where to get off. */
export function StationList({ stations, boardingName, alightingName, ...props }: Props) {
  const view = useRef<ScrollView>(null);
  const roles = stationRoles(stations, boardingName, alightingName);
  const boarding = stations.findIndex(({ statName }) => statName === boardingName);
  const showBoarding = () =>
    view.current?.scrollTo({ y: (boarding - 1) * ROW_HEIGHT, animated: false });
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
            isAhead={index >= boarding}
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
