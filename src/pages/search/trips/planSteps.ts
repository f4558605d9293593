import type { Numeric } from '@/api/numeric';
import type { TransferLeg, TransferPlan } from '@/api/tripRecords';
import { formatDistance } from '@/utils/formatDistance';

export interface RideChip {
  text: string;
  isMetro: boolean;
}

/** One thing after the other: a walk, or a ride on a line. */
type TripStep = 'walk' | RideChip;

export const legsOf = (plan: TransferPlan): TransferLeg[] => plan.transferResult ?? [];

export const isWalked = (metres?: Numeric | null): boolean => Number(metres ?? 0) > 0;

export const minutes = (time?: Numeric | null): string => `${Number(time ?? 0)}分钟`;

const afterFirst = (text: string, sign: string) => text.split(sign).slice(1).join(sign);

export const isMetro = ({ lineName }: TransferLeg): boolean =>
  afterFirst(lineName ?? '', '[') === '地铁线]';

/** The line as riders call it. */
function rideChip(leg: TransferLeg): RideChip {
  const [name = ''] = (leg.lineName ?? '').split('(');
  const isNamed = isMetro(leg) || name.endsWith('路');
  return { text: isNamed ? name : `${name}路`, isMetro: isMetro(leg) };
}

export function stepsOf(plan: TransferPlan): TripStep[] {
  const legs = legsOf(plan);
  const steps = legs.flatMap((leg): TripStep[] => [
    ...(isWalked(leg.startWalkNum) ? (['walk'] as const) : []),
    ...(leg.lineUuid ? [rideChip(leg)] : []),
  ]);
  return isWalked(legs.at(-1)?.attainWalkNum) ? [...steps, 'walk'] : steps;
}

/** How far a plan is on foot and on wheels. */
export const effortOf = ({ walkNum, acrossNum }: TransferPlan): string =>
  `步行${formatDistance(walkNum ?? 0)} · ${Number(acrossNum ?? 0)}站`;

/** Whether changing to this line costs less. The offers name lines by their bare numbers. */
export const isDiscounted = ({ text }: RideChip, hasDiscount: (lineNum: string) => boolean) =>
  text.endsWith('路') && hasDiscount(text.slice(0, -1));

/** All that a plan's card shows, for the ear. */
export const spokenPlan = (plan: TransferPlan): string =>
  [
    minutes(plan.time),
    effortOf(plan),
    ...stepsOf(plan).map((step) => (step === 'walk' ? '步行' : step.text)),
  ].join('，');
