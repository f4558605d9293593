/*
 * Puts four kinds of help under tabs and holds the state that must outlast them. Only the body of
 * the selected tab is mounted, so the draft, the refund choice and the loaded texts live here and
 * are passed down. A submit that the server took, or may have taken, moves the rider on to the
 * history.
 */
import { useEffect, useState } from 'react';

import { rowsOf } from '@/api/answers';
import { getFeedBackData } from '@/api/universal';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useRichText } from '@/app/richText/useRichText';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { useLoad } from '@/components/loaded/useLoad';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { Tabs } from '@/components/Tabs';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { looks } from '../looks';

import { Draft } from './Draft';
import { FeedbackForm } from './FeedbackForm';
import { FeedbackHistory } from './FeedbackHistory';
import { RefundEntry, type RefundChoice } from './RefundEntry';
import { ServiceChat } from './ServiceChat';

const TITLES = ['智能助理', '意见反馈', '反馈历史', '退款申请'];
/**
 * These are positions in `TITLES`, so a change of order there has to be made here as well.
 */
const [CHAT, FORM, HISTORY, REFUND] = [0, 1, 2, 3];

/**
 * It stands outside the component so that `useLoad` gets the same function on each render.
 */
const loadTypes = () => rowsOf(getFeedBackData());

/** The ways to the operator's help. What the rider has entered stays while the tabs change. */
export function FeatureSuggestPage() {
  // Each tap on a tab is a visit: chat and history begin afresh.
  const [{ tab, visit }, setView] = useState({ tab: CHAT, visit: 0 });
  // The initialiser runs once. A plain `new Draft()` as the argument would build another draft on
  // each render and throw it away.
  const [draft] = useState(() => new Draft());
  const [refund, setRefund] = useState<RefundChoice>({ selCard: '1', hasAgreed: false });
  const types = useLoad(loadTypes);
  const instructions = useRichText({ name: '功能建议', module: '功能建议', page: '功能建议' });
  const notice = useRichText({ name: 'app退款说明', module: '智能助手', page: '退款申请' });

  // `void` drops the promise, since an effect may return only a cleanup function or nothing.
  useEffect(() => void draft.begin(), [draft]);

  // `visit` is the key of chat and history. Selecting the same tab again turns { tab: 2, visit: 5
  // } into { tab: 2, visit: 6 }, and the new key makes React mount the body anew.
  const show = (index: number) => setView((view) => ({ tab: index, visit: view.visit + 1 }));
  // On false the form stays as it is: an entry was missing or the server refused.
  const submit = async () => {
    if (await draft.submit()) show(HISTORY);
  };

  return (
    <>
      <MyHeader title="智能助手" rightView={tab === REFUND && <RefundRecords />} />
      <Tabs titles={TITLES} selected={tab} onSelect={show} />
      {tab === CHAT && <ServiceChat key={visit} />}
      {tab === FORM && (
        <FeedbackForm draft={draft} types={types} instructions={instructions} onSubmit={submit} />
      )}
      {tab === HISTORY && <FeedbackHistory key={visit} />}
      {tab === REFUND && <RefundEntry choice={refund} onChange={setRefund} notice={notice} />}
    </>
  );
}

const RefundRecords = () => (
  <Button
    label="退款记录"
    onPress={() => routerHelper.navigate('RefundApplyRecordPage')}
    style={looks.headerButton}
  >
    <Mark source={imgs.refund.list} width={s(16)} />
    <Text style={looks.headerText}>退款记录</Text>
  </Button>
);
