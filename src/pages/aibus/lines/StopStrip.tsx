/*
 * Draws a line's stops as rings on a horizontal bar, with names below and vehicles above, and
 * scrolls a chosen stop to the middle. `StopStrip` works out colour, bar length and scroll offset;
 * `Stop` asks `vehiclesAt` which vehicles belong to its ring and builds the text for screen
 * readers. The sizes below are shared by the scroll sum and the styles, so they have to change
 * together.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { DriverlessStop } from '@/api/driverlessRecords';
import { sameCode } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { colors } from '@/components/theme';
import { VerticalText } from '@/components/VerticalText';
import { s } from '@/utils/scaleSize';

import { tints } from '../shared/look';

import { vehiclesAt, type StripVehicles } from './stripVehicles';

const STEP = s(55);
const RING = s(12);
const INSET = s(36);
const WIDTH = s(345);
const SETTLING_MS = 100;

interface Props {
  stops: DriverlessStop[];
  nearest?: DriverlessStop;
  vehicles?: StripVehicles;
  grey?: boolean;
  /** How far a vehicle's upper edge lies above its ring. */
  lift: number;
  /** Place of the stop that is brought to the middle. */
  middle?: number;
}

/** A line's stops from left to right, with its vehicles. */
export function StopStrip({ stops, middle = -1, ...props }: Props) {
  const strip = useRef<ScrollView>(null);
  useEffect(() => {
    if (middle < 0) return;
    // Puts the ring's centre at half the strip's width. Before scaling, place 5 gives 36 + 275 -
    // 172.5 + 6 = 144.5, while place 2 gives -20.5 and is held at 0.
    const x = Math.max(0, INSET + STEP * middle - WIDTH / 2 + RING / 2);
    const timer = setTimeout(() => strip.current?.scrollTo({ x }), SETTLING_MS);
    // Drops a scroll still waiting when the middle changes or the strip goes away.
    return () => clearTimeout(timer);
  }, [middle]);

  const tint = props.grey ? tints.grey : tints.sky;
  // Bars join neighbours, so four stops need three steps; the lower bound keeps an empty list from
  // giving a negative width.
  const width = STEP * Math.max(0, stops.length - 1);
  return (
    <ScrollView ref={strip} horizontal removeClippedSubviews showsHorizontalScrollIndicator={false}>
      <View role="list" style={styles.stops}>
        <View style={[styles.bar, { width, backgroundColor: tint }]} />
        {stops.map((stop, place) => (
          <Stop key={place} {...props} stop={stop} tint={tint} />
        ))}
      </View>
    </ScrollView>
  );
}

type StopProps = Omit<Props, 'stops'> & { stop: DriverlessStop; tint: string };

function Stop({ stop, tint, nearest, vehicles, lift }: StopProps) {
  const name = stop.stationName ?? '';
  const isNearest = sameCode(stop.stationNo, nearest?.stationNo);
  // Each vehicle here gets its own mark and its own spoken phrase. At the stop the mark sits over
  // the ring; otherwise it is shifted 35 to the left, into the gap before it.
  const here = vehicles ? vehiclesAt(stop, vehicles) : [];
  const news = here.map(({ isAtStop }) => (isAtStop ? '车辆已到站' : '车辆即将到站'));
  const spoken = [name, ...(isNearest ? ['离我最近'] : []), ...news].join('，');
  return (
    <View accessible role="listitem" aria-label={spoken} style={styles.stop}>
      <View style={[styles.ring, { borderColor: tint }]} />
      {here.map(({ isAtStop }, place) => (
        <View key={place} style={[styles.bus, { top: -lift, left: -s(isAtStop ? 8 : 35) }]}>
          <Mark source={imgs.aiBus.line_bus} width={s(26)} height={s(15)} />
        </View>
      ))}
      <View style={styles.names}>
        <VerticalText style={styles.name}>{name}</VerticalText>
        {isNearest && <VerticalText style={styles.nearest}>离我最近</VerticalText>}
      </View>
    </View>
  );
}

/**
 * Used for the padding and the bar alike: the bar starts a quarter ring lower and is half a ring
 * high, so it runs through the rings' centres.
 */
const TOP = s(22);

const styles = StyleSheet.create({
  stops: { flexDirection: 'row', minHeight: s(220), paddingTop: TOP, paddingLeft: INSET },
  bar: { position: 'absolute', top: TOP + RING / 4, left: INSET + RING / 2, height: RING / 2 },
  stop: { width: STEP, gap: s(8) },
  ring: {
    width: RING,
    height: RING,
    borderWidth: s(2),
    borderRadius: RING / 2,
    backgroundColor: colors.surface,
  },
  bus: { position: 'absolute' },
  names: { flexDirection: 'row', alignItems: 'flex-start', gap: s(2), marginLeft: -s(3) },
  name: { minWidth: s(18), fontSize: s(14), fontWeight: 'bold' },
  nearest: {
    padding: s(2),
    borderRadius: s(4),
    overflow: 'hidden',
    fontSize: s(10),
    color: tints.deepBlue,
    backgroundColor: tints.paleBlue,
  },
});
