/*
 * Shows the current city's name with an arrow and opens the sheet that switches to another city.
 * The only state is whether that sheet is visible: a press sets it, and the sheet clears it
 * through `onClose`. The city itself comes from the page as a prop and isn't changed here.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import type { City } from '@/codes/cities';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { RideCodeSwitchModal } from './RideCodeSwitchModal';

/** Names the city of a code page, and leads to the others. */
export function CityButton({ city }: { city: City }) {
  const [choosing, setChoosing] = useState(false);
  return (
    <>
      <Button label={city.name} onPress={() => setChoosing(true)} style={styles.button}>
        <Text style={styles.name}>{city.name}</Text>
        <Image source={imgs.home.Bottom} style={styles.arrow} />
      </Button>
      <RideCodeSwitchModal visible={choosing} city={city} onClose={() => setChoosing(false)} />
    </>
  );
}

/**
 * With `flex: 1` the whole free width takes the tap, not just the name.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(4),
  },
  name: { fontSize: s(17), fontWeight: 'bold', color: colors.surface },
  arrow: { width: s(12), height: s(12) },
});
