/*
 * Shows the charm challenge and locks what depends on it until the rider has started. The
 * challenge's own status, found among the tasks, yields two flags: waits offers the start button
 * and disables the task buttons, runs enables the links to charm and rank. The figures come from
 * the ranking group instead. Starting and inviting are left to the callbacks; the other buttons
 * navigate from here.
 */
import { View } from 'react-native';

import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import { numberOf, type Numeric } from '@/api/numeric';
import { myConfig } from '@/app/config';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { RunStatus } from '@/missions/codes';
import { picturesOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { missionsOf } from '../../kit/groupView';
import { Inset } from '../../kit/looks/Panel';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { CampaignPill, type CampaignPillProps } from '../../kit/looks/CampaignPill';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';

import { CHALLENGE, challengeOf, charmText, scoreOf, type Charm } from './charm';
import { GroupPanel } from './GroupPanel';

interface Props extends Pick<Charm, 'tasks' | 'ranking'> {
  /**
   * Gets the rider's status entry of the challenge, not the mission itself.
   */
  onStart: (challenge: UserMissionStatus) => Promise<void>;
  onInvite: (task: Mission) => Promise<void>;
}

const openCrowdfunding = () =>
  routerHelper.navigate({
    name: 'WebViewPage',
    params: { uri: myConfig.request.crowdFundUrl, title: '公交众筹' },
  });

/** The challenge, the rider's standing in it, and the tasks that earn charm. */
export function ChallengePanel({ tasks, ranking, onStart, onInvite }: Props) {
  // May be missing, so the start button below asks for the entry as well as for waits.
  const challenge = challengeOf(tasks);
  const state = numberOf(challenge?.runStatus);
  const waits = state === RunStatus.notDone;
  // Every status above notDone counts, so the figures stay open after the challenge has moved on
  // from its first running state.
  const runs = state > RunStatus.notDone;
  const { litPoints, rankingNo } = scoreOf(ranking.status);

  // Builds a link with its figure. While the challenge runs, 30 points give the label "我的魅力值30 >"
  // and the name without the arrow; before that the label shows "-" and the link is disabled. A
  // figure missing during the run leaves its place blank.
  const standing = (
    label: string,
    figure: Numeric | null | undefined,
    route: 'MyCharmPage' | 'MyLeaderboardPage',
  ) => (
    <CampaignPill
      label={`${label}${runs ? (figure ?? '') : '-'} >`}
      name={`${label}${runs ? (figure ?? '') : ''}`}
      tone="outline"
      disabled={!runs}
      onPress={() => routerHelper.navigate(route)}
    />
  );
  // Picks the button by mission code. A code that is not listed gives undefined, and the task's
  // row then has no button.
  const buttonOf = (task: Mission): CampaignPillProps | undefined =>
    ({
      yxLightsB: { label: '去乘车', onPress: () => routerHelper.navigate('RideCodePage') },
      appShareFriend: { label: '去邀请', onPress: () => onInvite(task) },
      cfOrder: { label: '去购买', onPress: openCrowdfunding },
    })[task.missionCode ?? ''];

  return (
    <GroupPanel title="魅力挑战" group={tasks.group}>
      {challenge && waits && (
        <CampaignPill label="开启挑战" size="large" onPress={() => onStart(challenge)} />
      )}
      {runs && <Accent style={[texts.strong, texts.centred]}>挑战进行中</Accent>}
      <View style={[texts.middleRow, { flexWrap: 'wrap' }]}>
        {standing('我的魅力值', litPoints, 'MyCharmPage')}
        {standing('我的排名', rankingNo, 'MyLeaderboardPage')}
      </View>
      {missionsOf(tasks.group)
        .filter(({ missionCode }) => missionCode !== CHALLENGE)
        .map((task) => (
          <Task key={task.missionId} task={task} button={buttonOf(task)} disabled={waits} />
        ))}
    </GroupPanel>
  );
}

/**
 * The disabled prop stands after the spread of button, so the panel's lock wins over anything the
 * button brings.
 */
const Task = ({
  task,
  button,
  disabled,
}: {
  task: Mission;
  button?: CampaignPillProps;
  disabled: boolean;
}) => (
  <Inset>
    <View style={texts.row}>
      <SquarePicture picture={picturesOf(task)[0]} size={s(44)} />
      <View style={texts.fill}>
        <Text style={texts.strong}>{task.missionName}</Text>
        <View style={[texts.row, { gap: s(4) }]}>
          <Mark source={imgs.womenDay.charm_icon} width={s(14)} />
          <Text style={[texts.note, texts.fill]}>{charmText(task)}</Text>
        </View>
      </View>
      {button && <CampaignPill {...button} disabled={disabled} />}
    </View>
  </Inset>
);
