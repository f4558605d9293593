/*
 * Builds the warm winter check-in page: progress, a card for each mission, the rewards, the rules
 * and the dialogs. `useCampaign` runs `plan`, which gives the group with the user's status and, in
 * `found`, where the user is. `cardOf` turns these into the cards, and a press runs `checkIn` with
 * the same `found`. Acts from cards, rewards and dialogs all go through one `run`, and those that
 * have something to show resolve to a dialog. `justDone` is shared by them all, so that steps
 * taken in one place are known in the others.
 */
import { View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { isNoGroup } from '@/missions/groups';

import { OfflinePrizeCodeModal } from '../kit/dialogs/OfflinePrizeCodeModal';
import { PrizeRewardModal } from '../kit/dialogs/PrizeRewardModal';
import { litCount, missionsOf } from '../kit/groupView';
import { Accent } from '../kit/looks/Accent';
import { CampaignPage } from '../kit/looks/CampaignPage';
import { Panel } from '../kit/looks/Panel';
import { ThemedBar } from '../kit/looks/ThemedBar';
import { RulesPanel } from '../kit/looks/RulesPanel';
import { texts } from '../kit/looks/texts';
import { MissionCard } from '../kit/missions/MissionCard';
import { takeLitPrize, type PrizeDialog } from '../kit/prizeActions';
import { useCampaign } from '../kit/useCampaign';
import { useCampaignDialog } from '../kit/useCampaignDialog';

import { cardOf, checkIn, plan, type CheckInCard } from './checkIn';
import { WarmWinterLightUpModal, WarmWinterMissionInfoModal } from './missionDialogs';
import { askCode } from './rewards';
import { RewardZone } from './RewardZone';
import { theme } from './theme';

/**
 * `info` is opened directly by a card; the other kinds come from acts that report or take prizes.
 */
type Dialog = PrizeDialog | { kind: 'info'; mission: Mission };

/**
 * The first row is read out as a single item, such as "打卡进度 3/7". The second row is hidden from
 * screen readers because it shows the same progress as a picture.
 */
const WarmWinterProgressBar = ({ num, total }: { num: number; total: number }) => (
  <Panel>
    <View style={texts.row} accessible>
      <Text style={[texts.strong, texts.fill]}>打卡进度</Text>
      <Accent>{`${num}/${total}`}</Accent>
    </View>
    <View style={texts.row} aria-hidden>
      <Text style={texts.note}>开始</Text>
      <ThemedBar done={num} total={total} track={colors.line} />
      <Text style={texts.note}>完成</Text>
    </View>
  </Panel>
);

/**
 * Extends `CheckInCard`, so the result of `cardOf` can be spread straight into the card.
 */
interface CardProps extends CheckInCard {
  name: string;
  onCheckIn: () => Promise<void>;
  onRead: () => void;
}

/**
 * `state` decides everything but the picture: done lights the card, tags it and offers the words
 * to read, open offers the check-in, and locked shows a grey label. With no state there is neither
 * tag nor control.
 */
function WarmWinterCheckInCard({ name, picture, state, onCheckIn, onRead }: CardProps) {
  // `as const` keeps each `tone` a literal type, which the control's props need; as a plain string
  // it would be too wide.
  const controls = {
    open: { label: '打卡', name: `打卡，${name}`, onPress: onCheckIn },
    locked: { label: '待解锁', tone: 'grey' },
    done: { label: '查看寄语', name: `查看寄语，${name}`, tone: 'outline', onPress: onRead },
  } as const;
  const isDone = state === 'done';
  return (
    <MissionCard
      {...{ name, picture }}
      isWide
      isLit={isDone}
      tag={isDone ? '打卡成功' : undefined}
      control={state && controls[state]}
    />
  );
}

/** Check-ins at one point of the city, or one a day from anywhere, each with its reward. */
export function WarmWinterPage() {
  const feed = useCampaign(plan);
  // `found` is undefined until the user's place has been surveyed. Cards not yet done then show as
  // locked, since `cardOf` gets no mode.
  const { found, reload, justDone } = feed;
  // One `shown` value holds the dialog, so opening another replaces it and two are never up
  // together.
  const { shown, open, close, run } = useCampaignDialog<Dialog>(reload);
  // A total of 0 is raised to 1, so an empty group shows 0/1 and the bar has no zero to divide by.
  // The light-up dialog takes its prize with the status of the latest data, not that of the moment
  // it opened, and whatever the take resolves to goes through `run` in its turn.
  return (
    <CampaignPage
      theme={theme}
      scene={{ uri: imgs.warmWinter.dbj }}
      subtitle="一路有你 温暖同行"
      feed={feed}
      isNone={({ group }) => isNoGroup(group)}
    >
      {(data) => (
        <>
          <WarmWinterProgressBar
            num={litCount(data.status)}
            total={missionsOf(data.group).length || 1}
          />
          <Panel title="打卡专区">
            {missionsOf(data.group).map((mission) => (
              <WarmWinterCheckInCard
                key={mission.missionId}
                name={mission.missionName ?? ''}
                {...cardOf(mission, data, found?.mode)}
                onCheckIn={() => run(() => checkIn(justDone, mission, found))}
                onRead={() => open({ kind: 'info', mission })}
              />
            ))}
          </Panel>
          <RewardZone {...data} run={(act) => run(() => act(justDone))} />
          <RulesPanel html={data.group.groupRoleDesc} keepsPictures />

          {shown?.kind === 'info' && (
            <WarmWinterMissionInfoModal mission={shown.mission} onClose={close} />
          )}
          {shown?.kind === 'litUp' && (
            <WarmWinterLightUpModal
              mission={shown.mission}
              onTake={() => run(() => takeLitPrize(justDone, shown.mission, data.status, askCode))}
              onClose={close}
            />
          )}
          {shown?.kind === 'reward' && (
            <PrizeRewardModal prize={shown.prize} title="恭喜获得" showsPicture onClose={close} />
          )}
          {shown?.kind === 'code' && <OfflinePrizeCodeModal code={shown.code} onClose={close} />}
        </>
      )}
    </CampaignPage>
  );
}
