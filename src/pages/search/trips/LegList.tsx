/*
 * Lists the walks and rides of a plan in order, with the crowding of its bus lines. `legRows`
 * turns the plan into rows, and the row's `kind` decides how it is drawn. Crowding is loaded apart
 * from the rows and looked up by `lineUuid`, so the legs are there at once and the icons get their
 * levels later.
 */
import { useCallback } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import type { TransferPlan } from '@/api/tripRecords';
import { imgs } from '@/assets/imgs';
import { ROOM_FOR_BUTTON } from '@/codes/RideCodeButton';
import { useExtra } from '@/components/loaded/useExtra';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { type CrowdingLevel, fetchLineCrowdingLevel } from '@/transit/crowding/crowding';
import { CrowdingIcon } from '@/transit/crowding/CrowdingIcon';
import { s } from '@/utils/scaleSize';

import { legRows, type RideLegRow, type WalkLegRow } from './legRows';
import { legsOf } from './planSteps';
import { Track } from './Track';

interface Props {
  plan: TransferPlan;
  destination?: string;
}

/** What the rider does one after the other. */
export function LegList({ plan, destination }: Props) {
  const levels = useLegCrowding(plan);
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      {legRows(plan, destination).map((row, index) =>
        row.kind === 'walk' ? (
          <WalkLeg key={index} row={row} />
        ) : (
          <RideLeg key={index} row={row} level={levels.get(row.lineUuid)} />
        ),
      )}
    </ScrollView>
  );
}

/** A way on foot. */
const WalkLeg = ({ row }: { row: WalkLegRow }) => (
  <Track title={row.title} foot={row.foot} isStart={row.isStart}>
    <View style={styles.facts}>
      <Image source={imgs.routedetail.zoulu} style={styles.icon} />
      <Text style={styles.fact}>
        步行{row.distance} <Text style={styles.time}>{row.walkTime}</Text>
      </Text>
    </View>
  </Track>
);

/**
 * A level is undefined while the levels are still loading or when the ride's line is not among
 * them, and null when the line was asked about but gave none. `CrowdingIcon` gets either as it is,
 * and metro rides don't show it.
 */
interface RideProps {
  row: RideLegRow;
  level?: CrowdingLevel | null;
}

/** A ride on one line. */
const RideLeg = ({ row, level }: RideProps) => (
  <Track title={row.title} foot={row.foot} isRide>
    <Text style={styles.line}>{row.lineName}</Text>
    <View style={styles.facts} accessible>
      <Image
        source={row.isMetro ? imgs.routedetail.ditie : imgs.common.bus_ic}
        style={styles.icon}
        aria-label={row.isMetro ? '地铁' : '公交'}
      />
      <Text style={styles.fact}>
        {row.stops} <Text style={styles.time}>{row.time}</Text>
      </Text>
      {!row.isMetro && <CrowdingIcon level={level} />}
    </View>
  </Track>
);

type Levels = ReadonlyMap<string, CrowdingLevel | null>;

/**
 * Stands in until the levels have come. Being one constant, it does not change from render to
 * render.
 */
const noLevels: Levels = new Map();

async function loadLevels(plan: TransferPlan): Promise<Levels> {
  // A leg without a `lineUuid` yields an empty array, which `flatMap` drops. The set removes
  // repeats: legs with lines A, none, B and A lead to two requests, for A and B.
  const lines = [...new Set(legsOf(plan).flatMap(({ lineUuid }) => lineUuid ?? []))];
  // The requests run side by side, and `Promise.all` keeps the order of `lines` whichever answers
  // first. If one of them rejects, the whole load does.
  const levels = await Promise.all(lines.map(fetchLineCrowdingLevel));
  // Pairs each line with the level at the same index, which holds because `lines` is not changed
  // in between. A missing level is stored as null.
  return new Map(lines.map((lineUuid, index) => [lineUuid, levels[index] ?? null]));
}

/** How full the lines of a plan are, by `lineUuid`. */
function useLegCrowding(plan: TransferPlan): Levels {
  // The loader changes only with the plan, so drawing the list again does not hand `useExtra` a
  // new one.
  const [levels] = useExtra(
    useCallback(() => loadLevels(plan), [plan]),
    noLevels,
  );
  return levels;
}

/**
 * The bottom padding lets the last leg scroll clear of the ride code button, which the plan's page
 * lays over its corner.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: s(16), paddingTop: s(16), paddingBottom: ROOM_FOR_BUTTON },
  line: { fontSize: s(14), color: colors.secondaryText },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(6) },
  fact: { flexShrink: 1, fontSize: s(14) },
  icon: { width: s(18), height: s(18) },
  time: { color: colors.primary },
});
