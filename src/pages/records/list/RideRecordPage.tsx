/*
 * Shows a rider's rides for a city, with a tab for each of its channels. `useShelf` settles the
 * city and tab, `sourcesOf` gives the sources of that city, and the chosen one feeds a `RideList`.
 * One `Debts` lives as long as the screen: it receives the handle of the shown list through
 * `showIn`, and the rides to be paid through `offer`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import type { City } from '@/codes/cities';
import { CityChooser } from '@/codes/CityChooser';
import { readOwnCity } from '@/codes/readOwnCity';
import { useExtra } from '@/components/loaded/useExtra';
import { MyHeader } from '@/components/MyHeader';
import { Tabs } from '@/components/Tabs';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { Debts } from '../repayment/Debts';

import { RideList } from './RideList';
import { firstShelf, sourcesOf, type RideRecordParams, type Shelf } from './sourcesOf';
import { TipBand } from './TipBand';

/** What the rider has chosen, until the screen is opened again with other params. */
function useShelf(params: RideRecordParams) {
  // Undefined until the rider's own city has been read. The first shelf may therefore change once
  // it is known, unless the rider has already chosen.
  const [ownCity] = useExtra<City | undefined>(readOwnCity, undefined);
  const [choice, setChoice] = useState<{ params: RideRecordParams; shelf: Shelf }>();
  // Params are compared by identity, so opening the screen again with a new object drops the
  // choice even if the contents are equal. Setting state while rendering makes React render again
  // at once, before any child sees the old shelf.
  if (choice && choice.params !== params) setChoice(undefined);
  const choose = (shelf: Shelf) => setChoice({ params, shelf });
  return [choice?.shelf ?? firstShelf(params, ownCity?.code), choose] as const;
}

/** The rider's rides in one city, a tab for each channel. An unpaid one is paid from here. */
export function RideRecordPage({ route: { params } }: ScreenProps<RideRecordParams>) {
  const screen = useScreenLife();
  // The initialiser runs once, so later renders and changes of city or tab keep the same `Debts`.
  const [{ showIn, offer }] = useState(() => new Debts(screen));
  const [{ city, tab }, choose] = useShelf(params);
  const sources = sourcesOf(city);
  // Undefined where the city has no source at this tab. The header, the tip and the tabs still
  // stand then, but no list does.
  const source = sources[tab];
  // The key gives each city and tab a list of its own: a change mounts a new one, so no rows or
  // pages carry over and the list's `source` stays the same for life. A newly chosen city starts
  // at tab 0, since it may have fewer tabs.
  return (
    <View style={styles.page}>
      <MyHeader
        style={styles.white}
        title={<Title />}
        rightView={
          <CityChooser defaultCity={city} changeCity={(code) => choose({ city: code, tab: 0 })} />
        }
      />
      <TipBand text={tab === 0 ? '仅展示最近30天的订单' : '仅展示30天以内的订单'} />
      <Tabs
        titles={source ? sources.map((one) => one.tab) : ['公交']}
        selected={tab}
        onSelect={(index) => choose({ city, tab: index })}
        style={styles.white}
      />
      {source && <RideList key={`${city}-${tab}`} ref={showIn} source={source} onRepay={offer} />}
    </View>
  );
}

const Title = () => (
  <View style={styles.title}>
    <Text role="heading" style={styles.titleText}>
      乘车记录
    </Text>
    <Tag text="公测" colour={colors.primary} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  white: { backgroundColor: colors.surface },
  /** The padding makes up for the badge and the city, so that the words stand in the middle. */
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(4),
    paddingLeft: s(60),
  },
  titleText: { fontSize: s(16), fontWeight: 'bold' },
});
