/*
 * Draws the sign-in calendar, four days to a row, from cells that were worked out beforehand. The
 * kind of a cell settles its icon, its spoken text and whether it can be pressed. Pressing hands
 * the day's record back to the owner, which does the make-up itself.
 */
import { StyleSheet, View } from 'react-native';

import type { DayRecord } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { Grid } from '../../kit/looks/Grid';
import { themes } from '../themes';

import type { DayCell } from './activities';

/**
 * Both tables need an entry for every kind of DayCell. Days to come have no icon, so their cell
 * shows the date alone.
 */
const ICONS = { signed: 'ydk', unsigned: 'wdk', missed: 'bk', toCome: undefined } as const;
const SPOKEN = { signed: '已签到', unsigned: '未签到', missed: '补签', toCome: '未开始' };

interface Props {
  cells: DayCell[];
  onMakeUp: (record: DayRecord) => void;
}

export const DayGrid = ({ cells, onMakeUp }: Props) => (
  <Grid perRow={4}>
    {cells.map((cell, at) => (
      <Day key={at} {...cell} onMakeUp={onMakeUp} />
    ))}
  </Grid>
);

function Day({ kind, day, record, onMakeUp }: DayCell & Pick<Props, 'onMakeUp'>) {
  const icon = ICONS[kind];
  const isSigned = kind === 'signed';
  // A signed 8 March is spoken as 3月8日，已签到, while the face shows 03.08.
  const spoken = `${day.format('M月D日')}，${SPOKEN[kind]}`;
  const style = [styles.cell, isSigned && styles.signed];
  const face = (
    <>
      {icon && <Mark source={imgs.seriesActivities[icon]} width={s(30)} />}
      <Text style={[styles.date, isSigned && styles.signedDate]}>{day.format('MM.DD')}</Text>
    </>
  );
  // Only a missed day with a record is a button, because the record is what the make-up reports.
  // The others are announced as one picture, so the icon and date are not read separately.
  return kind === 'missed' && record ? (
    <Button label={spoken} onPress={() => onMakeUp(record)} style={style}>
      {face}
    </Button>
  ) : (
    <View role="img" aria-label={spoken} accessible style={style}>
      {face}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    minHeight: s(70),
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(4),
    borderWidth: 1,
    borderColor: themes.egg.glow,
    borderRadius: s(10),
  },
  signed: { borderColor: themes.egg.accent, backgroundColor: themes.egg.accent },
  date: { fontSize: s(13) },
  signedDate: { color: colors.surface },
});
