/*
 * Offers cars by two choices: the package, which the parent holds, and the car group, which is
 * held here. The groups are loaded without regard to the package, so choosing another package
 * keeps the same cars and only prices them anew through `priceOf`. An order passes the car on with
 * that price written into its `discount`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { listIn } from '@/api/answers';
import type { CharterCar, CharterPackage } from '@/api/charterRecords';
import { sameCode } from '@/api/numeric';
import { settings } from '@/app/settings/settings';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CarCard, NoCarCard } from '../parts/CarCard';
import { look } from '../parts/look';
import { useBillingRules } from '../parts/useBillingRules';
import { priceOf } from '../priceList';
import { tellFailure } from '../server/answers';
import { loadCarGroups } from '../server/loadCarGroups';

import { TwoLineTab } from './TwoLineTab';

interface Props {
  packages: CharterPackage[];
  /**
   * Matched to the tabs by id, so it need not be the same object as the one in `packages`.
   */
  current: CharterPackage;
  /**
   * Nothing is stored here: the tabs and prices change only when the parent passes the chosen
   * package back as `current`.
   */
  onChoose: (chosen: CharterPackage) => void;
  /** With its price for the current package as its `discount`. */
  onOrder: (car: CharterCar) => Promise<void>;
}

/** Packages across the top, groups down the left, and the cars where the two meet. */
export function CarsByPackage({ packages, current, onChoose, onOrder }: Props) {
  const load = useLoad(loadCarGroups, tellFailure);
  // One dialog serves the whole list; the cards only open it.
  const rules = useBillingRules();
  // An index into the loaded groups. It stays when the package changes, so the rider can compare
  // packages within one group. It is also the key of the cars' ScrollView, which is therefore
  // mounted anew and starts at its top when another group is chosen.
  const [active, setActive] = useState(0);

  // Draws one place in the list. A car without a price for the current package keeps its place
  // with a card that asks for another choice, so a group without any priced car is not left blank.
  const entry = (car: CharterCar, index: number) => {
    // The card shows this value and the order carries it, so the rider orders at the price on
    // display.
    const price = priceOf(car, current);
    if (!price) return <NoCarCard key={index} text="暂无可选车辆，请选择其他车型" />;
    return (
      <CarCard
        key={index}
        car={car}
        details={[`${car.seats_desc ?? ''}座 . ${car.xinglishu ?? ''}件行李`, car.car_type ?? '']}
        pictureServer={settings.charter.images}
        price={price}
        onOrder={() => onOrder({ ...car, discount: price })}
        onRules={rules.open}
      />
    );
  };

  return (
    <Loaded of={load} none="暂无可选车辆">
      {(groups) => (
        <>
          <View style={look.header}>
            <Text style={[look.caption, styles.hint]}>请参考行程选择套餐</Text>
            <ScrollView horizontal showsHorizontalScrollIndicator={false}>
              <View role="tablist" aria-label="套餐" style={styles.chips}>
                {packages.map((one, index) => (
                  <TwoLineTab
                    key={index}
                    title={one.title}
                    note={one.desc}
                    selected={sameCode(one.id, current.id)}
                    onPress={() => onChoose(one)}
                    style={styles.chip}
                  />
                ))}
              </View>
            </ScrollView>
          </View>
          <View style={styles.columns}>
            <ScrollView style={styles.groups} role="tablist" aria-label="车型">
              {groups.map(({ type, price }, index) => (
                <TwoLineTab
                  key={index}
                  title={type}
                  note={price}
                  selected={index === active}
                  onPress={() => setActive(index)}
                />
              ))}
            </ScrollView>
            <ScrollView key={active} style={look.fill} contentContainerStyle={styles.cars}>
              {listIn(groups[active]?.cars).map(entry)}
            </ScrollView>
          </View>
          {rules.dialog}
        </>
      )}
    </Loaded>
  );
}

/**
 * A ScrollView grows by default: `flexGrow: 0` holds the column of groups at its width and leaves
 * the rest of the row to the cars.
 */
const styles = StyleSheet.create({
  hint: { marginHorizontal: s(15) },
  chips: { flexDirection: 'row', gap: s(8), paddingHorizontal: s(15), paddingVertical: s(10) },
  chip: { minWidth: s(76), borderRadius: s(8), backgroundColor: colors.background },
  columns: { flex: 1, flexDirection: 'row', borderTopWidth: 1, borderColor: colors.line },
  groups: { flexGrow: 0, width: s(86), backgroundColor: colors.surface },
  cars: { gap: s(10), padding: s(10) },
});
