import type { Passenger, PlanDay, UserPlan } from '../../src/api/driverlessRecords';
import type { Ask } from '../askAs';

const SERVICE = '/ewm-driverless/driverless/v2';

/** For tests and the bench: seats on the next bus of one line for all of a rider's passengers. */
export async function reserveNextBus(ask: Ask) {
  const lineUuid = '3003_0';
  const [today] = await ask<PlanDay[]>(`${SERVICE}/queryPlan`, { lineUuid });
  const planId = today!.routeResps![0]!.id;
  const passengers = await ask<Passenger[]>(`${SERVICE}/queryUserList`);
  const takeUserId = passengers.map(({ id }) => id).join(',');
  await ask(`${SERVICE}/addUserPlan`, { lineUuid, planId, takeUserId });
  const [reservation] = await ask<UserPlan[]>(`${SERVICE}/queryUserPlanList`);
  return { planId, resId: reservation!.resId! };
}
