/*
 * Shows the wallet as a paged list with the balance in its header. useWallet loads both and joins
 * their reloads into one, which the list, the heading and two of the events share. A separate
 * query tells whether a refund is open, and that decides if the top-up button leads to the top-up
 * page or to a dialog. Payments made elsewhere reach this page only as events.
 */
import { StyleSheet, View } from 'react-native';

import { askBalance } from '@/api/askBalance';
import { accountDetailsQuery } from '@/api/card';
import type { WalletEntry } from '@/api/payRecords';
import { isRefundOpen, topUpBlocked } from '@/app/gates/openRefund';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { Button } from '@/components/Button';
import { useExtra } from '@/components/loaded/useExtra';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { PAGE_SIZE, walletRows } from '../shared/walletRows';

import { EntryRow } from './EntryRow';
import { WalletHead } from './WalletHead';

/**
 * The page number goes to the request and to walletRows alike, so both must get the same
 * `current`.
 */
const loadEntries = (current: number) =>
  walletRows(accountDetailsQuery({ size: PAGE_SIZE, current }), current);

const drawEntry = (entry: WalletEntry) => <EntryRow entry={entry} />;

/** The movements and the balance above them, which are asked for together: one tells of the other. */
function useWallet() {
  const entries = usePages(loadEntries, { pageSize: PAGE_SIZE });
  const { now, reload: reloadBalance } = useLoad(askBalance);
  const reload = async () => {
    // Both requests start at once, and the reload ends only when the slower one has finished.
    await Promise.all([reloadBalance(), entries.reload()]);
  };
  // `reload` must follow the spread, or the list's own reload would win and refresh the movements
  // without the balance. The balance is undefined until it is there, which the header draws as
  // '--'.
  return {
    balance: now.state === 'there' ? now.value : undefined,
    pages: { ...entries, reload },
  };
}

/** The wallet's balance and movements, and the ways to more money and to a refund. */
export function WalletOldPage() {
  const screen = useScreenLife();
  const { balance, pages } = useWallet();
  // False until the query has answered, so an early tap gets through to the top-up page. The
  // top-up steps ask again before they place an order.
  const [isRefunding, checkRefunds] = useExtra(isRefundOpen, false);
  // No top-up says whether its money has come, and a rider may come back from it by hand.
  const comeBack = useReload(pages.reload);
  useEvent('upDateTimeOut', comeBack);
  // topUpSteps emits this once the time for crediting has passed, or when its screen closes after
  // a result that left the payment in doubt.
  useEvent('addMoney', () => void pages.reload());
  // Only the refund query is repeated here; balance and movements stay as they are.
  useEvent('canAddMoney', () => void checkRefunds());

  const topUp = () => {
    if (isRefunding) screen.ask(topUpBlocked({ text: '知道了' }));
    else routerHelper.navigate('RechargePage');
  };

  // Rows are keyed by position, so two movements with equal contents still get different keys.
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
        pages={pages}
        keyOf={(_, index) => String(index)}
        renderRow={drawEntry}
        header={
          <WalletHead
            balance={balance}
            isRefunding={isRefunding}
            onTopUp={topUp}
            onReload={pages.reload}
          />
        }
      />
    </View>
  );
}

/**
 * The minimum height gives the short refund text a taller area to tap.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  refund: { minHeight: s(44), justifyContent: 'center', paddingHorizontal: s(16) },
  refundText: { fontSize: s(14), color: colors.primary },
});
