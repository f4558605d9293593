/*
 * Shows one station as a map above the list of its lines. Picking another station on the map loads
 * it into the board, and the promise of that load tells the map whether to move there. Heading and
 * list are drawn from the board's view, so they change together.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { RideCodeButton } from '@/codes/RideCodeButton';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { StationRef } from '../records';

import { openLineAt } from './openLineAt';
import { StationLineList } from './StationLineList';
import { StationMapView } from './StationMapView';
import { useStationBoard } from './useStationBoard';
import { useStationMap } from './useStationMap';

/** A screen that is open already may be asked for another station. */
export const BusStopDetailPage = ({ route }: ScreenProps<Partial<StationRef> | undefined>) => (
  <StationScreen key={String(route.params?.stationZhpid)} first={route.params ?? {}} />
);

/**
 * With `before` at 500 the map moves to the rider half a second after they were found; a drag in
 * between calls the move off.
 */
const pauses = { before: 500, after: 0 };

/** One station: where it is, and when the next vehicle of each line comes. */
function StationScreen({ first }: { first: Partial<StationRef> }) {
  // The page's key mounts this screen anew for another `stationZhpid`, so both hooks start over
  // with its params.
  const map = useStationMap(first, pauses);
  const { view, show } = useStationBoard(first, toastUtil.message);
  // Once a station was picked on the map this is no longer `first`, so reloading and opening a
  // line must use this one.
  const { station } = view;

  return (
    <View style={styles.page}>
      <MyHeader leftIconType="circle" style={styles.header} />
      <View style={styles.map}>
        <StationMapView
          {...map}
          onStation={(picked) => void map.stations.follow(picked, show(picked))}
          locateStyle={styles.locate}
        />
      </View>
      <View style={styles.heading}>
        <Image source={imgs.routedetail.mohu} style={styles.backdrop} />
        <Text style={styles.name} role={station.name ? 'heading' : undefined}>
          {station.name}
        </Text>
      </View>
      <StationLineList
        {...view}
        onReload={() => void show(station)}
        onOpen={({ lineUuid }) => openLineAt(station, lineUuid)}
      />
      <RideCodeButton atCorner />
    </View>
  );
}

/**
 * The header is absolute and takes no room in the column, so the map begins at the top of the
 * page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  map: { height: s(359) },
  locate: { bottom: s(30) },
  backdrop: { position: 'absolute', top: 0, left: 0, width: '100%', height: s(130) },
  heading: { paddingHorizontal: s(16), paddingVertical: s(10) },
  name: { fontSize: s(22), fontWeight: 'bold', color: colors.primary },
});
