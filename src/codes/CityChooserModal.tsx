/*
 * Offers the cities as radio buttons in a sheet and reports the pick in two directions: to the
 * server and to the parent. The parent owns both the visibility and the city on view, so nothing
 * changes here until it passes new props.
 */
import { StyleSheet, View } from 'react-native';

import { answerOf } from '@/api/answers';
import { getChooseDefaultCity } from '@/api/card';
import type { Numeric } from '@/api/numeric';
import { Button } from '@/components/Button';
import { Sheet } from '@/components/Sheet';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { cities, cityOf, type City } from './cities';

interface Props {
  shareVisible: boolean;
  /** The city on view. */
  defaultCity: Numeric | null | undefined;
  /**
   * Called on a pick, on cancel and when the sheet asks to close; the parent must then clear
   * shareVisible.
   */
  closeShare: () => void;
  /** The rider has picked another city. */
  changeCity: (code: City['code']) => void;
}

const TITLE = '选择城市';
const CORAL = '#db6058';

/** Picks the city that a screen shows. The server hears of the choice; the stored record does not. */
export function CityChooserModal({ shareVisible, defaultCity, closeShare, changeCity }: Props) {
  // Compared by identity below, so cityOf has to return the very entry of cities. When it finds
  // none, no button is checked and any pick counts as a change.
  const onView = cityOf(defaultCity);
  const choose = (city: City) => {
    // The sheet can still be tapped while it slides out.
    if (!shareVisible) return;
    closeShare();
    // Sent even for the city already on view. The answer is not awaited, so the screen changes
    // without waiting for the server.
    void answerOf(getChooseDefaultCity({ chooseDefaultCity: Number(city.code) }));
    // Picking the city on view just closes the sheet and spares the parent a needless change.
    if (city !== onView) changeCity(city.code);
  };
  return (
    <Sheet visible={shareVisible} title={TITLE} onRequestClose={closeShare}>
      <View role="radiogroup" aria-label={TITLE} style={styles.cities}>
        {cities.map((city) => (
          <Button
            key={city.code}
            label={city.name}
            role="radio"
            checked={city === onView}
            onPress={() => choose(city)}
            style={[styles.city, city === onView && styles.chosen]}
            textStyle={[styles.name, city === onView && styles.chosenName]}
          />
        ))}
      </View>
      <Button label="取消" onPress={closeShare} style={styles.cancel} textStyle={styles.name} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  cities: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: s(8),
    rowGap: s(18),
    paddingTop: s(12),
    paddingBottom: s(28),
  },
  city: {
    width: s(110),
    height: s(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(20),
    borderWidth: 1,
    borderColor: CORAL,
  },
  chosen: { backgroundColor: CORAL },
  name: { fontSize: s(15) },
  chosenName: { fontWeight: 'bold', color: colors.surface },
  cancel: { position: 'absolute', top: s(4), right: 0, padding: s(14) },
});
