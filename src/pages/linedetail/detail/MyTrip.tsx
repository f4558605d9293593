/*
 * Shows where the rider gets off, above a small map that can be enlarged in place. The parent
 * steers the map through the handle and hears of its loading and of touches through callbacks; a
 * new station name changes only the label here. Only the map's size is kept in this component.
 */
import { useState, type Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { AmapWebView, type MapHandle } from '@/maps/AmapWebView';
import { card } from '@/transit/lineView/card';
import { s } from '@/utils/scaleSize';

import { RouteDetailBottomMap, type TripMapCommand } from '../maps/RouteDetailBottomMap';

interface Props {
  /**
   * Passed straight on to the map view. Nothing here sends a command, so the drawing of the trip
   * is up to the holder of the ref.
   */
  ref: Ref<MapHandle<TripMapCommand>>;
  /** Where the rider gets off. */
  offStationName?: string | null;
  onChooseStation: () => void | Promise<void>;
  onLoadMap: () => void;
  /** The rider's finger is on the map, or has left it. */
  onHoldMap: (isHeld: boolean) => void;
}

/** The way from the rider's station to the one where they get off. */
export function MyTrip({ ref, offStationName, onChooseStation, onLoadMap, onHoldMap }: Props) {
  // The parent is not told of the size: the map grows from 200 to 340 scaled points, and the
  // content below moves down.
  const [isMapShow, setIsMapShow] = useState(false);
  // Held in state without a setter, so that the map gets the same source at each draw; resizing or
  // a new station does not hand it another page.
  const [page] = useState(RouteDetailBottomMap);
  // With no station chosen only the prefix remains, and the button still works, so that one can be
  // chosen.
  const alighting = `下车站 ${offStationName ?? ''}`;
  return (
    <View style={card}>
      <View style={styles.header}>
        <Text style={styles.title} role="heading">
          我的行程
        </Text>
        <Button label={alighting} onPress={onChooseStation} style={styles.station}>
          <Text style={styles.name} numberOfLines={1}>
            {alighting}
          </Text>
          <Image source={imgs.routedetail.goRight2} style={styles.arrow} />
        </Button>
      </View>
      <View style={[styles.map, isMapShow && styles.largeMap]}>
        <AmapWebView
          ref={ref}
          source={page}
          onLoad={onLoadMap}
          closeScall={() => onHoldMap(true)}
          openScall={() => onHoldMap(false)}
        />
        <Icon
          source={isMapShow ? imgs.routedetail.window : imgs.routedetail.full_screen}
          label={isMapShow ? '缩小地图' : '放大地图'}
          onPress={() => setIsMapShow(!isMapShow)}
          width={s(54)}
          style={styles.resize}
        />
      </View>
    </View>
  );
}

/**
 * The station button is tall for the finger's sake; the header's negative margin takes back part
 * of that height at the top of the card.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: s(12), marginTop: -s(6) },
  title: { fontSize: s(16), fontWeight: 'bold' },
  station: {
    flex: 1,
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: s(4),
  },
  name: { flexShrink: 1, fontSize: s(14), color: colors.primary },
  arrow: { width: s(12), height: s(12) },
  map: { height: s(200), borderRadius: s(8), overflow: 'hidden' },
  largeMap: { height: s(340) },
  resize: { position: 'absolute', right: 0, bottom: 0 },
});
