import { ScrollView, StyleSheet } from 'react-native';

import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper, type Target } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { SearchFrame } from '@/components/SearchFrame';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { FoundEntry } from '@/transit/lines/FoundEntry';
import { s } from '@/utils/scaleSize';

import type { SearchRoutes } from '../routes';

import { ExpandableGroup } from './ExpandableGroup';
import { useOldSearch } from './useOldSearch';

const openLoggedIn = (target: Target) => LoginCheck(() => routerHelper.navigate(target));

/** Lines or stations, and places, by one text. */
export function OldSearchPage({ route }: ScreenProps<SearchRoutes['OldSearchPage']>) {
  const { view, search } = useOldSearch();
  const { text, mode, lines, stations, places, isSearching, answer } = view;
  const hasDiscount = useDiscounts();
  const hasPlaces = places.length > 0;

  const planTrip = (name: string) => {
    const params = { start: route.params?.start, end: { name } };
    if (text) routerHelper.navigate({ name: 'GoBusStopListPage', params });
  };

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

const styles = StyleSheet.create({ content: { gap: s(16), padding: s(12), paddingBottom: s(16) } });
