/*
 * Loads the rider's card record and builds the page from it: the ticket, the holder's details and
 * one large button at the foot. That button leads either to riding or to the yearly inspection,
 * depending on the record. A reload runs the same load again under a progress sign, and all three
 * parts follow its result.
 */
import { StyleSheet } from 'react-native';

import { successOf } from '@/api/answers';
import type { ElderlyCardRecord } from '@/api/elderlyCard';
import { getOldInfo } from '@/api/tickets';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { Button } from '@/components/Button';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { s } from '@/utils/scaleSize';

import { LargeButton } from '../LargeButton';

import { ElderlyTicket } from './ElderlyTicket';
import { HolderCard } from './HolderCard';

const TICKET_WALLET = 3;

/** A success without a card clears the screen: another rider may have logged in meanwhile. */
async function loadCard(): Promise<ElderlyCardRecord | null | undefined> {
  // A falsy answer goes on as it is. Only a success without data becomes null, which Loaded is
  // told below to treat as nothing there.
  const answer = await successOf(getOldInfo());
  return answer && (answer.data ?? null);
}

/** The rider's elderly ride code, with the way to ride or to its yearly inspection. */
export function ElderlyCardDetailPage() {
  const screen = useScreenLife();
  const load = useLoad(loadCard);
  // What the rider has changed elsewhere may have changed the button, too.
  useReload(() => screen.withProgress('加载中...', load.reload()));

  // Without a loaded record this is null: the ticket shows without its strip and the footer is
  // left out, so neither way on can be pressed.
  const card = load.now.state === 'there' ? load.now.value : null;
  const cardNo = card?.cardNo ?? '';
  const ride = () =>
    routerHelper.navigate({
      name: 'RideCodePage',
      params: { tabActiveIndex: TICKET_WALLET, cardNo },
    });
  const inspect = async () => {
    // The number is stored before the move, so the next page can already find it there.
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
      <Loaded of={load} isNone={(record) => !record}>
        {(record) => record && <HolderCard card={record} />}
      </Loaded>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  history: { minHeight: s(50), justifyContent: 'center', paddingHorizontal: s(16) },
  historyText: { fontSize: s(16) },
});
