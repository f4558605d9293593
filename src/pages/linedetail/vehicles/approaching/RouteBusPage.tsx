/*
 * Shows the vehicles coming to one station of a line, above a row for the next timetabled
 * departure. The page component only checks that the route brought a line and a station; the inner
 * component then builds an Approaching for that place, opens it once mounted and draws whatever
 * its observed state holds. The 'upDateTimeOut' event opens it anew. Pressing a row hands the same
 * place, with that vehicle added, to the map page. A separate hook drives the blinking dot outside
 * that state.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, ScrollView, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useEvent } from '@/app/useEvent';
import { imgs } from '@/assets/imgs';
import { EmptyPage } from '@/components/EmptyPage';
import { ListGroup } from '@/components/ListGroup';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { pickBusCrowdingLevel } from '@/transit/crowding/crowding';
import { useObserved } from '@/utils/Observed';
import { Poll } from '@/utils/poll';
import { s } from '@/utils/scaleSize';
import { untilLast } from '@/utils/serviceHours';
import { useCloseable } from '@/utils/useCloseable';

import type { StationOnLine } from '../../routes';
import { vehicleKey } from '../vehicleKey';
import { VehicleRow } from '../VehicleRow';

import { Approaching } from './Approaching';
import { LineTitle } from './LineTitle';
import { PlannedRow } from './PlannedRow';

/** The vehicles on their way to the rider's station, and the next one to leave. */
export function RouteBusPage({
  route: { params = {} },
}: ScreenProps<Partial<StationOnLine> | undefined>) {
  const { lineDetail, stationInfo } = params;
  // A link from outside may lack them.
  if (!lineDetail || !stationInfo) return <EmptyPage />;
  return <ComingVehicles place={{ ...params, lineDetail, stationInfo }} />;
}

/**
 * Stands apart from the page because its hooks must run in the same order at each render, so they
 * cannot follow the page's early return.
 */
function ComingVehicles({ place }: { place: StationOnLine }) {
  const { lineDetail, stationInfo } = place;
  const approaching = useCloseable(() => new Approaching(place));
  // The waiting text and the list do not exclude each other: the text stands above the rows
  // whenever it is not empty.
  const { waiting, busInfoList, crowding, nextbus } = useObserved(approaching.state);
  useEffect(() => approaching.open(), [approaching]);
  useEvent('upDateTimeOut', approaching.open);
  const isDiscounted = useDiscounts();
  const opacity = useBlink();
  // One element serves as the mark of all rows, so their dots blink in step.
  const liveDot = (
    <Animated.Image source={imgs.routedetail.gpsIcon} style={[styles.dot, { opacity }]} />
  );

  return (
    <View style={styles.page}>
      <Image source={imgs.routedetail.mapBg} style={styles.map} />
      <MyHeader />
      <ScrollView contentContainerStyle={styles.content}>
        <LineTitle line={lineDetail} isDiscounted={isDiscounted(lineDetail.s2eNum)} />
        <ListGroup>
          {!!waiting && <Text style={styles.waiting}>{waiting}</Text>}
          {busInfoList.map((busInfo, index) => (
            <VehicleRow
              key={vehicleKey(busInfoList, index)}
              vehicle={busInfo}
              station={stationInfo}
              level={pickBusCrowdingLevel(crowding, busInfo)}
              timeMark={liveDot}
              onPress={() =>
                routerHelper.navigate({
                  name: 'BusMapPage',
                  params: { ...place, busInfo },
                })
              }
            />
          ))}
          <PlannedRow span={nextbus} isOver={untilLast(lineDetail) < 0} />
        </ListGroup>
      </ScrollView>
    </View>
  );
}

/**
 * The length of one phase, on or off, so a whole blink takes 2000 ms.
 */
const PHASE_MS = 1000;

/** An opacity that goes on and off. It changes without drawing the screen anew. */
function useBlink(): Animated.Value {
  // Made in an initialiser so that later renders keep the same value; a new one would cut the
  // image off from the timer.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // Starts as true to match the opacity of 1 above, so the first tick hides the dot: 1, 0, 1, 0.
    let gpsShow = true;
    const blink = new Poll(() => {
      gpsShow = !gpsShow;
      opacity.setValue(gpsShow ? 1 : 0);
    }, PHASE_MS);
    blink.start();
    // Without this the timer would go on setting the value after the screen has gone.
    return () => blink.stop();
  }, [opacity]);
  return opacity;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  map: { position: 'absolute', width: '100%', height: s(210) },
  content: { paddingHorizontal: s(12), paddingBottom: s(24) },
  waiting: {
    paddingHorizontal: s(14),
    paddingVertical: s(24),
    fontSize: s(16),
    color: colors.secondaryText,
    backgroundColor: colors.surface,
  },
  dot: { width: s(8), height: s(8) },
});
