/*
 * Shows two tabs over one area: cards of the nearby stations, or the favourite lines. The tab is
 * local state, while stations, favourites and the running broadcast are observed from VoiceHome.
 * The outer Loaded follows the stations on either tab; the favourites have a Loaded of their own
 * inside it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/loaded/Loaded';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { Tabs } from '@/components/Tabs';
import { colors } from '@/components/theme';
import { CollectionList } from '@/transit/favourites/CollectionList';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { VoiceStationCard } from './stations/VoiceStationCard';
import type { VoiceHome } from './VoiceHome';

/**
 * The position carries the meaning: index 1 shows the favourites, so the titles cannot be
 * reordered alone.
 */
const TABS = ['附近站点', '收藏路线'];

/** The stations around the rider, or the favourite lines. */
export function HomeLists({ home }: { home: VoiceHome }) {
  const [tab, setTab] = useState(0);
  return (
    <>
      <Tabs titles={TABS} selected={tab} onSelect={setTab} style={styles.tabs} />
      <List home={home} showsFavourites={tab === 1} />
    </>
  );
}

function List({ home, showsFavourites }: { home: VoiceHome; showsFavourites: boolean }) {
  const { nearbyStationList: stations, load } = useObserved(home.stations.state);
  const { now: favourites } = useObserved(home.favourites.state);
  // Stations of an earlier load stay on the screen after a failure. With four stations and a
  // failed load, `now` is "there" and a small failure notice stands above the cards; with no
  // stations, the failed state itself goes to Loaded.
  const isThere = load === 'there' || stations.length > 0;
  const now = isThere ? ({ state: 'there', value: stations } as const) : { state: load };
  // The key changes with the tab, so each switch mounts a new ScrollView, which starts at the top.
  return (
    <Loaded of={{ now, reload: home.retry }} none="暂无附近站点">
      {() => (
        <ScrollView key={`${showsFavourites}`} contentContainerStyle={styles.clear}>
          {load === 'failed' && !showsFavourites && <LoadFailure small onReload={home.retry} />}
          {showsFavourites ? (
            <Loaded of={{ now: favourites, reload: home.retry }} none={null} small>
              {(collectionList) => <CollectionList collectionList={collectionList} />}
            </Loaded>
          ) : (
            <StationCards home={home} />
          )}
        </ScrollView>
      )}
    </Loaded>
  );
}

function StationCards({ home }: { home: VoiceHome }) {
  // Lines are looked up by stationZhpid, but the cards are keyed by stationName: a card that turns
  // to its other direction gets a new stationZhpid and still stays the same card.
  const { nearbyStationList, lines, lacksLines, badges } = useObserved(home.stations.state);
  const { running } = useObserved(home.broadcast.state);
  return (
    <View style={styles.cards}>
      {nearbyStationList.map((station, index) => (
        <VoiceStationCard
          key={station.stationName}
          station={station}
          isNearest={index === 0}
          isOpen={home.stations.isOpen(station)}
          lines={lines[station.stationZhpid]}
          lacksLines={lacksLines}
          badges={badges}
          broadcastType={home.broadcast.isAt(station) ? running?.broadcastType : undefined}
          actions={home}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { borderTopWidth: 1, borderColor: colors.line, backgroundColor: colors.surface },
  cards: { alignItems: 'center', gap: s(10), paddingTop: s(10) },
  /** Of the ride-code button, which rises above the bar. */
  clear: { paddingBottom: s(48) },
});
