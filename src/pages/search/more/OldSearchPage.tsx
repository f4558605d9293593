/*
 * Shows lines or stations, then places, for one typed text. `OldSearch` holds the state and
 * decides when and what to ask; the page draws its view and supplies the requests through `calls`.
 * Typing, submitting and reloading all lead to the same typing pause before a request. A tap on a
 * line or station goes through the login check, while a place opens the trip screen directly.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { dataOf, dataOr } from '@/api/answers';
import { getSearchRoad, getSideBar, searchLineAndStatInfo } from '@/api/lineData';
import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper, type Target } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { toastUtil } from '@/components/overlay/toast';
import { SearchFrame } from '@/components/SearchFrame';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { FoundEntry } from '@/transit/lines/FoundEntry';
import { parseLines } from '@/transit/lines/parseLines';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import { parseStations } from '../parseStations';
import type { SearchRoutes } from '../routes';

import { ExpandableGroup } from './ExpandableGroup';
import { OldSearch, type OldSearchCalls } from './OldSearch';

const openLoggedIn = (target: Target) => LoginCheck(() => routerHelper.navigate(target));

/** Lines or stations, and places, by one text. */
export function OldSearchPage({ route }: ScreenProps<SearchRoutes['OldSearchPage']>) {
  const { view, search } = useOldSearch();
  const { text, mode, lines, stations, places, isSearching, answer } = view;
  const hasDiscount = useDiscounts();
  // Titles depend on what stands above. After a line search (mode 0) the places get 出行规划, and
  // stations get 站点 only when places come before them.
  const hasPlaces = places.length > 0;

  const planTrip = (name: string) => {
    const params = { start: route.params?.start, end: { name } };
    // Places outlast the text they were found for. Once the box is empty, a tap on one opens
    // nothing.
    if (text) routerHelper.navigate({ name: 'GoBusStopListPage', params });
  };

  // The `key` changes with each answer, so a new one starts at the top with its groups folded.
  // Places that arrive later leave the number alone and do not move the rider's view.
  return (
    <SearchFrame text={text} onChangeText={search.type} onSubmit={search.startChange} autoFocus>
      {isSearching ? (
        <LoadingView title="查找中..." />
      ) : (
        <ScrollView
          key={answer}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          {view.hasFailed && <LoadFailure small onReload={search.startChange} />}
          {lines.length > 0 && (
            <ExpandableGroup
              rows={lines}
              renderRow={({ lineUuid, s2eNum, startName, endName }) => (
                <FoundEntry
                  key={lineUuid}
                  icon={imgs.common.bus_ic}
                  name={s2eNum}
                  hasDiscount={hasDiscount(s2eNum)}
                  ends={[startName, endName]}
                  onPress={() =>
                    openLoggedIn({ name: 'RouteDetailPage', params: { lineUuid, lineNum: s2eNum } })
                  }
                />
              )}
            />
          )}
          {hasPlaces && (
            <ExpandableGroup
              title={mode === 0 ? '出行规划' : undefined}
              rows={places}
              renderRow={(name, index) => (
                <FoundEntry
                  key={index}
                  icon={imgs.common.address_ic}
                  name={name}
                  isDestination
                  onPress={() => planTrip(name)}
                />
              )}
            />
          )}
          {stations.length > 0 && (
            <ExpandableGroup
              title={hasPlaces ? '站点' : undefined}
              rows={stations}
              renderRow={({ name, statusId }) => (
                <FoundEntry
                  key={statusId}
                  icon={imgs.common.station_ic}
                  name={name}
                  onPress={() =>
                    openLoggedIn({ name: 'SearchAddressPage', params: { name, statusId } })
                  }
                />
              )}
            />
          )}
        </ScrollView>
      )}
    </SearchFrame>
  );
}

/**
 * Stands outside the component because it needs nothing from a render.
 */
const calls: OldSearchCalls = {
  async find(name, type) {
    // A rejection is left to pass: `OldSearch` catches it and sets `hasFailed`, which shows the
    // reload view.
    const data = await dataOf(searchLineAndStatInfo({ name, type }));
    const found = data?.lineStatInfo ?? {};
    // The same request serves both types, so the type decides which parser reads the answer. Lines
    // that `parseLines` gives nothing for count as none found, not as a failed search.
    return type === 0
      ? { lines: parseLines(found) ?? [], stations: [] }
      : { lines: [], stations: parseStations(found) };
  },

  // An error here reaches `OldSearch` too, but it empties the places and shows a toast, while the
  // lines or stations already found stay.
  findPlaces: async (name) => (await dataOf(getSearchRoad({ name }))) ?? [],
  tell: toastUtil.message,
};

/** A search that ends with its screen. */
function useOldSearch() {
  const search = useCloseable(() => new OldSearch(calls));
  const view = useObserved(search);
  // Until the groups arrive, a text such as 快速公交 is searched as a station. They are set as a plain
  // field, outside the observed view, so their arrival neither redraws the page nor repeats a
  // search. If the request fails, the list stays empty and only digits count as lines.
  useEffect(
    () => void dataOr(getSideBar(), []).then((groups) => (search.groups = groups)),
    [search],
  );
  return { view, search };
}

const styles = StyleSheet.create({ content: { gap: s(16), padding: s(12), paddingBottom: s(16) } });
