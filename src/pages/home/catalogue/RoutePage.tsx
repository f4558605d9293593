/*
 * Puts a search box and three tabs above the bus catalogue, the metro catalogue or the rider's
 * favourites. The search text lives here, so it carries over between bus and metro; the favourites
 * do not receive it. Only the selected tab's list is mounted, so leaving a tab discards the state
 * of its list.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useEvent } from '@/app/useEvent';
import { MyHeader } from '@/components/MyHeader';
import { SearchBox } from '@/components/SearchBox';
import { Tabs } from '@/components/Tabs';
import { colors } from '@/components/theme';

import { FeedbackButton } from './FeedbackButton';
import { FavouriteLines } from './FavouriteLines';
import { MetroCatalogue } from './MetroCatalogue';
import { BusCatalogue } from './BusCatalogue';

/**
 * The position of a title is its tab's number, so the order has to agree with the constants below.
 */
const TITLES = ['公交', '地铁', '收藏'];
const [BUS, METRO, FAVOURITES] = [0, 1, 2];

/** The tab "路线": the city's lines, and the rider's own among them. */
export function RoutePage() {
  const [tab, setTab] = useState(BUS);
  const [searchText, setSearchText] = useState('');
  useEvent('keyboardDis', Keyboard.dismiss);

  return (
    <View style={styles.page}>
      <MyHeader title="路线" leftView={null} />
      <SearchBox
        label={tab === METRO ? '搜索地铁线路' : '搜索公交线路'}
        onChangeText={setSearchText}
      />
      <Tabs titles={TITLES} selected={tab} onSelect={setTab} />
      <View style={styles.content}>
        {tab === BUS && <BusCatalogue searchText={searchText} />}
        {tab === METRO && <MetroCatalogue searchText={searchText} />}
        {tab === FAVOURITES && <FavouriteLines />}
        <FeedbackButton />
      </View>
    </View>
  );
}

/**
 * `content` is also the frame in which the feedback button takes its corner.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  content: { flex: 1 },
});
