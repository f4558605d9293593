/*
 * Shows one ride of a plan inside a `Track`, which draws the rails and the names of the stops,
 * while the line, number of stops and time stand between them. The row arrives with its texts
 * ready made.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import type { CrowdingLevel } from '@/transit/crowding/crowding';
import { CrowdingIcon } from '@/transit/crowding/CrowdingIcon';
import { s } from '@/utils/scaleSize';

import type { RideRow } from './legRows';
import { legStyles } from './legStyles';
import { Track } from './Track';

interface Props {
  /**
   * `level` matters for buses alone: a metro row leaves the crowding icon out, whatever is passed.
   */
  row: RideRow;
  level?: CrowdingLevel | null;
}

/** A ride on one line. */
export const RideLeg = ({ row, level }: Props) => (
  <Track title={row.title} foot={row.foot} isRide>
    <Text style={styles.line}>{row.lineName}</Text>
    <View style={legStyles.facts} accessible>
      <Image
        source={row.isMetro ? imgs.routedetail.ditie : imgs.common.bus_ic}
        style={legStyles.icon}
        aria-label={row.isMetro ? '地铁' : '公交'}
      />
      <Text style={legStyles.fact}>
        {row.stops} <Text style={legStyles.time}>{row.time}</Text>
      </Text>
      {!row.isMetro && <CrowdingIcon level={level} />}
    </View>
  </Track>
);

const styles = StyleSheet.create({
  line: { fontSize: s(14), color: colors.secondaryText },
});
