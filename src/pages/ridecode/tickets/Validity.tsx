/*
 * Prints a code's start and end time below each other, just as the RideCode holds them, without
 * parsing or formatting, so their form is whatever the caller's data brings.
 */
import { StyleSheet, View } from 'react-native';

import type { RideCode } from '@/api/rideCode';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** From when until when a ticket's code is valid. */
export const Validity = ({ code: { startTime, endTime } }: { code: RideCode }) => (
  <View style={styles.times}>
    <Text style={styles.time}>开始时间：{startTime}</Text>
    <Text style={styles.time}>结束时间：{endTime}</Text>
  </View>
);

const styles = StyleSheet.create({
  times: { gap: s(4), paddingBottom: s(16) },
  time: { fontSize: s(14), color: colors.secondaryText },
});
