/*
 * Shows a map page with a fixed pin over its centre and a button that moves the map to the rider.
 * Answers from the page come in through one handler, which reports tapped stations to the screen
 * and hands the answer on to `stations`, where drags and moves are dealt with. The map handle,
 * page source and load handler come from `useStationMap`, so this view keeps no state of its own.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { settings } from '@/app/settings/settings';
import { AmapWebView } from '@/maps/AmapWebView';

import type { StationMarker } from '../records';

import type { HomeMapAnswer } from './HomeMap';
import { LocateButton } from './LocateButton';
import type { useStationMap } from './useStationMap';

interface Props extends ReturnType<typeof useStationMap> {
  onStation: (station: StationMarker) => void;
  loadingText?: string;
  locateStyle: StyleProp<ViewStyle>;
}

const pin = { uri: `${settings.objectStorage}/imgs/loc_bg.png` };

/** Stations and card points, around a pin that stands still while the map moves beneath it. */
export function StationMapView(props: Props) {
  const { map, source, onLoad, stations, onStation } = props;
  const hear = (answer: HomeMapAnswer) => {
    // Type '1' is a station. A tapped card point has type '2' and so never reaches `onStation`,
    // though `stations.hear` is still told of it.
    if (answer.action === 'clickMarker' && answer.data.type === '1') onStation(answer.data);
    stations.hear(answer);
  };
  return (
    <View style={styles.fill}>
      <AmapWebView
        ref={map}
        source={source}
        onLoad={onLoad}
        onMessage={hear}
        loadingText={props.loadingText}
      />
      <View style={styles.middle}>
        <Image source={pin} style={styles.pin} />
      </View>
      <LocateButton onLocate={stations.locate} style={props.locateStyle} />
    </View>
  );
}

/**
 * The bottom margin equals the height, so the centred box is 35 + 35 = 70 high and its middle
 * falls on the pin's lower edge. Change the height here and the tip stays on the map's centre.
 */
const PIN = { width: 25, height: 35 };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** The map can be dragged from here too. */
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  /** Its tip stands in the middle. */
  pin: { ...PIN, marginBottom: PIN.height },
});
