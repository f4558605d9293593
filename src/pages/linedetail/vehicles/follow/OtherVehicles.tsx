/*
 * Puts a button over the map that opens a sheet with the line's vehicles, as a radio list with the
 * followed one checked. Choosing a row closes the sheet and passes the vehicle up; the mark moves
 * when the new state comes back down. Only whether the sheet is open is kept here.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { BusInfo, StationInfo } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { ListGroup } from '@/components/ListGroup';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { pickBusCrowdingLevel } from '@/transit/crowding/crowding';
import { s } from '@/utils/scaleSize';

import { vehicleKey } from '../vehicleKey';
import { VehicleRow } from '../VehicleRow';

import type { FollowState } from './VehicleFollow';

interface Props {
  /**
   * An empty list counts as "no vehicles" only when isLoading is false; until then the sheet shows
   * neither rows nor a notice. A failure text takes the place of the usual notice.
   */
  line: FollowState;
  /** Where the rider waits. */
  station: StationInfo;
  onFollow: (busInfo: BusInfo) => void;
}

/** Lets the rider choose another vehicle to follow. */
export function OtherVehicles({ line, station, onFollow }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // Added to the pill's distance from the edge, so that it stays clear of the system's bar at the
  // bottom.
  const { bottom } = useSafeAreaInsets();
  const close = () => setIsOpen(false);
  return (
    <>
      <Button
        label="更多车辆"
        onPress={() => setIsOpen(true)}
        style={[styles.pill, { bottom: bottom + s(16) }]}
      >
        <Image source={imgs.routedetail.bus2} style={styles.bus} />
        <Text style={styles.caption}>更多车辆</Text>
        <Image source={imgs.mine.right_jt} style={styles.arrow} />
      </Button>
      <Sheet visible={isOpen} title="更换车辆" onRequestClose={close} closeMark>
        {line.busInfoList.length === 0 && !line.isLoading && (
          <View style={styles.none}>
            <EmptyView title={line.failure || '暂无车辆'} />
          </View>
        )}
        <ScrollView style={styles.list}>
          <ListGroup>
            {line.busInfoList.map((busInfo, index) => {
              // Compared by code, since the list holds copies made for the map and not the
              // followed object itself. The isNowBus flag in those copies would lag: after a tap
              // busInfo changes at once, the list only with the next answer.
              const isFollowed = sameCode(busInfo.busGps, line.busInfo?.busGps);
              return (
                <VehicleRow
                  key={vehicleKey(line.busInfoList, index)}
                  vehicle={busInfo}
                  station={station}
                  level={pickBusCrowdingLevel(line.crowding, busInfo)}
                  role="radio"
                  checked={isFollowed}
                  picture={
                    <Image
                      source={imgs.routedetail.bus2}
                      style={styles.bus}
                      tintColor={isFollowed ? undefined : colors.placeholder}
                    />
                  }
                  onPress={() => {
                    close();
                    // Also runs for the vehicle already followed, which then simply loads anew.
                    onFollow(busInfo);
                  }}
                />
              );
            })}
          </ListGroup>
        </ScrollView>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    left: s(12),
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(6),
    paddingHorizontal: s(14),
    borderRadius: s(22),
    backgroundColor: colors.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  bus: { width: s(22), height: s(22) },
  caption: { fontSize: s(14), color: colors.primary },
  arrow: { width: s(10), height: s(10) },
  none: { height: s(260) },
  list: { maxHeight: s(400) },
});
