/*
 * Draws one station: a header and, depending on its entry, placeholders, a failure note or the
 * rows of its lines. Opening, reloading and asking for more go up to the owner of the list by
 * index, while moving to another page is done here. `memo` spares the other cards when one entry
 * changes, because `Nearby` replaces only that entry and keeps the objects of the rest.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { colors } from '@/components/theme';
import type { BadgeLists } from '@/transit/badges/getBadgeLists';
import { formatDistance } from '@/utils/formatDistance';
import { s } from '@/utils/scaleSize';

import { LineRow } from './LineRow';
import { lineView } from './lineView';
import { MoreLines } from './MoreLines';
import { RowPlaceholders } from './RowPlaceholders';
import { shownLines, type StationEntry } from './StationEntry';
import { StationHeader } from './StationHeader';

interface Props extends BadgeLists {
  entry: StationEntry;
  /** Place in the list: 0 is the nearest. */
  index: number;
  /** The vehicles of a new list are under way. */
  isWaiting: boolean;
  /**
   * These take the index, so the same function serves every card and `memo` sees no new prop.
   */
  onToggle: (index: number) => void;
  onMore: (index: number) => void;
  onReload: (index: number) => void;
}

/** A station near the rider; open, it shows the lines that call there. */
export const StationCard = memo(function StationCard({ entry, index, isWaiting, ...props }: Props) {
  const { station, isOpen, lines, hasFailed, liveAt } = entry;
  const { stationZhpid, stationDist, gCJ02Lat, gCJ02Lng } = station;

  const stationName = station.stationName ?? '';

  // The order matters: `name`, `lat` and `lng` come after the spread, so they win over fields of
  // the same name in the station.
  const openStation = () =>
    routerHelper.navigate({
      name: 'BusStopDetailPage',
      params: { ...station, name: stationName, lat: gCJ02Lat, lng: gCJ02Lng },
    });

  // Stays the same function while the station's name and id do, so that a new draw of the card
  // does not by itself change the props of its rows.
  const openLine = useCallback(
    (lineUuid: string, lineNum?: string) =>
      LoginCheck(() =>
        routerHelper.navigate({
          name: 'RouteDetailPage',
          params: {
            lineUuid,
            lineNum,
            cur_station_name: stationName,
            cur_station_stationZhpid: stationZhpid,
          },
        }),
      ),
    [stationName, stationZhpid],
  );

  // The failure note needs `liveAt` to be missing: after a failed refresh, arrivals that are still
  // fresh stay without a note. Rows outlast their arrivals, which `lineView` then leaves blank.
  // With `showLength` 4 and `liveLength` 2, two rows stand until the next load brings vehicles for
  // four.
  return (
    <View style={styles.card}>
      <StationHeader
        name={stationName}
        distance={formatDistance(stationDist ?? 0)}
        isNearest={index === 0}
        isOpen={isWaiting || isOpen}
        onOpenStation={openStation}
        onToggle={() => props.onToggle(index)}
      />
      {(isWaiting || (isOpen && !lines && !hasFailed)) && <RowPlaceholders />}
      {isOpen && liveAt === undefined && hasFailed && (
        <LoadFailure small onReload={() => props.onReload(index)} />
      )}
      {isOpen &&
        // Two lines may come under the same id, but each keeps its place.
        shownLines(entry).map((line, place) => (
          <LineRow
            key={place}
            {...lineView(line, props, liveAt !== undefined)}
            onPress={openLine}
          />
        ))}
      {isOpen && <MoreLines entry={entry} onPress={() => props.onMore(index)} />}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginHorizontal: s(12),
    marginBottom: s(10),
    paddingHorizontal: s(12),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
});
