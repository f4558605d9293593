/*
 * Lets the rider choose the trip to be refunded, or go on without one, and opens the form with the
 * refund reasons already loaded. After a reload the choice moves to the matching row of the new
 * list. Both ways on go through openForm, which asks for the reasons first and navigates only if
 * its request still counts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { rowsOf, successOf } from '@/api/answers';
import { judgeApplyCount, queryRefundTradeApp } from '@/api/card';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { Button } from '@/components/Button';
import { LoadedList } from '@/components/loaded/LoadedList';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { useLatest } from '@/utils/latest';
import { s } from '@/utils/scaleSize';

import type { FormParams, TripsParams } from '../shared/refundParams';

import { findAgain, offeredTrips, type OfferedTrip } from './offeredTrips';
import { TripRow } from './TripRow';

async function loadTrips(): Promise<OfferedTrip[] | undefined> {
  // An answer that did not come is handed on as undefined and not as an empty list; only a success
  // without data reads as no trips.
  const answer = await successOf(queryRefundTradeApp());
  return answer && offeredTrips(answer.data ?? {});
}

/** The first step of a refund for a ride by code: which trip it is about. */
export function SelectRefundRecordPage({ route: { params } }: ScreenProps<TripsParams>) {
  const screen = useScreenLife();
  const trips = useLoad(loadTrips);
  useReload(trips.reload);
  const [chosen, setChosen] = useState<OfferedTrip>();
  // Without a loaded list this is empty, which also drops the choice.
  const offered = trips.now.state === 'there' ? trips.now.value : [];
  // Rows are compared by identity and a reload builds new objects, so the choice has to move to
  // its new row. Setting state during the render comes to an end here: findAgain gives a row of
  // this very list or undefined, and either one makes the condition false.
  if (chosen && !offered.includes(chosen)) setChosen(findAgain(chosen, offered));
  const asks = useLatest();

  /** A form that is still on its way would be for another trip than the marked one. */
  function choose(trip: OfferedTrip): void {
    // A second tap on the marked trip leaves its request running; a tap on another one cancels it.
    if (trip !== chosen) asks.cancel();
    setChosen(trip);
  }

  async function openForm(selectedItem: OfferedTrip | null): Promise<void> {
    // Taken before the wait, so that the test after it can tell whether this request has been
    // overtaken.
    const isCurrent = asks.begin();
    const refundTypeArr = await rowsOf(judgeApplyCount());
    // An empty list of reasons still opens the form; only a missing one stops here.
    if (!refundTypeArr || !isCurrent()) return;
    // For a ride by code, a null trip gives isTravelOrderNo "2", and formVariant then picks the
    // form in which the rider describes the ride.
    const form: FormParams = {
      selectedItem,
      refundTypeArr,
      selCard: params?.selCard ?? '1',
      isTravelOrderNo: selectedItem ? '1' : '2',
    };
    screen.leave(() => routerHelper.navigate({ name: 'RefundApplyOrderPage', params: form }));
  }

  // The confirm button looks idle without a choice but can still be pressed, and then asks for
  // one.
  return (
    <View style={styles.page}>
      <MyHeader title="选择要退款的行程记录" />
      <LoadedList
        of={trips}
        none="暂无行程"
        renderRow={(trip) => (
          <TripRow trip={trip} isChosen={trip === chosen} onChoose={() => choose(trip)} />
        )}
      />
      <View style={styles.bar}>
        <Button
          label="没找到订单？"
          role="link"
          onPress={() => openForm(null)}
          style={styles.link}
          textStyle={styles.linkText}
        />
        <UIButton
          title="确认选择"
          onPress={() => (chosen ? openForm(chosen) : toastUtil.message('请先选择订单'))}
          containerStyle={!chosen && styles.idle}
          titleStyle={!chosen && styles.idleTitle}
        />
        <Text style={styles.note}>仅展示扣款时间在30天内，且为T+1(次日)扣款的记录</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  bar: { alignItems: 'center', backgroundColor: colors.surface },
  link: { minHeight: s(44), justifyContent: 'center', paddingHorizontal: s(16) },
  linkText: { fontSize: s(14), textDecorationLine: 'underline', color: colors.secondaryText },
  idle: { backgroundColor: '#dddddd' },
  idleTitle: { color: colors.text },
  note: { margin: s(10), fontSize: s(11), textAlign: 'center', color: colors.faintText },
});
