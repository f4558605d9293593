import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useEvent } from '@/app/useEvent';
import { MyHeader } from '@/components/MyHeader';
import { SearchBox } from '@/components/SearchBox';
import { colors } from '@/components/theme';

import { FeedbackButton } from './FeedbackButton';
import { RouteCollectList } from './RouteCollectList';
import { RouteDitieList } from './RouteDitieList';
import { RouteGongjiaoList } from './RouteGongjiaoList';
import { RouteTabs, type RouteTab } from './RouteTabs';

/** The tab "路线": the city's lines, and the rider's own among them. */
export function RoutePage() {
  const [tab, setTab] = useState<RouteTab>('公交');
  const [searchText, setSearchText] = useState('');
  useEvent('keyboardDis', Keyboard.dismiss);

  return (
    <View style={styles.page}>
      <MyHeader title="路线" leftView={null} />
      <SearchBox
        label={tab === '地铁' ? '搜索地铁线路' : '搜索公交线路'}
        onChangeText={setSearchText}
      />
      <RouteTabs active={tab} onChange={setTab} />
      <View style={styles.content}>
        {tab === '公交' && <RouteGongjiaoList searchText={searchText} />}
        {tab === '地铁' && <RouteDitieList searchText={searchText} />}
        {tab === '收藏' && <RouteCollectList />}
        <FeedbackButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  content: { flex: 1 },
});
