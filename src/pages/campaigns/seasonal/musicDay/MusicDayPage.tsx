/*
 * Runs a campaign of two steps, a commemorative ticket to claim and a prize draw to enter. The
 * campaign feed loads the group and the user's status, and missions and entries are paired by
 * position. Each step goes through finish, which reports the mission if that is still to be done,
 * before it claims the ticket or opens the draw. StepButton chooses between the action and its
 * finished look, and the feed and dialog state are shared by both steps.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Prize, UserMissionStatus } from '@/api/missionRecords';
import { numberOf, type Numeric } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { RunStatus } from '@/missions/codes';
import { isNoGroup, picturesOf, settingsOf } from '@/missions/groups';
import { loadGroup } from '@/missions/loadGroup';
import { s } from '@/utils/scaleSize';

import { OfflinePrizeCodeModal } from '../../kit/dialogs/OfflinePrizeCodeModal';
import { entriesOf, missionsOf, runStatusOf } from '../../kit/groupView';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Inset, Panel } from '../../kit/looks/Panel';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { reportOnce, type CodeDialog } from '../../kit/prizeActions';
import { useCampaign } from '../../kit/useCampaign';
import { useCampaignDialog } from '../../kit/useCampaignDialog';
import { texts } from '../../kit/looks/texts';
import { openDraw } from '../parts/openDraw';
import { RulesPanel } from '../../kit/looks/RulesPanel';
import { claim } from '../parts/claims';
import { WonPrizePanel } from '../parts/WonPrizePanel';
import { themes } from '../themes';

const GROUP = 47;

/** A ticket and a draw: the first two missions, and the first two entries. */
export function MusicDayPage() {
  const feed = useCampaign({ load: () => loadGroup(GROUP) });
  const { shown, close, run } = useCampaignDialog<CodeDialog>(feed.reload);
  const screen = useScreenLife();

  /** Reports a mission that has yet to be done. Says whether it is done by now. */
  const finish = async (entry: UserMissionStatus) =>
    runStatusOf(entry) !== RunStatus.notDone ||
    feed.justDone.has(`report ${entry.missionId}`) ||
    !!(await reportOnce(feed.justDone, { missionGroupCode: GROUP, missionId: entry.missionId }));

  // finish has to succeed before the claim. It passes at once if the entry is past notDone or its
  // report is already noted in justDone, which covers an entry loaded before that report;
  // otherwise it reports now.
  const claimTicket = (entry: UserMissionStatus) =>
    run(async () => {
      if (!(await finish(entry))) return undefined;
      const outcome = await claim(feed, entry);
      // Any outcome but a reward is handed back to run, including none at all; a reward gets a
      // toast instead.
      if (outcome?.kind !== 'reward') return outcome;
      return screen.leave(() => toastUtil.success('领取成功'));
    });

  const draw = (entry: UserMissionStatus, chance: Prize | undefined, missionGroupCode: Numeric) =>
    run(async () => {
      // The draw's address is checked first, so the mission isn't reported when there is no page
      // to open.
      if (!chance?.viewUrl || !(await finish(entry))) return;
      screen.leave(() => openDraw(chance, { missionGroupCode }));
    });

  return (
    <CampaignPage
      theme={themes.musicDay}
      scene={imgs.musicDay.dbj}
      feed={feed}
      isNone={({ group }) => isNoGroup(group)}
    >
      {({ group, status }) => {
        // `tital` is the key as the settings are read; respelling it here alone would leave the
        // introduction empty.
        const { tital, desc } = settingsOf<{ tital: string; desc: string }>(group);
        // Order matters: the first mission and first entry are the ticket, the second ones the
        // draw. Nothing here matches them by id.
        const [ticketMission, lotteryMission] = missionsOf(group);
        const [ticket, lottery] = entriesOf(status);
        // The draw's first prize serves twice: its raffleDetail lists what can be won, and its
        // viewUrl says whether the draw can be opened.
        const chance = lotteryMission?.missionPrizes?.[0];
        // A step's box appears if either its mission or its entry exists, but StepButton draws
        // nothing without an entry, so a picture can stand there alone. The won prize waits until
        // the draw's status is past toTake and a prize list has come.
        return (
          <>
            <Panel title="音乐广播介绍">
              <Text style={texts.plain}>{tital}</Text>
            </Panel>
            <Panel title="活动介绍">
              <Text style={texts.plain}>{desc}</Text>
              {(ticketMission || ticket) && (
                <Inset>
                  <SquarePicture picture={picturesOf(ticketMission)[0]} size={s(120)} />
                  <StepButton entry={ticket} label="领取数字纪念票" onPress={claimTicket}>
                    <CampaignPill
                      label="已领取"
                      tone="outline"
                      size="large"
                      onPress={() => routerHelper.navigate('CollectionHallPage')}
                    />
                  </StepButton>
                </Inset>
              )}
              {(chance || lottery) && (
                <Inset>
                  <RafflePrizes prizes={chance?.raffleDetail ?? []} />
                  <StepButton
                    entry={lottery}
                    label="去抽奖"
                    onPress={(entry) => draw(entry, chance, status.missionGroupCode ?? GROUP)}
                  >
                    <CampaignPill label="已抽奖" tone="grey" size="large" />
                  </StepButton>
                </Inset>
              )}
            </Panel>
            {runStatusOf(lottery) > RunStatus.toTake && lottery?.prizeVoList && (
              <WonPrizePanel prize={lottery.prizeVoList[0]} run={run} />
            )}
            <RulesPanel html={group.groupRoleDesc} keepsPictures />
            {shown && <OfflinePrizeCodeModal code={shown.code} onClose={close} />}
          </>
        );
      }}
    </CampaignPage>
  );
}

interface StepProps {
  /**
   * Undefined when the status holds no entry at this step's position.
   */
  entry?: UserMissionStatus;
  label: string;
  onPress: (entry: UserMissionStatus) => Promise<void>;
  /** Stands in its place once the step is done. */
  children: ReactNode;
}

function StepButton({ entry, label, onPress, children }: StepProps) {
  const state = numberOf(entry?.runStatus);
  // Written as a negated range so that NaN, which fails every comparison, is turned away with the
  // statuses outside it.
  if (!entry || !(state >= RunStatus.notDone && state <= RunStatus.noneLeft)) return null;
  // Past toTake the step is over, so the children replace the button. Up to and including toTake
  // it can still be pressed.
  if (state > RunStatus.toTake) return children;
  return <CampaignPill label={label} size="large" onPress={() => onPress(entry)} />;
}

/**
 * Each picture is labelled with its prize's name, or a general word for a prize if it has none,
 * since no visible text names it. Keys are positions, so two identical prizes don't clash.
 */
const RafflePrizes = ({ prizes }: { prizes: Prize[] }) => (
  <View style={[texts.middleRow, { flexWrap: 'wrap' }]}>
    {prizes.map(({ imgUrl, prizeName }, at) => (
      <View key={at} role="img" aria-label={prizeName ?? '奖品'} accessible>
        <SquarePicture picture={imgUrl} size={s(64)} />
      </View>
    ))}
  </View>
);
