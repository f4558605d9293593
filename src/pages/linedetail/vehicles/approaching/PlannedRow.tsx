import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { OutlinedTag } from '../OutlinedTag';

/** What the timetable says of the next departure. `span`: "22:00 ~ 22:05". */
export const PlannedRow = ({ span }: { span: string }) => (
  <View style={styles.row}>
    <Text style={styles.span}>{span}</Text>
    <OutlinedTag text="待发车" colour={colors.primary} />
    <Text style={styles.remark}>计划班次仅供参考</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: s(60),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: s(8),
    rowGap: s(4),
    paddingHorizontal: s(14),
    paddingVertical: s(10),
    backgroundColor: colors.surface,
  },
  span: { fontSize: s(18), fontWeight: 'bold', color: colors.primary },
  remark: { flexGrow: 1, fontSize: s(12), textAlign: 'right', color: colors.faintText },
});
