/*
 * Composes the home page and holds what its parts share: the chosen tab, the home information, the
 * favourites, the nearby stations and the scroll position. The header, adverts and entries stay in
 * place above the tabs, and only the content of the chosen tab is mounted. Pulling down reloads
 * the data of that tab. On start the page also reports the visit and may go straight on to the
 * search page.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { buryingPoint } from '@/app/buryingPoint';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/loaded/Loaded';
import { LoadingView } from '@/components/LoadingView';
import { PullRefresh } from '@/components/refresh/PullRefresh';
import { colors } from '@/components/theme';
import { Unspoken } from '@/components/Unspoken';
import { CollectionList } from '@/transit/favourites/CollectionList';
import { useFavourites } from '@/transit/favourites/useFavourites';
import { lastFix } from '@/transit/position/homePoint';
import { s } from '@/utils/scaleSize';

import { FeedbackButton } from './catalogue/FeedbackButton';
import { HomeEntries } from './entries/HomeEntries';
import { HomeBanner } from './HomeBanner';
import { HomeHeader } from './HomeHeader';
import { FAVOURITES, HomeTabs, NEARBY, TRIP } from './HomeTabs';
import { PositionModal } from './location/PositionModal';
import { NearbyStations } from './nearby/NearbyStations';
import { useIsFirstLoaded, useNearbyStations } from './nearby/useNearby';
import { NoticeStrip } from './notice/NoticeStrip';
import { TripPlanning } from './TripPlanning';
import { useHomeInfo } from './useHomeInfo';
import { useJump } from './useJump';

/** The tab "首页": the buses around the rider, and the way to everything else. */
export function HomePage() {
  // Changing the tab unmounts the content of the old one. Favourites and stations survive this
  // because their hooks run here; the swapped ends in TripPlanning do not, as that state lives
  // inside it.
  const [tab, setTab] = useState(NEARBY);
  const [asksPosition, setAsksPosition] = useState(false);
  const info = useHomeInfo();
  const favourites = useFavourites();
  const nearby = useNearbyStations();
  // The loading view at the end of the page depends on this alone, whichever tab is chosen.
  const isFirstLoaded = useIsFirstLoaded(nearby);
  // These belong together: measureAbove sits on the part above the tabs, below styles the part
  // from the tabs on, and scrollProps go to the scroll view around both. isPast switches the
  // floating button's icon and label, while jump serves it in both cases.
  const { isPast, jump, measureAbove, below, scrollProps } = useJump();

  useHomeStart();
  // The page can stay mounted through a login, so the favourites are loaded again without waiting
  // for a new mount.
  useEvent('userLogin', () => void favourites.reload());

  // Reads the current state when called, so that a tap in the header or in TripPlanning gets the
  // latest position.
  const getPosition = () => nearby.current().position;
  // Only the favourites hand their promise back to PullRefresh. The nearby tab starts its reload
  // and returns at once, and trip planning has nothing to reload.
  const onRefreshPage = () => {
    // The stations show by themselves that they are under way.
    if (tab === NEARBY) void nearby.getList();
    if (tab === FAVOURITES) return favourites.reload();
  };

  return (
    <View style={styles.page}>
      <HomeHeader {...info} getPosition={getPosition} />
      <ScrollView
        {...scrollProps}
        style={styles.scroll}
        refreshControl={<PullRefresh onRefresh={onRefreshPage} />}
      >
        <View onLayout={measureAbove} style={styles.above}>
          <Unspoken style={styles.above}>
            <HomeBanner place="homeTop" />
            <NoticeStrip title={info.notice} />
          </Unspoken>
          <HomeEntries isDriver={info.isDriver} questionnaire={info.questionnaire} />
          <HomeBanner place="homeBanner" />
          <HomeBanner place="homeMiddle" />
        </View>
        <View style={below}>
          <HomeTabs selected={tab} onSelect={setTab} />
          {tab === NEARBY && (
            <NearbyStations nearby={nearby} onAllowLocation={() => setAsksPosition(true)} />
          )}
          {tab === TRIP && <TripPlanning getPosition={getPosition} />}
          {tab === FAVOURITES && (
            <Loaded of={favourites} none={null} small>
              {(list) => <CollectionList collectionList={list} />}
            </Loaded>
          )}
          {!isFirstLoaded && <LoadingView />}
          <View style={styles.end} />
        </View>
      </ScrollView>
      <Icon
        source={isPast ? imgs.home.top_icon : imgs.home.near_icon}
        label={isPast ? '回到顶部' : '查看附近站点'}
        onPress={jump}
        width={s(54)}
        style={styles.jump}
      />
      <FeedbackButton />
      {asksPosition && <PositionModal onClose={() => setAsksPosition(false)} />}
    </View>
  );
}

/** What a new home tab does once: it tells of the visit, and goes on with a search left for a login. */
function useHomeStart(): void {
  const screen = useScreenLife();

  // Depends on the screen object: if useScreenLife gave out another one, the visit would be
  // reported and the stored search looked for again.
  useEffect(() => {
    const goOnSearching = async () => {
      const left = Promise.all([store.get('noLoginSE'), lastFix()]);
      const [search, start] = await screen.whileOpen(left);
      // The stored value only tells that a search was left; its content is not used. The new
      // search starts from the last fix and has an empty end.
      if (!search) return;
      routerHelper.navigateForAPI({ name: 'SearchPage', params: { start, end: {} } });
    };
    void goOnSearching();
    void buryingPoint('首页', 1);
  }, [screen]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  scroll: { flex: 1 },
  above: { gap: s(12) },
  end: { height: s(50) },
  jump: { position: 'absolute', right: 0, bottom: s(180) },
});
