/*
 * Follows one vehicle on the map of its line, once the route has brought line, station and
 * vehicle. A VehicleFollow does the work: it sends drawing commands to the map through a ref, and
 * the map's messages and load event come back to it. Its observed state feeds the panel at the top
 * and the sheet of other vehicles, and their choices return to it as calls.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { useEvent } from '@/app/useEvent';
import { EmptyPage } from '@/components/EmptyPage';
import { colors } from '@/components/theme';
import { Unspoken } from '@/components/Unspoken';
import { AmapWebView, type MapHandle } from '@/maps/AmapWebView';
import { pickBusCrowdingLevel } from '@/transit/crowding/crowding';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import { FloatingButtons } from '../../detail/FloatingButtons';
import { BusMap, type BusMapCommand } from '../../maps/BusMap';
import type { LinedetailRoutes } from '../../routes';

import { FollowedVehicle } from './FollowedVehicle';
import { OtherVehicles } from './OtherVehicles';
import { VehicleFollow } from './VehicleFollow';

type Params = LinedetailRoutes['BusMapPage'];

/** One vehicle on its way, on the map of its line. */
export function BusMapPage({ route: { params = {} } }: ScreenProps<Partial<Params> | undefined>) {
  const { lineDetail, stationInfo, busInfo } = params;
  // A link from outside may lack them.
  if (!lineDetail || !stationInfo || !busInfo) return <EmptyPage />;
  return <FollowMap opened={{ ...params, lineDetail, stationInfo, busInfo }} />;
}

/**
 * The opened vehicle is only the start: which one is followed later stands in the observed state.
 */
function FollowMap({ opened }: { opened: Params }) {
  const { lineDetail, stationInfo } = opened;
  // Handed over as a ref, not as a handle, since it is still null when VehicleFollow is built.
  // Commands sent before the map is there are dropped, and drawAgain makes up for them on load.
  const map = useRef<MapHandle<BusMapCommand>>(null);
  // React keeps the result of the first call, so later renders hand the map the same page.
  const [page] = useState(BusMap);
  const follow = useCloseable(() => new VehicleFollow(opened, map));
  const line = useObserved(follow.line);
  // open returns nothing, so this effect has no clean-up of its own; the polling runs until close
  // is called.
  useEffect(() => follow.open(), [follow]);
  useEvent('upDateTimeOut', follow.open);

  // busInfo is missing while the line has no vehicle, and then no crowding level is looked up.
  const { busInfo, crowding, failure } = line;
  return (
    <View style={styles.screen}>
      <FollowedVehicle
        lineNum={lineDetail.s2eNum}
        busInfo={busInfo}
        failure={failure}
        level={busInfo ? pickBusCrowdingLevel(crowding, busInfo) : null}
      />
      <View style={styles.map}>
        {/* By ear, the list of vehicles tells the same in order. */}
        <Unspoken style={styles.map}>
          <AmapWebView ref={map} source={page} onLoad={follow.drawAgain} onMessage={follow.hear} />
        </Unspoken>
        {line.isLoading && <Loading />}
        <OtherVehicles line={line} station={stationInfo} onFollow={follow.follow} />
        <FloatingButtons isRaised onRefresh={follow.refresh} />
      </View>
    </View>
  );
}

/** Over the map alone: the rider can leave, or get the ride code out, while it loads. */
const Loading = () => (
  <View style={styles.loading}>
    <ActivityIndicator
      size="large"
      color={colors.primary}
      aria-label="加载中"
      accessible
      style={styles.spinner}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.surface },
  map: { flex: 1 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  spinner: { padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
});
