/*
 * Shows the lines at a station as a card of chips, one for each `lineId`. A tap passes through
 * `LoginCheck` and then opens that line's screen at the same station. The badges come from the
 * parent's `badgeOf`.
 */
import { StyleSheet, View } from 'react-native';

import type { StationInfo, TransferLine } from '@/api/lineRecords';
import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { LineBadge } from '@/components/getLineState';
import { Text } from '@/components/Text';
import { card } from '@/transit/lineView/card';
import { LineChip } from '@/transit/lineView/LineChip';
import { s } from '@/utils/scaleSize';

interface Props {
  station: StationInfo;
  badgeOf: (line: { lineUuid: string; s2eNum?: string | null }) => LineBadge | null;
}

/** One chip for each line, whichever way it goes. */
const eachOnce = (lines: TransferLine[]) =>
  lines.filter(({ lineId }, index) => lines.findIndex((line) => line.lineId === lineId) === index);

/** The bus lines that call at the station. */
export function TransferLines({ station: { lineList, statName }, badgeOf }: Props) {
  // A missing list and an empty one alike leave out the whole card, heading included.
  if (!lineList?.length) return null;
  // `replace` puts the new line in the place of this screen, so hopping from line to line piles up
  // no screens to go back through.
  const open = ({ lineUuid, lineNum }: TransferLine) =>
    LoginCheck(() =>
      routerHelper.replace({
        name: 'RouteDetailPage',
        params: { lineUuid, lineNum, cur_station_name: statName },
      }),
    );
  // The first record of a `lineId` wins: ids 5, 7, 5 leave two chips, and the chip for 5 opens the
  // `lineUuid` of the first. The React keys need this uniqueness.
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

const styles = StyleSheet.create({
  title: { marginBottom: s(10), fontSize: s(16), fontWeight: 'bold' },
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: s(8) },
});
