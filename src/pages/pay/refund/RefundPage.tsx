/*
 * Lists the rider's refund applications and, while none is open, offers a new one at the bottom.
 * List and steps meet in one flag, which swaps the terms bar for the note about withdrawing. What
 * the steps learn from the server sets that flag and reloads the list, and the rows that arrive
 * then decide again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BalanceRefundApplication } from '@/api/universal';
import { isOpenApplication } from '@/app/gates/openRefund';
import { useScreenLife } from '@/app/useScreenLife';
import { EmptyView } from '@/components/EmptyView';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { TermsBar } from '../shared/TermsBar';
import { PAGE_SIZE } from '../shared/walletRows';

import { ApplicationRow } from './ApplicationRow';
import { loadApplications, refundSteps } from './refundSteps';

/** Whether an application is open: by the rows, or by what the server has said since they came. */
function useIsApplied(rows: readonly BalanceRefundApplication[]) {
  const [told, setTold] = useState<boolean>();
  const [known, setKnown] = useState(rows);
  // Setting state during render makes React render again before anything is shown, so an outdated
  // answer never appears beside new rows. The comparison is by identity and settles once known
  // holds the new array; rows must therefore stay the same array between loads.
  if (known !== rows) {
    setKnown(rows);
    setTold(undefined);
  }
  // What was told wins even when it is false: after a withdrawal the old rows may still hold the
  // open application. Undefined leaves the decision to the rows.
  return [told ?? rows.some(isOpenApplication), setTold] as const;
}

/** The rider's applications to get the wallet's balance back, and the way to a new one. */
export function RefundPage() {
  const screen = useScreenLife();
  const applications = usePages(loadApplications, { pageSize: PAGE_SIZE });
  const [isApplied, setIsApplied] = useIsApplied(applications.rows);
  // Made once, so the balance and the remark kept inside the steps survive later renders.
  const [steps] = useState(() =>
    refundSteps(screen, (applied) => {
      setIsApplied(applied);
      // Reloads after undefined too, since then only fresh rows can tell whether an application
      // stands.
      void applications.reload();
    }),
  );
  useEffect(() => steps.open(), [steps]);

  return (
    <View style={styles.page}>
      <MyHeader title="退款记录" />
      {isApplied && <Text style={styles.note}>您有正在审核的订单，24小时之内可撤销</Text>}
      <PagedList
        pages={applications}
        keyOf={(_, index) => String(index)}
        renderRow={(one) => (
          <ApplicationRow application={one} onPress={() => steps.showDetail(one)} />
        )}
        empty={<EmptyView title="暂无退款记录" />}
      />
      {!isApplied && (
        <TermsBar
          title="我要退款"
          onPress={steps.apply}
          consent="点击发起退款即代表您已同意以下协议"
          terms={['退款规则']}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  note: {
    marginHorizontal: s(16),
    paddingHorizontal: s(12),
    paddingVertical: s(8),
    borderRadius: s(18),
    overflow: 'hidden',
    fontSize: s(13),
    textAlign: 'center',
    color: colors.primary,
    backgroundColor: '#FBE3E4',
  },
});
