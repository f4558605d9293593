import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { accountDetailsQuery } from '@/api/card';
import type { Numeric } from '@/api/numeric';
import type { WalletEntry } from '@/api/payRecords';
import { isRefundOpen, topUpBlocked } from '@/app/gates/openRefund';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { useScreenLife } from '@/app/useScreenLife';
import { Button } from '@/components/Button';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';
import { useLoaded } from '@/utils/useLoaded';

import { askBalance, PAGE_SIZE, walletRows } from '../shared/walletCalls';

import { EntryRow } from './EntryRow';
import { WalletHead } from './WalletHead';

const loadEntries = (current: number) =>
  walletRows(accountDetailsQuery({ size: PAGE_SIZE, current }), current);

const drawEntry = (entry: WalletEntry) => <EntryRow entry={entry} />;

/** The wallet's balance and movements, and the ways to more money and to a refund. */
export function WalletOldPage() {
  const screen = useScreenLife();
  const entries = usePages(loadEntries, { pageSize: PAGE_SIZE });
  const [balance, loadBalance] = useLoaded<Numeric | undefined>(askBalance, undefined);
  const [isRefunding, checkRefunds] = useLoaded(isRefundOpen, false);

  const reload = () => {
    loadBalance();
    void entries.reload();
  };
  useEffect(loadBalance, [loadBalance]);
  useEffect(checkRefunds, [checkRefunds]);
  useEvent('addMoney', reload);
  useEvent('canAddMoney', checkRefunds);

  const topUp = () => {
    if (isRefunding) screen.ask(topUpBlocked({ text: '知道了' }));
    else routerHelper.navigate('RechargePage');
  };

  return (
    <View style={styles.page}>
      <MyHeader
        title="钱包"
        leftIconType="circle"
        rightView={
          <Button
            label="退款"
            onPress={() => routerHelper.navigate('RefundPage')}
            style={styles.refund}
            textStyle={styles.refundText}
          />
        }
      />
      <PagedList
        pages={entries}
        keyOf={(_, index) => String(index)}
        renderRow={drawEntry}
        header={
          <WalletHead
            balance={balance}
            isRefunding={isRefunding}
            onTopUp={topUp}
            onReload={reload}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  refund: { minHeight: s(44), justifyContent: 'center', paddingHorizontal: s(16) },
  refundText: { fontSize: s(14), color: colors.primary },
});
