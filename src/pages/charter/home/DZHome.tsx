/*
 * Lets the rider look through the cars for hire and start an order. The offer is loaded once for
 * the page, while the search text and the filter live here and are applied as the list renders. A
 * tap on a package leads either to the order form or to the sheet for orders by phone. The trip's
 * places are kept here too and go along to the form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CharterCar } from '@/api/charterRecords';
import { sameCode } from '@/api/numeric';
import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Loaded } from '@/components/loaded/Loaded';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { SearchBox } from '@/components/SearchBox';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { look } from '../parts/look';
import { useBillingRules } from '../parts/useBillingRules';
import { openOrderForm, tripOf } from '../openOrderForm';

import { carEntries, type PriceRow } from './carEntries';
import { CarList } from './CarList';
import type { Filter } from './filter';
import { FilterBar } from './FilterBar';
import { PhoneOrderSheet } from './PhoneOrderSheet';
import { useOffer } from './useOffer';

/**
 * Compared with a car's `ordertype`; cars with another value go to the order form.
 */
const BY_PHONE_ONLY = 1;

/**
 * The navigation is handed over as a callback, so it is up to `LoginCheck` whether it runs.
 */
const openOrders = () => LoginCheck(() => routerHelper.navigate('DZOrderList'));

/** Every car for hire, with its price for each package. */
export function DZHome() {
  const offer = useOffer();
  const rules = useBillingRules();
  const [searchText, setSearchText] = useState('');
  // Undefined until the rider confirms a choice, and again after a reset.
  const [filter, setFilter] = useState<Filter>();
  const [offersPhone, setOffersPhone] = useState(false);
  const [trip, setTrip] = useState(() => tripOf());

  // Only the search type 0 means the start; all others set the end. The rest of the trip is kept.
  useEvent('dzHome', ({ searchType, address }) =>
    setTrip({ ...trip, [sameCode(searchType, 0) ? 'startAddress' : 'endAddress']: address }),
  );

  // The price of the tapped row travels as the car's `discount`, which the form shows until it has
  // a computed price. It is set on a copy, so the car in the list keeps its own value for its
  // other packages.
  const order = (car: CharterCar, { baocheType, price }: PriceRow) =>
    sameCode(car.ordertype, BY_PHONE_ONLY)
      ? setOffersPhone(true)
      : openOrderForm({ ...trip, baocheType, car: { ...car, discount: price } });

  // The dialog and the sheet stand outside `Loaded`, so they don't depend on its state. "No cars"
  // is judged by the groups as loaded, before search and filter; a search without hits is left to
  // the list.
  return (
    <View style={look.page}>
      <View style={look.header}>
        <MyHeader title="包车" />
        <View style={styles.search}>
          <View style={look.fill}>
            <SearchBox label="搜索车型" value={searchText} onChangeText={setSearchText} />
          </View>
          <Button label="订单" onPress={openOrders} style={styles.orders}>
            <Mark source={imgs.dz.order} width={s(20)} />
            <Text style={styles.ordersText}>订单</Text>
          </Button>
        </View>
        <FilterBar filter={filter} onChange={setFilter} />
      </View>
      <Loaded of={offer} none="暂无车辆" isNone={({ groups }) => groups.length === 0}>
        {({ packages, groups }) => (
          <CarList
            groups={groups}
            entriesOf={(group) => carEntries(group, packages, searchText, filter)}
            onOrder={order}
            onRules={rules.open}
          />
        )}
      </Loaded>
      {rules.dialog}
      <PhoneOrderSheet visible={offersPhone} onClose={() => setOffersPhone(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row' },
  orders: { flexDirection: 'row', alignItems: 'center', gap: s(3), paddingRight: s(15) },
  ordersText: { fontSize: s(14) },
});
