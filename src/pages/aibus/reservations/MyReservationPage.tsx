/*
 * Shows the rider's reservations in tabs by status, and lets one be opened, cancelled or booked
 * again. `load` fetches the whole list and filters it for the chosen tab, usePages holds the
 * result, and PagedList draws it as cards. A cancellation goes from the card through a confirming
 * dialog to the server, after which the list is loaded again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { rowsOf, wasRefused } from '@/api/answers';
import { cancelBus, queryUserPlanList } from '@/api/driverless';
import type { UserPlan } from '@/api/driverlessRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { Tabs } from '@/components/Tabs';
import { colors } from '@/components/theme';
import { useLatest } from '@/utils/latest';
import { s } from '@/utils/scaleSize';

import { BlueButton } from '../shared/BlueButton';
import { look, tints } from '../shared/look';
import { Nothing } from '../shared/Nothing';

import { keyOf, statusNames, withStatus, type Status } from './reservation';
import { ReservationCard } from './ReservationCard';

/**
 * Tab numbers index this array, so 0 is 'waiting'. The titles come from the same object's values
 * and therefore stay in line with it.
 */
const tabs = Object.keys(statusNames) as Status[];

const openLines = () => routerHelper.navigate('AiBusListPage');

/** The arrow leads to the driverless home, never back into a booking. */
function handleBack(): void {
  // The entry at -2 is the screen directly beneath this one. If the home is there, going back is
  // enough; if it lies deeper, this screen is replaced by it; otherwise it is opened anew.
  const stack = routerHelper.stack();
  if (stack.at(-2) === 'AiBusPage') routerHelper.goBack();
  else if (stack.includes('AiBusPage')) routerHelper.replace({ name: 'AiBusPage' });
  else routerHelper.navigate('AiBusPage');
}

export function MyReservationPage() {
  const [tab, setTab] = useState(0);
  // Tells whether there are reservations of any status, so the tabs stay while the chosen one is
  // empty.
  const [hasData, setHasData] = useState(false);
  // One Set for the component's whole life. It is changed in place, which draws nothing anew.
  const [cancelling] = useState(() => new Set<unknown>());
  const loads = useLatest();
  const screen = useScreenLife();

  const load = async () => {
    // Only the newest load may set `hasData`; an answer that arrives late still returns its rows
    // to its caller.
    const isCurrent = loads.begin();
    const plans = await rowsOf(queryUserPlanList());
    if (plans && isCurrent()) setHasData(plans.length > 0);
    // A missing answer is passed on as it is, which keeps it distinct from an empty list.
    return plans && withStatus(plans, tabs[tab]!);
  };
  // The answer holds everything, so there is one endless page. Choosing another tab only sets
  // `tab`; it reaches the list as the `question`.
  const pages = usePages(load, { pageSize: Infinity, question: tab });
  useReload(pages.reload);

  const cancel = async (plan: UserPlan) => {
    // A second confirmation for the same reservation is ignored while the first is under way.
    if (cancelling.has(keyOf(plan))) return;
    cancelling.add(keyOf(plan));
    // Success becomes false and a failure becomes wasRefused's verdict, so only a refusal skips
    // the reload.
    const call = cancelBus({ planId: plan.planId, resId: plan.resId });
    // Without an answer, the list alone can tell whether it is done.
    const isRefused = await screen.whileOpen(call.then(() => false, wasRefused));
    if (!isRefused) await pages.reload();
    // Released after the reload, so the old row cannot start a second cancellation in the
    // meantime.
    cancelling.delete(keyOf(plan));
  };
  const askToCancel = (plan: UserPlan) =>
    screen.ask({
      title: '提示',
      content: '您确定要取消预约吗？',
      accent: tints.blue,
      dismissible: true,
      buttons: [{ text: '取消' }, { text: '确定', primary: true, onPress: () => cancel(plan) }],
    });

  return (
    <View style={look.page}>
      <MyHeader title="我的预约" onPressBack={handleBack} style={styles.bar} />
      {hasData && (
        <Tabs
          titles={Object.values(statusNames)}
          selected={tab}
          onSelect={(index) => (index === tab ? pages.reload() : setTab(index))}
          tint={tints.blue}
          style={styles.bar}
        />
      )}
      <PagedList
        pages={pages}
        keyOf={(plan, place) => `${keyOf(plan)} ${place}`}
        renderRow={(plan) => (
          <ReservationCard plan={plan} onCancel={() => askToCancel(plan)} onBookAgain={openLines} />
        )}
        empty={
          <Nothing
            picture={imgs.aiBus.no_address_available}
            text={'暂时没有出行订单\n快去预约体验一下吧！'}
          >
            <BlueButton
              title="立即预约"
              icon={imgs.aiBus.ljyy}
              onPress={openLines}
              style={styles.book}
            />
          </Nothing>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.surface },
  book: { width: s(180), marginTop: s(12) },
});
