import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';

import { Waiting } from '../../shared/Waiting';
import { dayScreenSize as s } from '../dayScreenSize';

import { navigateTo } from './navigateTo';
import type { OfficerDayView } from './officerDay';
import { destinationOf, ridesOf, stopOf } from './officerRoute';
import { RideBlock } from './RideBlock';
import { WalkRow } from './WalkRow';

/** The lines of the officer's day, in the order in which they are ridden. */
export function RouteList({ plan, hasFailed, start, vehicles, safetyRightData }: OfficerDayView) {
  if (plan && plan.length === 0) return <Text style={styles.none}>暂无计划</Text>;
  if (!plan && hasFailed) return <Text style={styles.none}>获取计划失败，请刷新</Text>;
  if (!plan || !vehicles) return <Waiting />;
  const signedLines = safetyRightData?.flatMap(({ lineName }) => lineName ?? []);
  const destination = destinationOf(plan, start);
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

const styles = StyleSheet.create({
  list: { padding: s(14) },
  none: { padding: s(40), fontSize: s(15), textAlign: 'center', color: colors.secondaryText },
});
