/*
 * Lets a rider pick one end of a trip and takes both ends on to GoBusStopListPage. `usePicker`
 * ties map and list together: the web map reports through `hear`, its loading starts `locate`, and
 * the search box changes the text behind `places`. A tapped row goes through `choose`, which lets
 * one tap pass, to `choosePlace`, which puts the place at the end named by `edit` and keeps the
 * other end from the route params.
 */
import { useRef } from 'react';
import { Image, KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import type { Place } from '@/api/mapService';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { RideCodeButton } from '@/codes/RideCodeButton';
import { Button } from '@/components/Button';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { SearchBox } from '@/components/SearchBox';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { AmapWebView } from '@/maps/AmapWebView';
import { s } from '@/utils/scaleSize';

import type { TripEndpoint } from '../records';
import type { SearchRoutes } from '../routes';
import { LocateButton } from '../stations/LocateButton';

import { usePicker } from './usePicker';

type Props = ScreenProps<Partial<SearchRoutes['TravelPlanningPage']> | undefined>;

/** Where a trip is to begin or to end: by name, or by its place on the map. */
export function TravelPlanningPage({ route: { params = {} } }: Props) {
  const { map, source, hear, locate, isLocated, places } = usePicker();
  // A ref, because two taps can arrive before a render would show changed state. It is not reset,
  // as the first choice leaves this screen.
  const isChosen = useRef(false);
  /** Once: a second tap would close the screen that has come in place of this one. */
  const choose = (place: Place) => {
    if (isChosen.current) return;
    isChosen.current = true;
    choosePlace(place, params);
  };

  // The map is there from the start, while the rows wait for `isLocated`, so no place can be
  // chosen before that.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <MyHeader leftIconType="circle" style={styles.header} />
      <View style={styles.map}>
        <AmapWebView ref={map} source={source} onLoad={() => void locate()} onMessage={hear} />
        <LocateButton onLocate={locate} style={styles.locate} />
      </View>
      <View style={styles.box}>
        <SearchBox
          label={params.edit === 'start' ? '更换出发位置' : '搜索目的地'}
          value={places.text}
          onChangeText={places.type}
        />
      </View>
      <View style={styles.list}>
        {isLocated && (
          <PagedList
            pages={places.pages}
            keyOf={(_, index) => String(index)}
            endSpace={s(24)}
            renderRow={(place) => <PlaceRow place={place} onPress={() => choose(place)} />}
          />
        )}
      </View>
      <RideCodeButton atCorner />
    </KeyboardAvoidingView>
  );
}

/** Goes on to the plans. Those for the ends before are no longer wanted, if the rider came from there. */
function choosePlace(
  place: TripEndpoint,
  { start, end, edit }: Partial<SearchRoutes['TravelPlanningPage']>,
): void {
  // With the old plans directly beneath, going back first drops this picker, and `replace` then
  // swaps those plans for the new ones. Without them, `replace` swaps out the picker itself. If
  // the step back were left out, the rider would return from the new plans to the old ones.
  if (routerHelper.stack().includes('GoBusStopListPage')) routerHelper.goBack();
  // Only 'start' fills the start; a missing `edit` fills the end, as any other value does. For a
  // trip from A to B, choosing C gives C to B with 'start' and A to C otherwise.
  const params = edit === 'start' ? { start: place, end } : { start, end: place };
  routerHelper.replace({ name: 'GoBusStopListPage', params });
}

interface PlaceProps {
  place: Place;
  onPress: () => void;
}

function PlaceRow({ place, onPress }: PlaceProps) {
  // The service writes a missing address as an empty list.
  const address = typeof place.address === 'string' ? place.address : '';
  // A place without an address is read out and shown by its name alone.
  return (
    <Button
      label={[place.name, address].filter(Boolean).join('，')}
      onPress={onPress}
      style={rowStyles.row}
    >
      <View style={rowStyles.texts}>
        <Text style={rowStyles.name}>{place.name}</Text>
        {!!address && (
          <Text style={rowStyles.address} numberOfLines={1}>
            {address}
          </Text>
        )}
      </View>
      <Image source={imgs.routedetail.daohang} style={rowStyles.icon} />
    </Button>
  );
}

/**
 * The header floats over the map and takes no height. The map wants 359 but may shrink to 100,
 * while the list starts from 180 and grows into whatever is left.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  /** Gives way to the places when the keyboard is there. */
  map: { height: s(359), minHeight: s(100), flexShrink: 1 },
  locate: { bottom: s(20) },
  box: { paddingVertical: s(10) },
  list: { flexGrow: 1, flexBasis: s(180) },
});

const rowStyles = StyleSheet.create({
  row: {
    minHeight: s(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    marginHorizontal: s(16),
    paddingVertical: s(8),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  texts: { flex: 1, gap: s(2) },
  name: { fontSize: s(16) },
  address: { fontSize: s(13), color: colors.secondaryText },
  icon: { width: s(20), height: s(20) },
});
