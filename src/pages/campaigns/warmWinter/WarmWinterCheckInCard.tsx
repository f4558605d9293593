/*
 * Draws the card of one check-in mission from the picture and state that `cardOf` worked out, and
 * passes presses on to its caller.
 */
import { MissionCard } from '../kit/missions/MissionCard';

import type { CheckInCard } from './checkIn';

interface Props extends CheckInCard {
  name: string;
  onCheckIn: () => Promise<void>;
  onRead: () => void;
}

export function WarmWinterCheckInCard({ name, picture, state, onCheckIn, onRead }: Props) {
  // Keyed by the card's states, so a new state needs an entry here. `locked` has no `onPress`, and
  // a card without a state gets no control at all.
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
