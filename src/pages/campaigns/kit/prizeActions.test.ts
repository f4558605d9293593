import { getOfflineTakeCode, getUserTakePrize } from '@/api/missions';
import { JustDone } from '@/missions/JustDone';

import { takePrize } from './prizeActions';

jest.mock('@/api/missions');

it('asks for the code alone, once a gift is taken, until it has come', async () => {
  const justDone = new JustDone(jest.fn());
  const tap = () => takePrize(justDone, { missionGroupCode: 22, missionId: 1 });
  const data = { userMissionId: 7, prizeVoList: [{ prizeType: 2 }] };
  jest.mocked(getUserTakePrize).mockResolvedValue({ code: '9000', data });
  jest.mocked(getOfflineTakeCode).mockRejectedValueOnce(new Error('offline'));
  expect(await tap()).toBeUndefined();
  justDone.beginLoad()(true);

  const code = { takeRelTypeName: 'CGLP1' };
  jest.mocked(getOfflineTakeCode).mockResolvedValue({ code: '9000', data: code });
  expect(await tap()).toEqual({ kind: 'code', code });
  expect(getUserTakePrize).toHaveBeenCalledTimes(1);

  await tap();
  expect(getUserTakePrize).toHaveBeenCalledTimes(2);
});
