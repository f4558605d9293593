/*
 * Draws one sign-in or sign-out record as a card, a coloured title band over a list of facts. The
 * tab chooses the band's colour and which facts appear, while the record's own mode and type
 * choose the title's wording and its exception code decides whether the facts are marked as wrong.
 * A kind without a wording leaves the title empty, and its minimum height keeps the band.
 */
import { StyleSheet, View } from 'react-native';

import type { DriverSignInRecord } from '@/api/signInRecords';
import { Facts, type Fact } from '@/components/Facts';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import type { TabType } from './driverCode';
import { enumText, isAbnormal } from './signEvents';

const GREEN = '#28B16C';
const titleColours = { 1: GREEN, 2: colors.primary };

/**
 * Tab 2 yields the time alone. The `||` gives a missing bus number and an empty one the same
 * fallback text, in green like a real number.
 */
function factsOf(tabType: TabType, { lineName, busNo, signInTime }: DriverSignInRecord): Fact[] {
  const time = formatTime(signInTime, 'YYYY-MM-DD HH:mm:ss');
  if (tabType === 2) return [{ label: '签退时间', value: time }];
  return [
    { label: '签到线路', value: lineName },
    { label: '签到车号', value: busNo || '未查到车辆信息', colour: GREEN },
    { label: '签到时间', value: time },
  ];
}

interface Props {
  tabType: TabType;
  event: DriverSignInRecord;
}

/** What came of the driver's code. */
export const SignEventCard = ({ tabType, event }: Props) => (
  <View style={styles.card}>
    <Text style={[styles.title, { backgroundColor: titleColours[tabType] }]}>
      {enumText(event.signInMode, event.signInType)}
    </Text>
    <Facts facts={factsOf(tabType, event)} isWrong={isAbnormal(event)} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: s(343),
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  title: {
    minHeight: s(36),
    paddingVertical: s(8),
    fontSize: s(15),
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.surface,
  },
});
