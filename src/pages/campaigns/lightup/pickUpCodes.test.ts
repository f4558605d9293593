import { getOfflineTakeCode, getUserTakePrize } from '@/api/missions';
import { JustDone } from '@/missions/JustDone';

import { claimPrize } from '../kit/prizeActions';

import { claimFromCell, takeFromDialog } from './landmarks/landmarkActions';

jest.mock('@/api/missions');

const nothingDone = () => new JustDone(jest.fn());
const mission = { missionGroupCode: 8, missionId: 37 };
const entry = { ...mission, runStatus: 1, userMissionId: 1 };
const answered = { missionGroupCode: 9, userMissionId: 2 };
const reloaded = [{ group: {}, status: { userMissionStList: [entry] } }];

test.each<[string, () => Promise<unknown>, object, [number, number]]>([
  ['stations: by the answer', () => claimPrize(nothingDone(), entry), answered, [9, 2]],
  [
    'stations: by the entry, where the answer names none',
    () => claimPrize(nothingDone(), entry),
    {},
    [8, 1],
  ],
  ['landmarks: by the entry', () => claimFromCell(nothingDone(), {}, entry), answered, [8, 1]],
  [
    'badges: by the reloaded entry',
    () => takeFromDialog(nothingDone(), mission, {}, () => Promise.resolve(reloaded)),
    answered,
    [8, 1],
  ],
  [
    'badges: by the answer, where the reload fails',
    () => takeFromDialog(nothingDone(), mission, {}, () => Promise.resolve(undefined)),
    answered,
    [8, 2],
  ],
])('the code of a gift just taken, %s', async (_, take, record, [takeRelType, takeRelId]) => {
  const data = { ...record, prizeVoList: [{ prizeType: 2 }] };
  jest.mocked(getUserTakePrize).mockResolvedValue({ code: '9000', data });
  const code = { takeRelTypeName: 'gift' };
  jest.mocked(getOfflineTakeCode).mockReset().mockResolvedValue({ code: '9000', data: code });

  expect(await take()).toMatchObject({ kind: 'code', code });
  expect(getOfflineTakeCode).toHaveBeenCalledWith({ takeRelType, takeRelId });
});
