import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { ElderlyCardRecord } from '@/api/elderlyCard';
import { successOf } from '@/api/endpoint';
import { getOldInfo } from '@/api/tickets';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { useReload } from '@/app/useReload';
import { Button } from '@/components/Button';
import { ListPage } from '@/components/ListPage';
import { withProgress } from '@/components/overlay/progress';
import { s } from '@/utils/scaleSize';
import { useLoaded } from '@/utils/useLoaded';

import { LargeButton } from '../LargeButton';

import { ElderlyTicket } from './ElderlyTicket';
import { HolderCard } from './HolderCard';

const TICKET_WALLET = 3;

/** A success without a card clears the screen: another rider may have logged in meanwhile. */
async function loadCard() {
  const answer = await withProgress('加载中...', successOf(getOldInfo()));
  return answer && (answer.data ?? null);
}

/** The rider's elderly ride code, with the way to ride or to its yearly inspection. */
export function ElderlyCardDetailPage() {
  const [card, load] = useLoaded<ElderlyCardRecord | null>(loadCard, null);
  useEffect(load, [load]);
  useReload(load);

  const cardNo = card?.cardNo ?? '';
  const ride = () =>
    routerHelper.navigate({
      name: 'RideCodePage',
      params: { tabActiveIndex: TICKET_WALLET, cardNo },
    });
  const inspect = async () => {
    await store.save('oldmanCardNo', cardNo);
    routerHelper.navigate({ name: 'ElderlyCardConfirmPage', params: { type: '2' } });
  };

  const history = (
    <Button
      label="历史记录"
      onPress={() => routerHelper.navigate('ElderlyCardHistoryPage')}
      style={styles.history}
      textStyle={styles.historyText}
    />
  );
  const next = card?.isTakeBus
    ? { title: '去乘车', onPress: ride }
    : { title: '老年卡年检', onPress: inspect };

  return (
    <ListPage title="老年码详情" rightView={history} footer={card && <LargeButton {...next} />}>
      <ElderlyTicket card={card} onUse={ride} />
      {card && <HolderCard card={card} />}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  history: { minHeight: s(50), justifyContent: 'center', paddingHorizontal: s(16) },
  historyText: { fontSize: s(16) },
});
