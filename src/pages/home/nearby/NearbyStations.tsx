/*
 * Draws the whole tab from the state of one `Nearby` and keeps nothing itself. Presses on a card
 * go back to that object, and the state it sets next draws the tab again.
 */
import { Column } from '@/components/Column';
import { EmptyView } from '@/components/EmptyView';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { useObserved } from '@/utils/Observed';

import { LocationCard } from '../location/LocationCard';

import type { Nearby } from './Nearby';
import { StationCard } from './StationCard';

interface Props {
  nearby: Nearby;
  onAllowLocation: () => void;
}

/** The content of the tab "附近站点". */
export function NearbyStations({ nearby, onAllowLocation }: Props) {
  const state = useObserved(nearby);
  const { isFirstLoaded, load, isLocationAllowed, nearbyStationList, awaitsVehicles } = state;
  // At most one of the three notes below the cards shows, as each asks for another `load`.
  // `Nearby` goes back to 'loading' only from 'failed', so the spinner stands for a retry; during
  // the very first look `isFirstLoaded` is still false and it stays away.
  return (
    <>
      {isFirstLoaded && !isLocationAllowed && <LocationCard onPress={onAllowLocation} />}
      <Column>
        {nearbyStationList.map((entry, index) => (
          <StationCard
            key={index}
            entry={entry}
            index={index}
            isWaiting={awaitsVehicles}
            discountsLine={state.discountsLine}
            lineOutage={state.lineOutage}
            onToggle={nearby.toggleStation}
            onMore={nearby.moreLines}
            onReload={nearby.reloadLines}
          />
        ))}
      </Column>
      {load === 'there' && nearbyStationList.length === 0 && <EmptyView title="暂无附近站点" />}
      {load === 'failed' && <LoadFailure small onReload={() => nearby.locate()} />}
      {load === 'loading' && isFirstLoaded && <LoadingView />}
    </>
  );
}
