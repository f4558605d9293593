/*
 * Shows the officer's day as a walk to the first station followed by the rides. Until there is a
 * plan with its vehicles, it shows a waiting sign or a message instead. The data comes ready from
 * the day's view; here rides are worked out of the plan and matched with vehicles by their stop.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';

import { Waiting } from '../../shared/Waiting';
import { dayScreenSize as s } from '../dayScreenSize';

import { navigateTo } from './navigateTo';
import type { OfficerDayView } from './officerDay';
import { destinationOf, ridesOf, stopOf } from './officerRoute';
import { RideBlock } from './RideBlock';

/**
 * Shared with the page, whose sign-in button gives the same message.
 */
export const PLAN_FAILED = '获取计划失败，请刷新';

/** The lines of the officer's day, in the order in which they are ridden. */
export function RouteList({ plan, hasFailed, start, vehicles, safetyRightData }: OfficerDayView) {
  // Must come before the wait for vehicles: an empty plan asks for none, so the waiting sign would
  // stay.
  if (plan && plan.length === 0) return <Text style={styles.none}>暂无计划</Text>;
  // A failure counts only while there is no plan. One loaded earlier stays on show when a reload
  // fails.
  if (!plan && hasFailed) return <Text style={styles.none}>{PLAN_FAILED}</Text>;
  // The plan alone is not enough, since the blocks below look up their vehicles.
  if (!plan || !vehicles) return <Waiting />;
  // Stays undefined until the sign-ins are known, which keeps the chips hidden. Records without a
  // line name drop out, as `flatMap` flattens the empty list to nothing.
  const signedLines = safetyRightData?.flatMap(({ lineName }) => lineName ?? []);
  // Without a destination the walk row gets no handler and leaves out its button.
  const destination = destinationOf(plan, start);
  // The vehicles are keyed by line and station, such as `12_0,2`. A stop without an entry gives
  // undefined, and its ride is drawn all the same.
  return (
    <View style={styles.list}>
      <WalkRow
        distance={start?.walkDistance}
        onNavigate={destination && (() => navigateTo(destination))}
      />
      {ridesOf(plan, start).map((ride, index) => (
        <RideBlock
          key={index}
          ride={ride}
          vehicle={vehicles[stopOf(ride)]}
          signedLines={signedLines}
        />
      ))}
    </View>
  );
}

interface WalkProps {
  /**
   * While it is missing, the row says that it is being worked out.
   */
  distance?: string;
  /** Leads there, where there is a place to go to. */
  onNavigate?: () => void;
}

/** From where the officer is to the first station. */
const WalkRow = ({ distance, onNavigate }: WalkProps) => (
  <View style={styles.row}>
    <Image source={imgs.safety.start_point} style={styles.start} />
    <View style={styles.texts}>
      <Text style={styles.here}>我的位置</Text>
      <View style={styles.walk}>
        <Image source={imgs.safety.direction} style={styles.icon} />
        <Text style={styles.distance}>{distance ?? '计算中...'}</Text>
      </View>
    </View>
    {onNavigate && (
      <Button label="到这里" onPress={onNavigate} style={styles.button}>
        <Image source={imgs.safety.navigation} style={styles.icon} />
        <Text style={styles.label}>到这里</Text>
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { padding: s(14) },
  none: { padding: s(40), fontSize: s(15), textAlign: 'center', color: colors.secondaryText },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(10), marginBottom: s(16) },
  start: { width: s(24), height: s(24) },
  texts: { flex: 1, gap: s(4) },
  here: { fontSize: s(16), fontWeight: 'bold' },
  walk: { flexDirection: 'row', alignItems: 'center', gap: s(4) },
  icon: { width: s(14), height: s(14) },
  distance: { fontSize: s(13), color: colors.secondaryText },
  button: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    paddingHorizontal: s(14),
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: s(22),
  },
  label: { fontSize: s(14), color: colors.primary },
});
