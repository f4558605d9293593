/*
 * Puts the goddess-day screen together from one feed and one actions object. The feed holds what
 * has been loaded, the page observes its state, and the panels receive that state along with the
 * actions and a maker of load states. Picking a skin and typing a code write straight into the
 * feed, where the actions later read them. Dialogs take one route: whoever calls `open` sets
 * `shown`, and its `kind` decides which modal is drawn.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useReload } from '@/app/useReload';
import { imgs } from '@/assets/imgs';
import { campaignLine } from '@/components/HotlineModal';
import type { Loadable } from '@/components/loaded/useLoad';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import type { Group } from '@/missions/groups';
import { Hotline } from '@/pages/points/wallet/Hotline';
import { formatTime } from '@/utils/formatTime';
import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import { CampaignPage } from '../kit/looks/CampaignPage';
import { Panel, partsOf } from '../kit/looks/Panel';
import { RulesPanel } from '../kit/looks/RulesPanel';
import { texts } from '../kit/looks/texts';
import { useCampaignDialog } from '../kit/useCampaignDialog';

import { GoodsPanel, OddsPanel, OrdersPanel } from './boxPanels';
import { GoddessActions, type GoddessDialog } from './GoddessActions';
import {
  ErliuGoddessPrizeAnimationModal,
  ErliuGoddessPrizeModal,
  ErliuGoddessShareModal,
  ErliuGoddessSkinResultModal,
} from './goddessDialogs';
import { GoddessFeed } from './GoddessFeed';
import { HelpCodePanel, InvitedPanel } from './helpPanels';
import { SkinCard } from './SkinCard';
import { theme } from './theme';

/**
 * Spreads the shared line into a new object, so the topic and caption set here do not reach its
 * other users.
 */
const HOTLINES = [{ ...campaignLine, topic: '服务时间', caption: '活动热线' }];

/**
 * Built once outside the component, so React gets the same element at each render and need not
 * draw it anew.
 */
const hotline = <Hotline title="活动热线" picture={imgs.common.hdrx_tips} lines={HOTLINES} />;

function WindowPanel({ of, group }: { of: Loadable<unknown>; group?: Group }) {
  // Start comes before end, since the two are joined in this order, as in 2026年03月01日-2026年03月08日.
  const days = [group?.actStartTime, group?.actEndTime].map((time) =>
    formatTime(time, 'YYYY年MM月DD日'),
  );
  return (
    <Panel title="活动时间" of={of}>
      <Text style={[texts.plain, texts.centred]}>{days.join('-')}</Text>
    </Panel>
  );
}

/** Goddess day: free skins for the ride code, and blind boxes for those whom friends help. */
export function ErliuGoddessDayPage() {
  const feed = useCloseable(() => new GoddessFeed());
  const { shown, open, close } = useCampaignDialog<GoddessDialog>(feed.init, []);
  // Needs both the feed and `open`, so it has to come after them.
  const actions = useCloseable(() => new GoddessActions(feed, open));
  const state = useObserved(feed.state);

  useEffect(() => feed.open(), [feed]);
  // A guest's load would open the login page that they have just left.
  useReload(() => feed.init(), { needsLogin: true });

  // The panels share one loading flag and one way to reload; what differs is the value each passes
  // to `part`.
  const part = partsOf(state.isLoading, feed.init);
  const own = { state, actions, part };
  // Undefined until the rules have loaded, which is why the panels below take it as optional.
  const group = state.activityRulesData;
  const { dbj, prize_gif } = imgs.erliuGoddessDay;
  return (
    <CampaignPage theme={theme} scene={{ uri: dbj }} subtitle="换新装 拆盲盒" floating={hotline}>
      <WindowPanel of={part(group)} group={group} />
      <SkinCard {...own} onPick={(skin) => feed.state.set({ isSelectedSkinNow: skin })} />
      <GoodsPanel {...own} />
      <OrdersPanel {...own} onView={(box) => open({ kind: 'prize', box })} />
      <InvitedPanel {...own} />
      <HelpCodePanel {...own} onType={(inviteCode) => feed.state.set({ inviteCode })} />
      <OddsPanel />
      <RulesPanel html={group?.groupRoleDesc} />
      {/* Loaded ahead, so that it plays as soon as a box is opened. */}
      <RemoteImage source={prize_gif} style={styles.preloaded} />

      {shown?.kind === 'skin' && (
        <ErliuGoddessSkinResultModal isBarred={shown.isBarred} onClose={close} />
      )}
      {shown?.kind === 'invite' && (
        <ErliuGoddessShareModal invitation={shown.invitation} onClose={close} />
      )}
      {shown?.kind === 'opening' && <ErliuGoddessPrizeAnimationModal />}
      {shown?.kind === 'prize' && <ErliuGoddessPrizeModal box={shown.box} onClose={close} />}
    </CampaignPage>
  );
}

/**
 * The picture has to be mounted to load, so it is made transparent and one unit high rather than
 * left out.
 */
const styles = StyleSheet.create({
  preloaded: { width: 100, height: 1, opacity: 0 },
});
