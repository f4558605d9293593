import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import type { CharterCar } from '@/api/charterRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { Unspoken } from '@/components/Unspoken';
import { s } from '@/utils/scaleSize';

import { yuan } from '../priceList';

import { look } from './look';
import { scoreOf, seatsOf, Vehicle } from './Vehicle';

/**
 * `details` and `pictureServer` go on to `Vehicle` unchanged. `score` is not taken over, because
 * the card shows the score in a line of its own.
 */
interface Props extends Pick<ComponentProps<typeof Vehicle>, 'details' | 'pictureServer'> {
  car: CharterCar;
  /** Where the card has one price only. */
  price?: string;
  /**
   * Called from two buttons, the vehicle above and the price and score below.
   */
  onOrder: () => void | Promise<void>;
  onRules: () => void;
  /** Rows at its foot. */
  children?: ReactNode;
}

/** A car on offer. */
export function CarCard({ car, price, onOrder, onRules, children, ...vehicle }: Props) {
  // The upper button speaks for the whole card, so its label includes the price and score that are
  // shown further down. Empty parts are dropped before joining, so a car without a provider leaves
  // no double comma. The score part stays even without a score, as "分" alone.
  const spoken = [car.car_name, seatsOf(car), car.provider, `${car.fenshu ?? ''}分`, yuan(price)];
  return (
    <View style={look.card}>
      <Image source={imgs.dz.carbg} style={look.ground} resizeMode="stretch" />
      <Button label={spoken.filter(Boolean).join('，')} onPress={onOrder} style={styles.top}>
        <Vehicle car={car} {...vehicle} />
      </Button>
      {/* A button can't lie in another one, so the card's tap goes on around "计费规则". */}
      <View style={styles.line}>
        <Unspoken style={look.fill}>
          <Button label={scoreOf(car)} onPress={onOrder} style={styles.score}>
            <Text style={look.price}>{yuan(price)}</Text>
            <Text style={look.caption}>{scoreOf(car)}</Text>
          </Button>
        </Unspoken>
        <Button
          label="计费规则"
          onPress={onRules}
          style={styles.rules}
          textStyle={styles.rulesText}
        />
      </View>
      {children}
    </View>
  );
}

/** Stands in the place of a car that can't be had. */
export const NoCarCard = ({ text }: { text: string }) => (
  <View style={look.card}>
    <Image source={imgs.dz.carbg2} style={look.ground} resizeMode="stretch" />
    <Text style={styles.none}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  top: { paddingHorizontal: s(12), paddingTop: s(12) },
  line: { flexDirection: 'row' },
  score: {
    minHeight: s(40),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: s(16),
  },
  rules: { justifyContent: 'center', paddingRight: s(16) },
  rulesText: { fontSize: s(12), color: colors.primary },
  none: { padding: s(20), fontSize: s(13), textAlign: 'center', color: colors.faintText },
});
