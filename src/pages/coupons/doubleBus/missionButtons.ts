import type { Prize } from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { PrizeType, RunStatus, TakeStatus } from '@/missions/codes';

export type MissionAction =
  'tellNotBought' | 'ride' | 'draw' | 'take' | 'openHall' | 'pickUp' | 'openPrizePage';

export interface MissionButton {
  text: string;
  tone: 'red' | 'grey';
  action?: MissionAction;
}

type Status = Numeric | null | undefined;

const red = (text: string, action?: MissionAction): MissionButton => ({
  text,
  tone: 'red',
  action,
});
const grey = (text: string, action?: MissionAction): MissionButton => ({
  text,
  tone: 'grey',
  action,
});

/** The buttons for `runStatus` 0, 1 and so on; `beyond` for all higher ones. Unknown has none. */
const table =
  (buttons: MissionButton[], beyond?: MissionButton) =>
  (runStatus: Status): MissionButton | undefined => {
    const code = Number(runStatus ?? NaN);
    return code >= buttons.length ? beyond : buttons[code];
  };

const untaken = [grey('去领取', 'tellNotBought'), red('去领取', 'take')];

/** Red also while nothing is known: the ride codes tell the rest. */
export const ticketButton = (runStatus: Status): MissionButton =>
  sameCode(runStatus, RunStatus.notDone)
    ? grey('使用畅行票', 'tellNotBought')
    : red('使用畅行票', 'ride');

/** By the status of the whole group. */
export const lotteryButton = table([
  grey('去抽奖'),
  red('去抽奖', 'draw'),
  grey('已抽奖'),
  grey('已抽奖'),
  grey('活动结束'),
]);

export const stationButton = table(untaken, red('去查看', 'openHall'));

export const timedButton = table(
  [...untaken, red('去领取', 'pickUp'), red('已领取')],
  grey('已领完'),
);

export function groupPrizeButton({ prizeType, takeStatus }: Prize): MissionButton | undefined {
  const has = (status: number) => sameCode(takeStatus, status);
  if (sameCode(prizeType, PrizeType.page)) {
    return has(TakeStatus.collected) ? undefined : red('去领取', 'openPrizePage');
  }
  if (!sameCode(prizeType, PrizeType.gift)) return undefined;
  if (has(TakeStatus.waiting)) return red('去查看', 'pickUp');
  return has(TakeStatus.noneLeft) ? grey('已领完') : undefined;
}

/** The chance was won in another way: the rides count no more. */
export const areRidesMoot = (group: Status, rides: Status): boolean =>
  !sameCode(group, RunStatus.notDone) && sameCode(rides, RunStatus.notDone);
