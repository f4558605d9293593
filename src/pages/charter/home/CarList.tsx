/*
 * Shows groups of cars in one long list, with a row of tabs that scroll it to a group. Each group
 * reports its height when it is laid out, and a tap on a tab adds up the heights above its group
 * to find where to scroll. What a group contains is asked of the parent at each render, so a
 * search or filter there shows at once. Taps on cars and packages go back up through the same two
 * actions.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { CharterCar, CharterCarGroup } from '@/api/charterRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Tabs } from '@/components/Tabs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CarCard, NoCarCard } from '../parts/CarCard';
import { look } from '../parts/look';
import { yuan } from '../priceList';

import type { CarEntry, PriceRow } from './carEntries';

interface Actions {
  /**
   * Gets the row that was tapped along with the car, as the same car has one price for each
   * package.
   */
  onOrder: (car: CharterCar, row: PriceRow) => void | Promise<void>;
  onRules: () => void;
}

interface Props extends Actions {
  groups: CharterCarGroup[];
  entriesOf: (group: CharterCarGroup) => CarEntry[];
}

/**
 * The least width for one tab. Five groups need five times this and scroll sideways if the screen
 * is narrower; fewer tabs grow to fill it.
 */
const TAB_WIDTH = s(92);

/** The groups below each other, under tabs that lead to them. */
export function CarList({ groups, entriesOf, ...actions }: Props) {
  // Changes by a tap on a tab only; scrolling the list by hand leaves it as it is.
  const [selected, setSelected] = useState(0);
  const list = useRef<ScrollView>(null);
  // In a ref, since nothing on screen depends on the heights and a new one needs no render.
  const heights = useRef<number[]>([]);

  // By the heights: a browser doesn't tell when a block has only moved.
  const goTo = (index: number) => {
    setSelected(index);
    // With heights of 300, 450 and 200, the third group starts at 300 + 450 = 750 and the first at
    // 0. A group that hasn't been laid out yet adds nothing.
    const y = heights.current.slice(0, index).reduce((sum, height) => sum + height, 0);
    list.current?.scrollTo({ y, animated: true });
  };

  return (
    <>
      <View style={look.header}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tabs}
        >
          <Tabs
            titles={groups.map(({ type }) => type)}
            selected={selected}
            onSelect={goTo}
            style={[styles.tabs, { minWidth: groups.length * TAB_WIDTH }]}
          />
        </ScrollView>
      </View>
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.list}
      >
        {groups.map((group, index) => (
          <View
            key={index}
            style={styles.group}
            onLayout={({ nativeEvent }) => (heights.current[index] = nativeEvent.layout.height)}
          >
            <Text style={styles.heading} role="heading">
              {group.type} <Text style={styles.subheading}>{group.ctype}</Text>
            </Text>
            {entriesOf(group).map((entry, place) => (
              <Entry key={place} {...entry} {...actions} />
            ))}
          </View>
        ))}
      </ScrollView>
    </>
  );
}

/**
 * An entry without rows has nothing to order and becomes a notice. Otherwise each row orders its
 * own package, and the card's own order action takes the first row.
 */
function Entry({ car, rows, onOrder, onRules }: CarEntry & Actions) {
  const [first] = rows;
  if (!first) return <NoCarCard text="暂时没有符合条件的车型" />;
  return (
    <CarCard car={car} onOrder={() => onOrder(car, first)} onRules={onRules}>
      {rows.map((row, index) => (
        <Button
          key={index}
          label={`${car.car_name ?? ''}，${row.baocheType.title}，${yuan(row.price)}`}
          onPress={() => onOrder(car, row)}
          style={[look.row, styles.row]}
        >
          <Text style={styles.package}>{row.baocheType.title}</Text>
          <Text style={look.price}>{yuan(row.price)}</Text>
          <Mark source={imgs.msg.arrow_right} width={s(14)} />
        </Button>
      ))}
    </CarCard>
  );
}

/**
 * `goTo` relies on `list` having no gap and no padding at its top: all space between groups has to
 * lie inside `group`, where the measured height includes it.
 */
const styles = StyleSheet.create({
  tabs: { flexGrow: 1 },
  list: { paddingBottom: s(16) },
  group: { gap: s(10), paddingHorizontal: s(12), paddingTop: s(14) },
  heading: { marginLeft: s(4), fontSize: s(16), fontWeight: 'bold' },
  subheading: { fontSize: s(12), fontWeight: 'normal', color: colors.secondaryText },
  row: {
    minHeight: s(44),
    marginHorizontal: s(16),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  package: { flex: 1, fontSize: s(14) },
});
