/*
 * Runs `exchange` with the real take against a scripted gateway, and judges it by the points the
 * rider loses. The first test spoils one answer, taps, then taps again from a new page, which
 * shares no `JustDone` with the first. The second stays on one page, so that what `JustDone`
 * remembers carries over between the taps.
 */
import { takePrizeByUserMisId } from '@/api/missions';
import { store } from '@/app/store';
import { JustDone } from '@/missions/JustDone';
import { takeByRecord } from '@/missions/takePrize';

import { connectGateway } from '../../../../gateway/createGateway';
import type { ScriptedAnswer } from '../../../../gateway/Script';

import { exchange } from './exchange';

jest.mock('@/components/overlay/toast');

const path = (operation: string) => `/market/market/${operation}`;
const ticket = { missionGroupCode: 64, missionId: 6401 };
const PRICE = 20;

/** A page of the rider's, on which the ticket can still be exchanged. */
function openPage() {
  const reload = jest.fn(() => Promise.resolve());
  const justDone = new JustDone(reload);
  // Both `JustDone` and `exchange` hold the same `reload`, so its call count covers the two
  // together.
  const tap = () =>
    exchange({ justDone, reload }, ticket, (record) => takeByRecord(record, takePrizeByUserMisId));
  return { reload, tap };
}

it.each<[string, operation: string, ScriptedAnswer, paid: [first: number, then: number]]>([
  ['the status does not come', 'userGpMissionStatus', { dropped: true }, [0, 1]],
  ['the report is refused', 'userDoMission', { code: '3102' }, [0, 1]],
  ['the report never arrives', 'userDoMission', { dropped: true }, [0, 1]],
  ['the report’s answer is lost', 'userDoMission', { lost: true }, [1, 1]],
  ['a page comes in the answer’s place', 'userDoMission', { text: '<html>' }, [0, 1]],
  ['the take is refused', 'takePrizeByUserMisId', { code: '5000' }, [1, 1]],
  ['the take’s answer is lost', 'takePrizeByUserMisId', { lost: true }, [1, 1]],
  ['nothing goes wrong', 'takePrizeByUserMisId', {}, [1, 1]],
])('pays once, also from a page opened anew, where %s', async (_, operation, answer, paid) => {
  await store.save('token', 't-1001');
  const gateway = connectGateway();
  const before = gateway.riders.owner.points;
  // Counts payments since the start: 20 points fewer give 1.
  const times = () => (before - gateway.riders.owner.points) / PRICE;

  // The answer has to be scripted before the tap that is to meet it.
  gateway.next(path(operation), answer);
  await openPage().tap();
  const first = times();
  // Only where the first take counted, its answer lost or not, is nothing left for the second tap.
  expect((await openPage().tap())?.taken?.prizes ?? []).toHaveLength(
    operation === 'takePrizeByUserMisId' && answer.code === undefined ? 0 : 1,
  );
  expect([first, times()]).toEqual(paid);
});

it('shows how things stand after a lost answer, before it sends anything else', async () => {
  await store.save('token', 't-1001');
  const gateway = connectGateway();
  const { reload, tap } = openPage();
  gateway.next(path('userDoMission'), { dropped: true });
  expect(await tap()).toBeUndefined();
  // `exchange` returns before its own reload when the report fails, so this call comes from
  // `JustDone`.
  expect(reload).toHaveBeenCalledTimes(1);
  await tap();
  expect(reload).toHaveBeenCalledTimes(2);
  const reports = gateway.requests.filter((one) => one.path === path('userDoMission'));
  expect(reports).toHaveLength(1);
});
