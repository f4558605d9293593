import { Refusal } from '../refusal';
import type { Riders } from '../Riders';

import type { PrizeData, Visit } from './GroupData';
import { ledgerOf, PRIZE, RUN, TAKE, type MissionRecord, type WonPrize } from './Ledger';
import { changePoints } from './pointsAccount';

/** These are not over with being taken: they are picked up, drawn or opened. */
const LASTING: number[] = [PRIZE.gift, PRIZE.chance, PRIZE.page];

function issue(won: WonPrize, visit: Visit): void {
  const { prize } = won;
  if (ledgerOf(visit.riders).copiesOf(prize).length >= (prize.stock ?? Infinity)) {
    won.takeStatus = TAKE.noneLeft;
    return;
  }
  won.isIssued = true;
  won.takeStatus = LASTING.includes(prize.prizeType) ? TAKE.waiting : TAKE.over;
  changePoints(visit, prize.points ?? 0, prize.prizeName);
  prize.onTake?.(visit);
}

const waitsAtCounter = ({ prize, takeStatus, isIssued }: WonPrize) =>
  !!isIssued && prize.prizeType === PRIZE.gift && takeStatus === TAKE.waiting;

function statusAfterTaking({ won }: MissionRecord): number {
  if (won.some(waitsAtCounter)) return RUN.toPickUp;
  const isEmptyHanded = won.length > 0 && won.every(({ isIssued }) => !isIssued);
  return isEmptyHanded ? RUN.noneLeft : RUN.taken;
}

/** Gives the record with that prize alone. */
function takeAlone(won: WonPrize, record: MissionRecord, visit: Visit): MissionRecord {
  if (won.isIssued) throw new Refusal('3109', '奖品已领取');
  issue(won, visit);
  if (record.won.every(({ isIssued }) => isIssued)) record.runStatus = statusAfterTaking(record);
  return { ...record, won: [won] };
}

/** Takes what a record has won; with `choice`, only that one of its prizes. */
export function takePrizes(record: MissionRecord | undefined, visit: Visit, choice?: unknown) {
  if (!record || record.runStatus === RUN.open) throw new Refusal('3108', '任务尚未完成');
  if (record.runStatus === RUN.toPickUp) return record;
  if (record.runStatus === RUN.taken) throw new Refusal('3109', '奖品已领取');
  if (record.runStatus === RUN.toTake) {
    const chosen = record.won.filter(({ prize }) => String(prize.prizeId) === String(choice));
    if (chosen[0]?.prize.isTakenAlone) return takeAlone(chosen[0], record, visit);
    if (chosen.length > 0) record.won = chosen;
    record.won.forEach((won) => issue(won, visit));
    record.runStatus = statusAfterTaking(record);
  }
  if (record.runStatus === RUN.noneLeft) throw new Refusal('3110', '奖品已发完');
  return record;
}

const recordOf = (won: WonPrize, riders: Riders) =>
  ledgerOf(riders).records.find((record) => record.won.includes(won));

export const isChance = ({ prize }: WonPrize): boolean => prize.prizeType === PRIZE.chance;

const BLANK: PrizeData = { prizeId: 0, prizeType: PRIZE.nothing, prizeName: '谢谢参与' };

/** Turns a lottery chance into the lottery's next prize. */
export function drawChance(won: WonPrize | undefined, visit: Visit): WonPrize {
  if (!won || !isChance(won)) throw new Refusal('3113', '暂无抽奖机会');
  const { draws: drawn } = ledgerOf(visit.riders);
  const { prizeId, draws = [BLANK] } = won.prize;
  const turn = drawn.get(prizeId) ?? 0;
  drawn.set(prizeId, turn + 1);
  Object.assign(won, { prize: draws[turn % draws.length], isDrawn: true, isIssued: false });
  issue(won, visit);
  const record = recordOf(won, visit.riders);
  // A group's chance is used up by the draw, whatever came of it.
  if (record) record.runStatus = record.missionId ? statusAfterTaking(record) : RUN.taken;
  return won;
}

/** For other services: a gift outside of any mission, ready to be picked up. */
export function awardGift(prize: PrizeData, visit: Visit, onCollected: () => void): WonPrize {
  const won = Object.assign(ledgerOf(visit.riders).award(visit.rider, prize), { onCollected });
  issue(won, visit);
  return won;
}

export const pickUpCode = ({ userPrizeId }: WonPrize): string => `CGLP${userPrizeId}`;

/** The counter scans a code. Says whether a gift was waiting for it. */
export function handOver(code: unknown, riders: Riders): boolean {
  const won = ledgerOf(riders).won.find((one) => pickUpCode(one) === code);
  if (!won || !waitsAtCounter(won)) return false;
  won.takeStatus = TAKE.over;
  won.onCollected?.();
  const record = recordOf(won, riders);
  if (record) record.runStatus = statusAfterTaking(record);
  return true;
}
