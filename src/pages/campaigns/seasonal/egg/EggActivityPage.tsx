/*
 * Runs the egg sign-in campaign, where the rider follows one round of days at a time. A load
 * brings the rounds with the rider's state; one of them is picked and feeds the status panel, the
 * calendar and the won prize. Choosing from the history changes only the local pick, while making
 * up a day reports to the server and reloads. The dialogs and the history button sit beside the
 * page component, inside the same theme.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DayRecord } from '@/api/missionRecords';
import { getUserDoMission } from '@/api/missions';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { isNoGroup, picturesOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { OfflinePrizeCodeModal } from '../../kit/dialogs/OfflinePrizeCodeModal';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Panel } from '../../kit/looks/Panel';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { Themed } from '../../kit/looks/Themed';
import type { CodeDialog } from '../../kit/prizeActions';
import { useCampaign } from '../../kit/useCampaign';
import { useCampaignDialog } from '../../kit/useCampaignDialog';
import { RulesPanel } from '../../kit/looks/RulesPanel';
import { WonPrizePanel } from '../parts/WonPrizePanel';
import { themes } from '../themes';

import {
  activitiesOf,
  countsOf,
  dayCells,
  loadActivities,
  shownActivity,
  stageOf,
} from './activities';
import { DayGrid } from './DayGrid';
import { HistoryActivitiesModal } from './HistoryActivitiesModal';
import { identityStep } from './identityStep';
import { StatusPanel } from './StatusPanel';

export function EggActivityPage() {
  const feed = useCampaign({ load: loadActivities });
  const { shown, open, close, run } = useCampaignDialog<CodeDialog | { kind: 'history' }>(
    feed.reload,
  );
  const screen = useScreenLife();
  const { data } = feed;
  // A choice lasts until the next load.
  const [choice, setChoice] = useState<{ among: unknown; missionId?: number }>();
  // The choice remembers the very data object it was made from. A reload brings another object,
  // the comparison fails, and the pick falls back to the round done today or the first one. The id
  // alone would outlive the load.
  const activity =
    data && shownActivity(data, choice?.among === data ? choice.missionId : undefined);
  // The prize shows only for a completed round, so a round still waiting for its draw does not
  // offer it here.
  const prize = activity && stageOf(activity)?.isCompleted && activity.entry?.prizeVoList?.[0];
  const [banner] = picturesOf(activity?.mission);

  // The identity step answers with a route, a notice or neither, and each is acted on by itself.
  // The wait is tied to this screen through whileOpen, and what follows goes through leave.
  const verify = async () => {
    const { route, notice } = await screen.whileOpen(identityStep());
    screen.leave(() => {
      if (route) routerHelper.navigate(route);
      if (notice) toastUtil.message(notice);
    });
  };
  // Reached only from the confirm button of offerMakeUp, so a tap on a day never reports at once.
  const makeUp = (record: DayRecord) =>
    run(async () => {
      const send = () => getUserDoMission(record);
      // The key holds the day's finishTime, so different days are reported apart while one day
      // shares one key. The reload follows only a truthy result, and it brings the signed day and
      // the new count of make-ups.
      if (await feed.justDone.once(`report ${record.finishTime}`, send)) await feed.reload();
    });
  // The count comes from the round on show; without a round, the empty object gives 0. Cancelling
  // has no handler and leaves everything as it is.
  const offerMakeUp = (record: DayRecord) =>
    screen.ask({
      title: '提示',
      content: `您当前剩余 ${countsOf(activity ?? {}).makeUps} 次补签次数，您确定补签操作吗？`,
      buttons: [{ text: '取消' }, { text: '确定', primary: true, onPress: () => makeUp(record) }],
    });

  // The theme is set outside CampaignPage because the history button and both dialogs are its
  // siblings and would not get it from inside.
  return (
    <Themed value={themes.egg}>
      <CampaignPage
        theme={themes.egg}
        scene={banner ? { uri: banner } : imgs.seriesActivities.dbj}
        subtitle={activity?.mission?.missionName ?? undefined}
        feed={feed}
        isNone={({ group }) => isNoGroup(group)}
      >
        {({ group }) => (
          <>
            <StatusPanel activity={activity} onVerify={verify} />
            <Panel title="签到日历">
              <DayGrid cells={activity ? dayCells(activity) : []} onMakeUp={offerMakeUp} />
            </Panel>
            {prize && <WonPrizePanel prize={prize} run={run} />}
            <RulesPanel html={group.groupRoleDesc} keepsPictures />
          </>
        )}
      </CampaignPage>
      <View style={styles.history}>
        <CampaignPill label="历史活动" tone="outline" onPress={() => open({ kind: 'history' })} />
      </View>
      <HistoryActivitiesModal
        visible={shown?.kind === 'history'}
        activities={data ? activitiesOf(data) : []}
        onChoose={({ entry }) => {
          // Data is stored with the id so that the check above can tell whether the choice still
          // belongs to this load. A choice without an entry has no id and leads to the default
          // round.
          setChoice({ among: data, missionId: entry?.missionId });
          close();
        }}
        onClose={close}
      />
      {shown?.kind === 'code' && (
        <OfflinePrizeCodeModal code={shown.code} hasBanner onClose={close} />
      )}
    </Themed>
  );
}

const styles = StyleSheet.create({
  /** Below the page, so that it never covers a day. */
  history: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: s(12),
    paddingVertical: s(8),
    backgroundColor: themes.egg.ground,
  },
});
