/*
 * Shows the lines to change to as chips under a heading, and nothing at all, not even the heading,
 * when there are none. A press goes through `LoginCheck` and then opens that line in place of the
 * present one.
 */
import { StyleSheet, View } from 'react-native';

import type { TransferLine } from '@/api/lineRecords';
import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { discount } from '@/components/getLineState';
import { Text } from '@/components/Text';
import { card } from '@/transit/lineView/card';
import { LineChip } from '@/transit/lineView/LineChip';
import { s } from '@/utils/scaleSize';

interface Props {
  lines: TransferLine[];
  hasDiscount: (lineNum?: string | null) => boolean;
}

/**
 * `replace` keeps a rider who hops from line to line from piling up screens: one step back leaves
 * them all. The chip shows `lineNum`, but `s2eNum` is passed on, the field that the page's header
 * also prefers once the detail is loaded.
 */
const open = ({ lineUuid, s2eNum }: TransferLine) =>
  LoginCheck(() =>
    routerHelper.replace({
      name: 'BindPersonRouteDetailPage',
      params: { lineUuid, lineNum: s2eNum ?? undefined },
    }),
  );

/** The bus lines at the rider's station, a card for each direction. */
export const TransferCards = ({ lines, hasDiscount }: Props) =>
  lines.length > 0 && (
    <View style={[card, styles.cards]}>
      <Text style={styles.title} role="heading">
        可换乘线路
      </Text>
      {lines.map((line, index) => (
        <LineChip
          key={index}
          lineNum={line.lineNum}
          badge={hasDiscount(line.lineNum) ? discount : null}
          onPress={() => open(line)}
        />
      ))}
    </View>
  );

/**
 * The full width gives the heading a row of its own; the chips wrap below it.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: s(8) },
  title: { width: '100%', fontSize: s(16), fontWeight: 'bold' },
});
