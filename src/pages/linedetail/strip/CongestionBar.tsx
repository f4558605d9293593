/*
 * Draws the road as one row of equally wide sections, each cut into coloured parts by its share of
 * the way. The row is placed absolutely from the measures that also place the station nodes, so a
 * change there moves both. Its own background is the colour of free road, which shows in the gaps
 * and wherever parts fall short.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ROAD_CROWDING_COLOURS } from '@/maps/roadCrowding';
import { s } from '@/utils/scaleSize';

import { BAR_HEIGHT, END_SPACE, NODE, STEP } from './measures';
import type { Road } from './roadSections';

/**
 * Colours of level 1, also used for a level that has none of its own.
 */
const free = ROAD_CROWDING_COLOURS[1]!;

/** The road that joins the stations, in the colours of its traffic. */
export const CongestionBar = ({ roads }: { roads: Road[] }) => (
  <View style={[styles.bar, { width: roads.length * STEP }]}>
    {roads.map((road, index) => (
      <Section key={index} road={road} />
    ))}
  </View>
);

/**
 * Compared by content, so equal traffic in a newly fetched array draws nothing anew.
 */
const Section = memo(
  ({ road }: { road: Road }) => (
    <View style={styles.section}>
      {road.map(({ distancePercent, level }, index) => {
        const { strokeColor, outlineColor } = ROAD_CROWDING_COLOURS[level] ?? free;
        const colours = { backgroundColor: strokeColor, borderColor: outlineColor };
        // A share of 1 fills the section and 0.25 a quarter of it; Number also takes a share that
        // comes as text.
        const width = SECTION_WIDTH * Number(distancePercent);
        return <View key={index} style={[styles.part, colours, { width }]} />;
      })}
    </View>
  ),
  (one, other) => JSON.stringify(one) === JSON.stringify(other),
);
Section.displayName = 'Section';

/**
 * Section and gap add up to one STEP, which keeps sections in line with the station columns.
 */
const GAP = s(10);
const SECTION_WIDTH = STEP - GAP;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: NODE.y - BAR_HEIGHT / 2,
    left: END_SPACE + NODE.x + GAP / 2,
    height: BAR_HEIGHT,
    flexDirection: 'row',
    backgroundColor: free.strokeColor,
  },
  /** The node of the next station lies in the gap. */
  section: { width: SECTION_WIDTH, marginRight: GAP, flexDirection: 'row', overflow: 'hidden' },
  part: { borderTopWidth: 1, borderBottomWidth: 1 },
});
