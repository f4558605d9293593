/*
 * Lends a skin for seven days after a claim and makes it permanent after two rides. `barrier`
 * decides who may take part, `catchUp` adds the owner's rides, and `skinTerms` reads the resulting
 * records to tell how long the skin lasts.
 */
import dayjs from 'dayjs';

import { completeMission, recordsIn } from '../../missions/engine';
import type { GroupData, Visit } from '../../missions/GroupData';
import { RUN } from '../../missions/Ledger';
import { isToday, serverTime } from '../../missions/period';
import { Refusal } from '../../refusal';
import { RUNNING } from '../Campaign';

const [CLAIM, RIDES] = [273, 274];
const RIDES_NEEDED = 2;
const TRIAL_DAYS = 7;

/** -2 until the rider is verified, -1 for the colleague, who is a man. */
function barrier({ rider }: Visit): number | undefined {
  if (!rider.identity) return -2;
  return rider.isStaff ? -1 : undefined;
}

const recordOf = (id: number, visit: Visit) =>
  recordsIn(skinGroup, visit).find(({ missionId }) => missionId === id);

export const skinGroup: GroupData = {
  groupCode: 72,
  groupName: '女神主题皮肤',
  days: RUNNING,
  missions: [
    {
      missionId: CLAIM,
      // A barrier outranks the record, and the record outranks the open state that applies before
      // a claim.
      entry: ([record], visit) => ({ runStatus: barrier(visit) ?? record?.runStatus ?? RUN.open }),
    },
    {
      missionId: RIDES,
      times: RIDES_NEEDED,
      customData: ([record]) => `${record?.reports ?? 0}/${RIDES_NEEDED}`,
    },
  ],
  judge(_, visit) {
    // Both codes are non-zero, so a plain truth test is enough here; a barrier of 0 would slip
    // through.
    if (barrier(visit)) throw new Refusal('3121', '您暂不符合领取条件');
  },
  onDone: (record) => void (record.runStatus = RUN.taken),
  // The phone's owner takes a bus every day; nobody else does.
  catchUp(visit) {
    // Without a ride the time is 0, a day long past, so the first ride can count at once after the
    // claim. After that, no ride is added on the day of the last one.
    const lastRide = recordOf(RIDES, visit)?.time ?? 0;
    const rides = visit.rider === visit.riders.owner && !isToday(lastRide, visit.now);
    if (rides && recordOf(CLAIM, visit)) completeMission(skinGroup, RIDES, visit);
  },
};

/** How long the rider has the campaign's skins; nothing before the claim. */
export function skinTerms(visit: Visit) {
  const claim = recordOf(CLAIM, visit);
  if (!claim) return undefined;
  if (recordOf(RIDES, visit)?.runStatus === RUN.taken) return { configType: 2 };
  const end = dayjs(claim.time).add(TRIAL_DAYS, 'day');
  // A claim at 10:00 on the 1st ends at 10:00 on the 8th; at that very moment the skin has not yet
  // expired.
  const isExpiration = end.isBefore(visit.now) ? 1 : 0;
  return { configType: 1, timeSpan: TRIAL_DAYS, endTime: serverTime(end), isExpiration };
}
