/*
 * Shows a city's name as a button and opens the sheet in which another can be picked. It keeps
 * only whether the sheet is open: a pick goes up through changeCity, and the name changes once the
 * parent passes a new defaultCity.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { cityOf, homeCity, type City } from './cities';

import { CityChooserModal } from './CityChooserModal';

interface Props {
  defaultCity: Numeric | null | undefined;
  changeCity: (code: City['code']) => void;
}

/** For the right side of a header: names the city on view, and opens the sheet of all cities. */
export function CityChooser({ defaultCity, changeCity }: Props) {
  const [shareVisible, setShareVisible] = useState(false);
  // An absent or unknown city shows as the home city here. The sheet gets the raw value, so it
  // then marks no city as chosen.
  const { name } = cityOf(defaultCity) ?? homeCity;
  return (
    <>
      <Button label={`${name}，选择城市`} onPress={() => setShareVisible(true)} style={styles.box}>
        <Text style={styles.name}>{name}</Text>
        <Image source={imgs.home.Bottom_black} style={styles.arrow} resizeMode="contain" />
      </Button>
      <CityChooserModal
        shareVisible={shareVisible}
        defaultCity={defaultCity}
        closeShare={() => setShareVisible(false)}
        changeCity={changeCity}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    paddingHorizontal: s(16),
  },
  name: { fontSize: s(15) },
  arrow: { width: s(12), height: s(12) },
});
