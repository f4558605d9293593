/*
 * Lists the rider's ride refund applications under two choices, a kind and a state tab. Both
 * choices are component state and feed one memoised loader, so changing either hands `useLoad` a
 * new function. Tapping the choice already made reloads instead, since setting an equal state
 * would not change the loader. A tapped card passes its whole application on to the detail page.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { rowsOf } from '@/api/answers';
import { applyRefundFind } from '@/api/card';
import type { RideRefundApplication } from '@/api/rideRefund';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { Button } from '@/components/Button';
import { LoadedList } from '@/components/loaded/LoadedList';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { Tabs } from '@/components/Tabs';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { RefundKind } from '../shared/refundParams';
import { kindNames } from '../shared/refundWords';

import { ApplicationCard } from './ApplicationCard';

/**
 * Sets the order of the kind buttons; the page opens on the first of them.
 */
const KINDS: RefundKind[] = ['1', '2'];
/**
 * Goes by index with `STATES`: 已退款 at index 2 asks with '2'. A title added here needs its code at
 * the same place there, or the query falls back to '' and asks just as 全部 does.
 */
const TITLES = ['全部', '审核中', '已退款', '已拒绝'];
/** The query's own codes for the tabs; they are no statuses. */
const STATES = ['', '1', '2', '3'] as const;

/**
 * Kept outside the component, so `renderRow` is the same function on every render.
 */
const drawCard = (orderInfo: RideRefundApplication) => (
  <ApplicationCard
    application={orderInfo}
    onOpen={() =>
      routerHelper.navigate({ name: 'RefundApplyOrderDetailPage', params: { orderInfo } })
    }
  />
);

/** The rider's applications for ride refunds, by kind and state. */
export function RefundApplyRecordPage() {
  const [kind, setKind] = useState<RefundKind>('1');
  const [tab, setTab] = useState(0);
  // Changes identity only with `kind` or `tab`; without `useCallback` it would be a new function
  // on every render. Kind '2' with tab 1 asks for type '2' in state '1'.
  const load = useCallback(
    () =>
      rowsOf(applyRefundFind({ refundApplyTradeType: kind, refundApplyState: STATES[tab] ?? '' })),
    [kind, tab],
  );
  const applications = useLoad(load);
  // One `reload` serves `useReload`, the kind buttons and the tabs, so they all renew the same
  // list.
  const { reload } = applications;
  useReload(reload);

  return (
    <View style={styles.page}>
      <MyHeader title="退款申请记录" />
      <View role="tablist" style={styles.kinds}>
        {KINDS.map((one) => (
          <Button
            key={one}
            role="tab"
            label={kindNames[one]}
            selected={one === kind}
            onPress={() => (one === kind ? void reload() : setKind(one))}
            style={[styles.kind, one === kind && styles.chosen]}
            textStyle={[styles.kindText, one === kind && styles.chosenText]}
          />
        ))}
      </View>
      <Tabs
        titles={TITLES}
        selected={tab}
        onSelect={(index) => (index === tab ? void reload() : setTab(index))}
      />
      <LoadedList of={applications} renderRow={drawCard} none="暂无记录" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  kinds: {
    flexDirection: 'row',
    marginHorizontal: s(12),
    borderRadius: s(22),
    backgroundColor: colors.surface,
  },
  kind: {
    flex: 1,
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(22),
  },
  chosen: { backgroundColor: colors.primary },
  kindText: { fontSize: s(14), color: '#000000' },
  chosenText: { fontWeight: 'bold', color: colors.surface },
});
