import { useRef } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import type { Place } from '@/api/mapService';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { RideCodeButton } from '@/codes/RideCodeButton';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { SearchBox } from '@/components/SearchBox';
import { colors } from '@/components/theme';
import { AmapWebView } from '@/maps/AmapWebView';
import { s } from '@/utils/scaleSize';

import type { SearchRoutes } from '../routes';
import { LocateButton } from '../stations/LocateButton';

import { choosePlace } from './choosePlace';
import { PlaceRow } from './PlaceRow';
import { usePicker } from './usePicker';

type Props = ScreenProps<Partial<SearchRoutes['TravelPlanningPage']> | undefined>;

/** Where a trip is to begin or to end: by name, or by its place on the map. */
export function TravelPlanningPage({ route: { params = {} } }: Props) {
  const { map, source, hear, locate, isLocated, places } = usePicker();
  const isChosen = useRef(false);
  /** Once: a second tap would close the screen that has come in place of this one. */
  const choose = (place: Place) => {
    if (isChosen.current) return;
    isChosen.current = true;
    choosePlace(place, params);
  };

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
            renderRow={(place) => <PlaceRow place={place} onPress={() => choose(place)} />}
          />
        )}
      </View>
      <RideCodeButton atCorner />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  /** Gives way to the places when the keyboard is there. */
  map: { height: s(359), minHeight: s(100), flexShrink: 1 },
  locate: { bottom: s(20) },
  box: { paddingVertical: s(10) },
  list: { flexGrow: 1, flexBasis: s(180) },
});
