import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { OutlinedTag } from '../OutlinedTag';

interface Props {
  /** As in "22:00 ~ 22:05"; missing where nobody knows of one. */
  span?: string;
  /** The last vehicle of the day has left. */
  isOver: boolean;
}

/** What the timetable says of the next departure. */
export const PlannedRow = ({ span, isOver }: Props) => (
  <View style={styles.row}>
    <Text style={styles.span}>{span ?? (isOver ? '已过末班时间' : '--:-- ~ --:--')}</Text>
    {!!span && <OutlinedTag text="待发车" colour={colors.primary} />}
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
