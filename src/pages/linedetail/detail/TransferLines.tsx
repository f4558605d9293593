import { StyleSheet, View } from 'react-native';

import type { StationInfo, TransferLine } from '@/api/lineRecords';
import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import type { LineState as LineBadge } from '@/components/getLineState';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { card } from './card';

interface Props {
  station: StationInfo;
  badgeOf: (line: { lineUuid: string; s2eNum: string }) => LineBadge | null;
}

/** One chip for each line, whichever way it goes. */
const eachOnce = (lines: TransferLine[]) =>
  lines.filter(({ lineId }, index) => lines.findIndex((line) => line.lineId === lineId) === index);

/** The bus lines that call at the station. */
export function TransferLines({ station: { lineList = [], statName }, badgeOf }: Props) {
  if (lineList.length === 0) return null;
  const open = ({ lineUuid, lineNum }: TransferLine) =>
    LoginCheck(() =>
      routerHelper.replace({
        name: 'RouteDetailPage',
        params: { lineUuid, lineNum, cur_station_name: statName },
      }),
    );
  return (
    <View style={card}>
      <Text style={styles.title} role="heading">
        可乘坐线路
      </Text>
      <View style={styles.lines}>
        {eachOnce(lineList).map((line) => (
          <LineChip
            key={line.lineId}
            lineNum={line.lineNum}
            badge={badgeOf({ lineUuid: line.lineUuid, s2eNum: line.lineNum })}
            onPress={() => open(line)}
          />
        ))}
      </View>
    </View>
  );
}

interface ChipProps {
  lineNum: string;
  badge: LineBadge | null;
  onPress: () => Promise<void>;
}

const LineChip = ({ lineNum, badge, onPress }: ChipProps) => (
  <Button
    label={[`${lineNum}路`, badge?.smallText].filter(Boolean).join('，')}
    onPress={onPress}
    style={[
      styles.chip,
      badge && { borderColor: badge.color, backgroundColor: badge.secondaryColor },
    ]}
  >
    <Text style={styles.number}>
      {lineNum}
      <Text style={styles.unit}>路</Text>
    </Text>
    {badge && (
      <Text style={[styles.badge, { backgroundColor: badge.color }]}>{badge.smallText}</Text>
    )}
  </Button>
);

const styles = StyleSheet.create({
  title: { marginBottom: s(10), fontSize: s(16), fontWeight: 'bold' },
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: s(8) },
  chip: {
    minWidth: s(70),
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: s(12),
    borderWidth: 1,
    borderRadius: s(6),
    overflow: 'hidden',
    borderColor: colors.line,
    backgroundColor: colors.background,
  },
  number: { fontSize: s(20), fontWeight: 'bold' },
  unit: { fontSize: s(11), fontWeight: 'normal' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: s(3),
    borderBottomLeftRadius: s(5),
    overflow: 'hidden',
    fontSize: s(9),
    color: colors.surface,
  },
});
