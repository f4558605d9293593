/*
 * Shows one daily mission with its reward, its action and the rider's progress. The mission
 * supplies the name and the reward, while the rider's entry decides the button and the bar. The
 * card keeps no state: taps go out through onRules and onAct, and the outcome comes back as new
 * props.
 */
import { StyleSheet, View } from 'react-native';

import type { Mission, Prize, UserMissionStatus } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { PillButton } from '@/components/Pill';
import { ProgressBar } from '@/components/ProgressBar';
import { Text } from '@/components/Text';
import { PrizeType, RunStatus } from '@/missions/codes';
import { progressOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { looks } from '../parts/looks';

import { TaskCard } from './TaskCard';

interface Props {
  title: string;
  mission: Mission;
  entry: UserMissionStatus | undefined;
  /** The rider's state has come, with an entry or without. */
  hasStatus: boolean;
  onRules: () => Promise<void>;
  /**
   * One callback serves both actions, so the receiver has to look at the entry's status to tell
   * doing from taking.
   */
  onAct: () => Promise<void>;
}

const DOT = { source: imgs.doubleBus.dot, width: s(14) };

/**
 * Lists the statuses in which the rider can act. One that is missing here turns the button pale
 * and disabled, with the text 明天再来.
 */
const ACTIONS: Record<string, string> = {
  [RunStatus.notDone]: '去完成',
  [RunStatus.toTake]: '去领取',
};

export function DayTaskCard({ title, mission, entry, hasStatus, onRules, onAct }: Props) {
  // Object keys are strings, so the status is turned into one and matches whether it came as a
  // number or as text. Without an entry the key is "undefined", which finds nothing, and the
  // button is disabled.
  const action = ACTIONS[String(entry?.runStatus)];
  // Worked out even without an entry, but drawn only once hasStatus is true, so no progress is
  // claimed before the state has come. With 1 done of 3 the text is 1/3, read out as 已完成1次，共3次.
  const { done, required } = progressOf(entry);
  return (
    <TaskCard title={title} onRules={onRules}>
      <View style={looks.row}>
        <Mark source={imgs.TicketGet.wallet} width={s(44)} />
        <View style={looks.lines}>
          <Text style={looks.name}>{mission.missionName}</Text>
          <Reward prize={mission.missionPrizes?.[0]} />
        </View>
        <PillButton
          text={action ?? '明天再来'}
          disabled={!action}
          tone={action ? 'red' : 'pale'}
          onPress={onAct}
        />
      </View>
      {hasStatus && (
        <View style={styles.progress}>
          <ProgressBar done={done} total={required} length={270} tip={DOT} />
          <Text
            style={looks.note}
            aria-label={`已完成${done}次，共${required}次`}
          >{`${done}/${required}`}</Text>
        </View>
      )}
    </TaskCard>
  );
}

/**
 * Only points and tickets have a picture here, so a prize of another type, or none at all, draws
 * nothing. The order matters: past the second check, whatever is not points must be a ticket.
 */
function Reward({ prize }: { prize: Prize | undefined }) {
  const isPoints = sameCode(prize?.prizeType, PrizeType.points);
  if (!isPoints && !sameCode(prize?.prizeType, PrizeType.ticket)) return null;
  return (
    <View style={styles.reward}>
      <Mark
        source={isPoints ? imgs.integral.integralIcon : imgs.TicketGet.tickets2}
        width={s(16)}
      />
      <Text style={[looks.note, looks.accent]}>{prize?.prizeName}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  reward: { flexDirection: 'row', alignItems: 'center', gap: s(4) },
  progress: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
