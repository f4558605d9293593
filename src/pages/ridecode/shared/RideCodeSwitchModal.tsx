/*
 * Lists the known cities as radio buttons in a sheet and passes a choice on to `chooseCity`. The
 * caller owns `visible`, so the sheet closes only when `onClose` makes the caller change it. The
 * mark shows the city of the page that opened the sheet.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { cities, type City } from '@/codes/cities';
import { Button } from '@/components/Button';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { chooseCity } from './chooseCity';

/**
 * `city` has to be the very object from `cities`: rows are compared by identity, so a copy with
 * the same code would leave every row unmarked.
 */
interface Props {
  visible: boolean;
  /** Whose page opened it. */
  city: City;
  onClose: () => void;
}

/** Lets the rider change to another city's codes. */
export function RideCodeSwitchModal({ visible, city, onClose }: Props) {
  const choose = (next: City) => {
    // The sheet can still be tapped while it slides out.
    if (!visible) return;
    // Closing comes first, also when the marked city is tapped again: `chooseCity` then stores the
    // choice but replaces no page.
    onClose();
    chooseCity(next, city);
  };
  return (
    <Sheet visible={visible} title="切换乘车码" onRequestClose={onClose}>
      <ScrollView role="radiogroup" aria-label="切换乘车码">
        {cities.map((one) => (
          <Button
            key={one.code}
            label={one.codeName}
            role="radio"
            checked={one === city}
            onPress={() => choose(one)}
            style={styles.row}
          >
            <Image source={one.icon} style={styles.icon} />
            <Text style={styles.name}>{one.codeName}</Text>
            <Image
              source={one === city ? imgs.home.onClick : imgs.home.unClick}
              style={styles.mark}
            />
          </Button>
        ))}
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: s(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    marginHorizontal: s(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  icon: { width: s(36), height: s(36) },
  name: { flex: 1, fontSize: s(16) },
  mark: { width: s(20), height: s(20) },
});
