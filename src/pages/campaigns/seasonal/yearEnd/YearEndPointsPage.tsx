/*
 * Puts together the year-end points page: balance, spending, tickets, the drawn prize and the
 * rules. `useCampaign` loads the data through `loadYearEnd`, and the panels get it as props and
 * report presses back. An exchange goes from `offer`, which checks the balance, to the dialog and
 * then to `buy`; a ticket already paid for goes straight to `take`. Both end in `takeTicket` or a
 * reload, and the fresh data, not local flags, change what the tiles show.
 */
import { useEffect } from 'react';

import type { Mission, Prize } from '@/api/missionRecords';
import { takePrizeByUserMisId } from '@/api/missions';
import { eventBus } from '@/app/eventBus';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { settingsOf } from '@/missions/groups';

import { exchange } from '../../kit/exchange';
import { missionsOf } from '../../kit/groupView';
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

import { SpendingPanel } from './SpendingPanel';
import { ExchangeDialog, TicketsPanel } from './TicketsPanel';
import {
  drawnPrize,
  loadYearEnd,
  priceOf,
  shortage,
  ticketOffer,
  TICKETS,
  type YearEnd,
} from './yearEnd';

/**
 * The dialog keeps the ticket as it was when pressed, while the status it is checked against below
 * comes from the latest load.
 */
type Dialog = CodeDialog | { kind: 'exchange'; ticket: Mission };

export function YearEndPointsPage() {
  const screen = useScreenLife();
  const feed = useCampaign({
    async load() {
      const loaded = await loadYearEnd();
      // A failed load may end after the user has moved to another screen, so the message is shown
      // just while this one is on top. The undefined result is returned either way.
      if (!loaded && screen.isOnTop()) toastUtil.message('加载数据失败，请稍后重试');
      return loaded;
    },
  });
  const { shown, open, close, run } = useCampaignDialog<Dialog>(feed.reload, []);
  // With no dependencies and nothing but a cleanup, this tells listeners when the page unmounts,
  // not when it renders again.
  useEffect(() => () => eventBus.emit('yearEndPointsGoBack'), []);
  // There is no group before the first load, hence `?.` here and the fixed dates as a fallback for
  // the subtitle.
  const { actTime } = settingsOf<{ actTime: string }>(feed.data?.group);

  // The step is called inside `run`, not before it, so that no request starts until `run` decides
  // to call it. The progress cover then lasts as long as the step's promise.
  const covered = (step: () => Promise<Dialog | undefined | void>) =>
    run(() => screen.withProgress('', step()));
  // Without a `userMissionId` no request is made and the result is undefined; `== null` catches
  // null as well. The key for `once` holds the mission id, so takes of different tickets don't
  // share one.
  const takeTicket = async ({ missionId, userMissionId }: Omit<PrizeHolder, 'missionGroupCode'>) =>
    userMissionId == null
      ? undefined
      : feed.justDone.once(`take ${missionId}`, () =>
          takePrizeByUserMisId({ missionId, userMissionId }),
        );

  // With a price of 30, a balance of 29 gives a message and no dialog, and a balance of 30 opens
  // it.
  const offer = (ticket: Mission, points: number) => {
    const reason = shortage(ticket, points);
    if (reason) toastUtil.message(reason);
    else open({ kind: 'exchange', ticket });
  };
  const buy = ({ missionId }: Mission) =>
    covered(async () => {
      // `takeTicket` is handed over as the step that takes what has been bought, under the same
      // `once` key as a take from the tile.
      const bought = await exchange(feed, { missionGroupCode: TICKETS, missionId }, takeTicket);
      // Waiting for the reload keeps the progress cover up until the new status is in, so the tile
      // doesn't offer the same exchange again in between. If nothing was bought, the dialog stays
      // open.
      await bought?.reloaded;
      if (bought) close();
    });
  const take = (ticket: PrizeHolder) =>
    covered(async () => {
      // An empty result means that nothing was taken, so the data on screen still hold and no
      // reload is needed.
      if (await takeTicket(ticket)) await feed.reload();
    });

  // The ticket panel is left out when the group has no missions. The exchange dialog needs two
  // things at once: that it was opened, and that the latest status still offers an exchange. It
  // can therefore vanish after a reload before `close` is called.
  return (
    <CampaignPage
      theme={themes.yearEnd}
      scene={{ uri: imgs.yearEndPoints.headerBg }}
      subtitle={actTime || '2025年12月10日-12月31日'}
      feed={feed}
    >
      {({ points, lottery, group, status }) => (
        <>
          <BalancePanel points={points} group={group} />
          <SpendingPanel lottery={lottery} />
          {missionsOf(group).length > 0 && (
            <TicketsPanel
              group={group}
              status={status}
              onExchange={(ticket) => offer(ticket, points)}
              onTake={take}
            />
          )}
          <DrawnPanel status={status} onShow={(prize) => covered(() => codeOfCopy(prize))} />
          <RulesPanel html={group.groupRoleDesc} />
          {/* A load may have found the ticket paid. */}
          {shown?.kind === 'exchange' && ticketOffer(shown.ticket, status).does === 'exchange' && (
            <ExchangeDialog
              price={priceOf(shown.ticket)}
              onConfirm={() => buy(shown.ticket)}
              onClose={close}
            />
          )}
          {shown?.kind === 'code' && <PlainCodeModal code={shown.code} onClose={close} />}
        </>
      )}
    </CampaignPage>
  );
}

function BalancePanel({ points, group }: Pick<YearEnd, 'points' | 'group'>) {
  // `actNote` may be missing or empty in the settings; the `!!` below keeps an empty string from
  // being rendered outside a `Text`.
  const { actNote } = settingsOf<{ actNote: string }>(group);
  return (
    <Panel title="我的积分余额">
      <Accent style={texts.total}>{points}</Accent>
      {!!actNote && <Text style={[texts.note, texts.centred]}>{actNote}</Text>}
    </Panel>
  );
}

interface DrawnProps extends Pick<YearEnd, 'status'> {
  onShow: (prize: Prize) => Promise<void>;
}

/** What the extra draw has given. */
function DrawnPanel({ status, onShow }: DrawnProps) {
  // Nothing is drawn until the group's draw has given a prize, so the panel appears by itself
  // after a reload.
  const drawn = drawnPrize(status);
  if (!drawn) return null;
  const { prize, waits } = drawn;
  return (
    <Panel title="我的奖品">
      <PrizeBlock
        picture={prize.imgUrl}
        name={prize.prizeName}
        badge={{
          label: waits ? '领取奖品' : '已领取',
          disabled: !waits,
          onPress: () => onShow(prize),
        }}
      />
    </Panel>
  );
}
