import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { EmptyView } from '@/components/EmptyView';
import { LoadingView } from '@/components/LoadingView';
import { Tabs } from '@/components/Tabs';
import { colors } from '@/components/theme';
import { CollectionList } from '@/transit/favourites/CollectionList';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { StationCard } from './stations/StationCard';
import type { VoiceHome } from './VoiceHome';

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
  const { nearbyStationList, lines, badges, isLoaded } = useObserved(home.stations.state);
  const { running } = useObserved(home.broadcast.state);
  const { collectionList } = useObserved(home.favourites.state);
  if (!isLoaded) return <LoadingView />;
  if (nearbyStationList.length === 0) return <EmptyView title="暂无附近站点" />;
  if (showsFavourites) {
    return (
      <ScrollView key="favourites" contentContainerStyle={styles.clear}>
        <CollectionList collectionList={collectionList} />
      </ScrollView>
    );
  }
  return (
    <ScrollView contentContainerStyle={[styles.cards, styles.clear]}>
      {nearbyStationList.map((station, index) => (
        <StationCard
          key={station.stationName}
          station={station}
          isNearest={index === 0}
          isOpen={home.stations.isOpen(station)}
          lines={lines[station.stationZhpid]}
          badges={badges}
          broadcastType={home.broadcast.isAt(station) ? running?.broadcastType : undefined}
          actions={home}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tabs: { borderTopWidth: 1, borderColor: colors.line, backgroundColor: colors.surface },
  cards: { alignItems: 'center', gap: s(10), paddingTop: s(10) },
  /** Of the ride-code button, which rises above the bar. */
  clear: { paddingBottom: s(48) },
});
