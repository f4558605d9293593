import type { Passenger, PlanDay, UserPlan } from '../../src/api/driverlessRecords';
import type { Gateway } from '../createGateway';

const ACTION_ID = '26-01-01_08-00-00__0010010000';

/** For tests and the bench: seats on the next bus of one line for all of a rider's passengers. */
export async function reserveNextBus(gateway: Gateway, authToken: string) {
  async function ask<Data>(call: string, data = {}): Promise<Data> {
    const envelope = {
      version: '1.0.0',
      cityCode: '3000',
      appCode: 'hc-bus',
      actionId: ACTION_ID,
      data,
    };
    const answer = await gateway.fetch(
      `http://localhost/gateway/ewm-driverless/driverless/v2/${call}`,
      {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', authToken, systemId: '100002' },
        body: JSON.stringify(envelope),
      },
    );
    return ((await answer.json()) as { data: Data }).data;
  }

  const lineUuid = '3003_0';
  const [today] = await ask<PlanDay[]>('queryPlan', { lineUuid });
  const planId = today!.routeResps![0]!.id;
  const takeUserId = (await ask<Passenger[]>('queryUserList')).map(({ id }) => id).join(',');
  await ask('addUserPlan', { lineUuid, planId, takeUserId });
  const [reservation] = await ask<UserPlan[]>('queryUserPlanList');
  return { planId, resId: reservation!.resId! };
}
