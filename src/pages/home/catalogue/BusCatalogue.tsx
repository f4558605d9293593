/*
 * Shows the bus lines in a catalogue of two columns, the groups and the lines of the open group.
 * useCatalogue applies the search to the groups and keeps track of the open one; the lines inside
 * it are filtered here on each render. Tapping a line opens its detail page by its id.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import type { LineBadge } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { useBadges } from '@/transit/badges/useBadges';
import type { CatalogueLine } from '@/transit/lines/parseLines';
import { s } from '@/utils/scaleSize';

import { busGroups } from './busGroups';
import { CatalogueColumns } from './CatalogueColumns';
import { useCatalogue } from './useCatalogue';

/** The bus lines by groups. The search narrows down both columns. */
export function BusCatalogue({ searchText }: { searchText: string }) {
  const catalogue = useCatalogue(busGroups, searchText);
  const badgeOf = useBadges();
  // Matches anywhere in the number: "10" keeps 101 and 110 but not 20, and an empty search keeps
  // every line. While no group is open this is undefined, and no rows are drawn.
  const lines = catalogue.open?.content.filter(({ s2eNum }) => s2eNum.includes(searchText));
  return (
    <CatalogueColumns
      {...catalogue}
      nameOf={({ lineNum }) => String(lineNum ?? '')}
      nameSizeOf={() => 14}
    >
      {lines?.map((line) => (
        <BusLineRow key={line.lineUuid} line={line} badge={badgeOf(line)} />
      ))}
    </CatalogueColumns>
  );
}

/**
 * The memo compares these two by identity. Filtering keeps the same line objects, so a row is
 * skipped as long as its badge is the same object too.
 */
interface Props {
  line: CatalogueLine;
  badge: LineBadge | null;
}

/** Memoised: a letter in the search box changes few of a group's many rows. */
const BusLineRow = memo(function BusLineRow({ line, badge }: Props) {
  const { lineUuid, s2eNum } = line;
  // Also the last part of the spoken label, after the number and the badge's text; a missing badge
  // leaves no stray comma there.
  const endStops = `${line.startName} - ${line.endName}`;
  return (
    <Button
      label={[s2eNum, badge?.smallText, endStops].filter(Boolean).join('，')}
      onPress={() => routerHelper.navigate({ name: 'RouteDetailPage', params: { lineUuid } })}
      style={styles.row}
    >
      <View style={styles.heading}>
        <Text style={styles.number}>{s2eNum}</Text>
        <LineTag state={badge} />
      </View>
      <Text style={styles.stops}>{endStops}</Text>
    </Button>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: s(64),
    justifyContent: 'center',
    gap: s(4),
    marginHorizontal: s(15),
    paddingVertical: s(10),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  number: { flexShrink: 1, fontSize: s(17), fontWeight: 'bold' },
  stops: { fontSize: s(12), color: colors.secondaryText },
});
