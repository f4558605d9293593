/*
 * Fills the screen with a station map that opens at the point in the route params. Picking a
 * station leads to its detail screen and changes nothing here.
 */
import { StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { MyHeader } from '@/components/MyHeader';
import { s } from '@/utils/scaleSize';

import type { StationRef } from '../records';
import type { SearchRoutes } from '../routes';

import { StationMapView } from './StationMapView';
import { useStationMap } from './useStationMap';

/**
 * With `before` at 0 there is no wait between finding the rider and moving the map to them.
 */
const pauses = { before: 0, after: 300 };

/** The stations around the rider, or around any other place. */
export function BusStopMapPage({ route }: ScreenProps<SearchRoutes['BusStopMapPage']>) {
  const { latitude, longitude } = route.params ?? {};
  // Both coordinates are undefined without params; `StationMap` begins at the last position for a
  // place that has none.
  const map = useStationMap({ lat: latitude, lng: longitude }, pauses);
  return (
    <View style={styles.page}>
      <MyHeader leftIconType="circle" style={styles.header} />
      <StationMapView
        {...map}
        loadingText="加载中..."
        onStation={(station) =>
          routerHelper.navigate({ name: 'BusStopDetailPage', params: station as StationRef })
        }
        locateStyle={styles.locate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  locate: { bottom: s(80) },
});
