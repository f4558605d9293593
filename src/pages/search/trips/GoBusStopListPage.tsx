/*
 * Lists the ways to make a trip and lets the rider change its ends, swap them or pick another
 * strategy. `PlanSearch` holds the question and passes its state to React through `setView`, and
 * the screen draws from that view. Choosing an end opens the planning page, and choosing a plan
 * opens its details. The inner screen is keyed by the route's parameters, so another trip mounts
 * it afresh with a new search instead of altering the running one.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { dataOf } from '@/api/answers';
import { NETWORK_FAILURE } from '@/api/http';
import { searchBusTransfer } from '@/api/lineData';
import type { TripAnswer, TripRequest } from '@/api/tripRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useBackKey } from '@/app/useBackKey';
import { imgs } from '@/assets/imgs';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { Tabs } from '@/components/Tabs';
import { colors } from '@/components/theme';
import { TripEnds } from '@/components/TripEnds';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import type { Trip } from '../routes';

import { endLabel, startLabel } from './endpoint';
import { PlanList } from './PlanList';
import { PlanSearch, type PlansView } from './PlanSearch';

/** What riders care for most, in the order in which the service counts them. */
const STRATEGIES = ['最快捷', '少换乘', '少步行'];

/** A screen that is open already may be asked for another trip. */
export const GoBusStopListPage = ({ route }: ScreenProps<Trip | undefined>) => (
  <PlansScreen key={JSON.stringify(route.params)} trip={route.params ?? {}} />
);

/** How to get from one place to another by bus and metro. */
function PlansScreen({ trip }: { trip: Trip }) {
  const { view, search } = usePlanSearch(trip);
  // The ends are read from the view, not from the `trip` prop, which holds just what the screen
  // was opened with. What is shown and what is passed on thus follow the search.
  const { start, end } = view.trip;
  useBackKey(routerHelper.goBack);

  // Both ends go along, with `edit` naming the one to change, so the other is not lost on the way.
  const choose = (edit: 'start' | 'end') =>
    routerHelper.navigate({ name: 'TravelPlanningPage', params: { start, end, edit } });

  return (
    <View style={styles.page}>
      <Image source={imgs.routedetail.headerbg} style={styles.backdrop} />
      <MyHeader
        title="出行规划"
        titleStyle={styles.title}
        leftIconType="white"
        statusBarStyle="light-content"
      />
      <TripEnds
        start={{ label: startLabel(start), onPress: () => choose('start') }}
        end={{ label: endLabel(end), onPress: () => choose('end') }}
        onSwap={() => void search.swap()}
      />
      <View style={styles.answers}>
        <Tabs
          titles={STRATEGIES}
          selected={view.strategy}
          onSelect={(strategy) => void search.search({ strategy })}
        />
        <PlanList
          {...view}
          onOpen={(plan, index) =>
            routerHelper.navigate({
              name: 'GoBusStopPage',
              params: { route: plan, start, end, index, policy: view.strategy },
            })
          }
        />
      </View>
    </View>
  );
}

/**
 * An answer without data becomes an empty one, so `PlanSearch` always gets an object. A failed
 * request still rejects and is left to `PlanSearch`.
 */
const find = async (request: TripRequest): Promise<TripAnswer> =>
  (await dataOf(searchBusTransfer(request))) ?? {};

/** The ways of a trip, from the moment that its screen opens until it closes. */
function usePlanSearch(trip: Trip) {
  // Strategy 0 is the first tab, 最快捷. The same number selects the tab here and goes to the details
  // page as `policy`, so the order of `STRATEGIES` matters.
  const [view, setView] = useState<PlansView>({ trip, strategy: 0 });
  // `PlanSearch` starts from the first view and reports later ones through `setView`. The last
  // argument shows the network failure as a toast.
  const search = useCloseable(
    () => new PlanSearch(view, find, setView, () => toastUtil.message(NETWORK_FAILURE)),
  );
  // The first search runs once the screen is mounted, without arguments, so it asks for the trip
  // and strategy of the starting view.
  useEffect(() => void search.search(), [search]);
  return { view, search };
}

/**
 * The backdrop is absolute and comes first in the page, so it takes no room and the header and
 * trip card are drawn over it. The background of `answers` covers its lower part.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  /** So large that only its sky shows around the card. */
  backdrop: { position: 'absolute', width: '100%', height: s(440) },
  title: { color: colors.surface },
  answers: { flex: 1, marginTop: s(12), backgroundColor: colors.background },
});
