import { useEffect } from 'react';

import type { Mission } from '@/api/missionRecords';
import { takePrizeByUserMisId } from '@/api/missions';
import { eventBus } from '@/app/eventBus';
import { useTopCheck } from '@/app/useScreenFocus';
import { imgs } from '@/assets/imgs';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { entryOf, settingsOf } from '@/missions/groups';

import { exchange } from '../../kit/exchange';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Panel } from '../../kit/looks/Panel';
import { PrizeBlock } from '../../kit/missions/PrizeBlock';
import { codeOfCopy, type CodeDialog, type PrizeHolder } from '../../kit/prizeActions';
import { useCampaign } from '../../kit/useCampaign';
import { useCampaignDialog } from '../../kit/useCampaignDialog';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';
import { PlainCodeModal } from '../parts/PlainCodeModal';
import { RulesPanel } from '../../kit/looks/RulesPanel';
import { themes } from '../themes';

import { ExchangeDialog } from './ExchangeDialog';
import { SpendingPanel } from './SpendingPanel';
import { TicketsPanel } from './TicketsPanel';
import {
  drawnPrize,
  loadYearEnd,
  priceOf,
  shortage,
  ticketCard,
  TICKETS,
  type YearEnd,
} from './yearEnd';

type Dialog = CodeDialog | { kind: 'exchange'; ticket: Mission };

const NOT_LOADED: YearEnd = { points: 0, group: {}, status: {} };

export function YearEndPointsPage() {
  const isOnTop = useTopCheck();
  const feed = useCampaign({
    async load() {
      const loaded = await loadYearEnd();
      if (!loaded && isOnTop()) toastUtil.afterwards('加载数据失败，请稍后重试');
      return loaded;
    },
  });
  const { shown, open, close, run } = useCampaignDialog<Dialog>(feed.reload, []);
  useEffect(() => () => eventBus.emit('yearEndPointsGoBack'), []);

  const { points, lottery, group, status } = feed.data ?? NOT_LOADED;
  const { actTime, actNote } = settingsOf<{ actTime: string; actNote: string }>(group);
  const drawn = drawnPrize(status);
  const covered = (step: () => Promise<Dialog | undefined | void>) =>
    run(() => withProgress('', step()));

  const takeTicket = async ({ missionId, userMissionId }: Omit<PrizeHolder, 'missionGroupCode'>) =>
    userMissionId == null
      ? undefined
      : feed.justDone.once(`take ${missionId}`, () =>
          takePrizeByUserMisId({ missionId, userMissionId }),
        );

  const offer = (ticket: Mission) => {
    const reason = shortage(ticket, points);
    if (reason) toastUtil.message(reason);
    else open({ kind: 'exchange', ticket });
  };
  const buy = ({ missionId }: Mission) =>
    covered(async () => {
      const bought = await exchange(feed, { missionGroupCode: TICKETS, missionId }, takeTicket);
      await bought?.reloaded;
      if (bought) close();
    });
  const take = ({ missionId }: Mission) =>
    covered(async () => {
      const userMissionId = entryOf(status, missionId)?.userMissionId;
      if (await takeTicket({ missionId, userMissionId })) await feed.reload();
    });
  const showCode = () => covered(() => codeOfCopy(drawn?.prize));

  return (
    <CampaignPage
      theme={themes.yearEnd}
      scene={{ uri: imgs.yearEndPoints.headerBg }}
      subtitle={actTime || '2025年12月10日-12月31日'}
    >
      <Panel title="我的积分余额">
        <Accent style={texts.total}>{points}</Accent>
        {!!actNote && <Text style={[texts.note, texts.centred]}>{actNote}</Text>}
      </Panel>
      <SpendingPanel lottery={lottery} />
      <TicketsPanel group={group} status={status} onExchange={offer} onTake={take} />
      {drawn && (
        <Panel title="我的奖品">
          <PrizeBlock
            picture={drawn.prize.imgUrl}
            name={drawn.prize.prizeName}
            badge={{
              label: drawn.waits ? '领取奖品' : '已领取',
              disabled: !drawn.waits,
              onPress: showCode,
            }}
          />
        </Panel>
      )}
      <RulesPanel html={group.groupRoleDesc} />
      {/* A load may have found the ticket paid. */}
      {shown?.kind === 'exchange' && ticketCard(shown.ticket, status).does === 'exchange' && (
        <ExchangeDialog
          price={priceOf(shown.ticket)}
          onConfirm={() => buy(shown.ticket)}
          onClose={close}
        />
      )}
      {shown?.kind === 'code' && <PlainCodeModal code={shown.code} onClose={close} />}
    </CampaignPage>
  );
}
