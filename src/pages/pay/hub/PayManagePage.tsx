/*
 * Shows the payment channels of one city and lets the rider look at another through the chooser in
 * the header. The city on view is the chosen one, or else the rider's own. Coming back to the
 * screen clears the choice, so the view falls back to the own city.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { cityOf, type City } from '@/codes/cities';
import { CityChooser } from '@/codes/CityChooser';
import { readOwnCity } from '@/codes/readOwnCity';
import { ListPage } from '@/components/ListPage';
import { useExtra } from '@/components/loaded/useExtra';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CitySections } from './CitySections';
import { hubCalls } from './hubCalls';

/** How the rider pays for rides in one city, and the way to each channel's page. */
export function PayManagePage() {
  const screen = useScreenLife();
  // Made once by the state initialiser, so the functions keep their identity between renders, as
  // the sections' loads need.
  const [calls] = useState(() => hubCalls(screen));
  const [ownCity] = useExtra<City | undefined>(readOwnCity, undefined);
  const [chosen, setChosen] = useState<City>();
  // Undefined until the own city is read or one is chosen, and until then no sections are drawn.
  const city = chosen ?? ownCity;
  // A city from the chooser lasts until the next return.
  useReload(() => setChosen(undefined), { needsLogin: true });
  return (
    <ListPage
      title="支付管理"
      rightView={
        <CityChooser defaultCity={city?.code} changeCity={(code) => setChosen(cityOf(code))} />
      }
    >
      {city && <CitySections city={city} calls={calls} reloads={city === ownCity} />}
      <Text style={styles.more}>更多支付方式接入中…</Text>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  more: { fontSize: s(12), textAlign: 'center', color: colors.faintText },
});
