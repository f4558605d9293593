/*
 * Checks that a tap after a failure does not take a prize twice, with the API mocked and a real
 * `JustDone` carrying the state between taps. One case loses the code after a successful take, the
 * other loses the answer to the take itself.
 */
import { getOfflineTakeCode, getUserTakePrize } from '@/api/missions';
import { JustDone } from '@/missions/JustDone';

import { takeLitPrize, takePrize } from './prizeActions';

jest.mock('@/api/missions');

it('asks for the code alone, once a gift is taken, until it has come', async () => {
  const justDone = new JustDone(jest.fn());
  const tap = () => takePrize(justDone, { missionGroupCode: 22, missionId: 1 });
  const data = { userMissionId: 7, prizeVoList: [{ prizeType: 2 }] };
  jest.mocked(getUserTakePrize).mockResolvedValue({ code: '9000', data });
  // Fails once only: the take has succeeded by then, so the next tap has just the code left to ask
  // for.
  jest.mocked(getOfflineTakeCode).mockRejectedValueOnce(new Error('offline'));
  expect(await tap()).toBeUndefined();
  justDone.beginLoad()(true);

  const code = { takeRelTypeName: 'CGLP1' };
  jest.mocked(getOfflineTakeCode).mockResolvedValue({ code: '9000', data: code });
  expect(await tap()).toEqual({ kind: 'code', code });
  expect(getUserTakePrize).toHaveBeenCalledTimes(1);

  // The code has come and the deed is complete, so a further tap takes anew.
  await tap();
  expect(getUserTakePrize).toHaveBeenCalledTimes(2);
});

it.each([
  ['shows what an earlier take has brought, whose answer was lost', 3, 'reward'],
  ['shows the code of the gift that it has brought', 2, 'code'],
])('%s', async (_, runStatus, kind) => {
  // The reset drops the calls counted in earlier cases, on which the final count of one depends.
  jest.mocked(getUserTakePrize).mockReset().mockRejectedValueOnce(new Error('offline'));
  // An answer without data still gives a dialog of kind `code`, with `NO_CODE` in it.
  jest.mocked(getOfflineTakeCode).mockResolvedValue({ code: '9000' });
  const mission = { missionGroupCode: 22, missionId: 1 };
  const lit = { ...mission, userMissionId: 7, runStatus: 1 };
  const justDone = new JustDone(jest.fn());
  const tap = (entry: object) =>
    takeLitPrize(justDone, mission, { userMissionStList: [{ ...lit, ...entry }] });
  expect(await tap({})).toBeUndefined();
  justDone.beginLoad()(true);

  const prizeVoList = [{ prizeType: 0 }];
  expect(await tap({ runStatus, prizeVoList })).toMatchObject({ kind });
  expect(getUserTakePrize).toHaveBeenCalledTimes(1);
});
