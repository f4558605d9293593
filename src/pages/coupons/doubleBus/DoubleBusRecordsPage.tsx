/*
 * Lists the purchases of ticket type '2' as cards, ten to a request. usePages calls on loadPage
 * for the rows, and PagedList draws them through renderPurchase. Each record is first turned into
 * an object of labels and values, so the card needs to know nothing of the record's fields.
 */
import { StyleSheet, View } from 'react-native';

import { pageRows } from '@/api/answers';
import type { TicketPurchase } from '@/api/ticketRecords';
import { dayTicketBuyRecord } from '@/api/tickets';
import { EmptyView } from '@/components/EmptyView';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

const PAGE_SIZE = 10;

function loadPage(page: number) {
  const paging = { page, pageSize: PAGE_SIZE };
  // The request and pageRows get the same page and size from one object, so the two cannot drift
  // apart.
  return pageRows(dayTicketBuyRecord({ ...paging, ticketType: '2' }), paging);
}

const time = (text: string) => formatTime(text, 'YYYY年MM月DD日 HH:mm');

/**
 * The keys are the labels on the screen, and their order here is the order of the rows, since
 * Object.entries keeps insertion order for such keys. A payMoney of 0 gives "0元", while null or
 * undefined leaves just "元".
 */
const factsOf = (purchase: TicketPurchase) => ({
  购买时间: time(purchase.payTime),
  购买乘车票: purchase.ticketTypeName,
  支付金额: `${purchase.payMoney ?? ''}元`,
  生效开始时间: time(purchase.startValidTime),
  生效结束时间: time(purchase.endValidTime),
});

const renderPurchase = (purchase: TicketPurchase) => (
  <View style={styles.card} accessible>
    {Object.entries(factsOf(purchase)).map(([label, value]) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </View>
);

/** The rider's purchases of the double-decker pass. */
export function DoubleBusRecordsPage() {
  // Must be the size that loadPage requests, hence the shared constant.
  const pages = usePages(loadPage, { pageSize: PAGE_SIZE });
  return (
    <View style={styles.page}>
      <MyHeader title="购买记录" style={styles.header} />
      <PagedList
        pages={pages}
        keyOf={(_, index) => String(index)}
        renderRow={renderPurchase}
        empty={<EmptyView title="没有了" />}
        endText=""
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  header: { backgroundColor: colors.surface },
  card: {
    gap: s(10),
    marginTop: s(12),
    marginHorizontal: s(15),
    padding: s(14),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: s(12) },
  label: { fontSize: s(14), fontWeight: 'bold' },
  value: { flex: 1, fontSize: s(14), textAlign: 'right', color: colors.faintText },
});
