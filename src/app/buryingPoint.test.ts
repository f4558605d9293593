/*
 * Fixes the clock and the stored rider, then compares the whole record that buryingPoint hands to
 * addUserBehavior. The rider's number shows in the sign alone, never as a field, so a wrong
 * `userNo` can be noticed only there.
 */
import { addUserBehavior } from '@/api/services';

import { buryingPoint } from './buryingPoint';
import { store } from './store';

jest.mock('@/api/services', () => ({ addUserBehavior: jest.fn() }));

const send = jest.mocked(addUserBehavior);

beforeEach(() => {
  // The 999 ms tell cutting from rounding: the seconds must be 1700000000, not 1700000001.
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_999);
});

// Each sign is the digest of the text beside it, made by another program.
it.each([
  // createTime=1700000000&name=首页&source=1&tFlag=0&type=1&userNo=123
  ['首页', 1, 123, '51B163F3FFB28AB3EED1667B0A3C8A6C'],
  // createTime=1700000000&name=首页&source=1&tFlag=0&type=1
  ['首页', 1, null, 'BC1C171AE31BB39B39EA6F4517DCE969'],
  // createTime=1700000000&name=线路详情页&source=1&tFlag=0&type=1&userNo=null
  ['线路详情页', 1, null, '1E666AE317363AA66074C83B8A0FB4FB'],
  // createTime=1700000000&name=营销-a&b=c\&source=1&tFlag=0&type=2&userNo=U1
  ['营销-a,b:c"', 2, 'U1', '7B5E08C8A46E68C007B8BC7D000367EC'],
] as const)('signs %s (%s) of rider %s', async (name, type, userId, sign) => {
  await store.save('userId', userId);
  await buryingPoint(name, type);
  expect(send).toHaveBeenLastCalledWith({
    type,
    name,
    source: 1,
    tFlag: 0,
    createTime: 1_700_000_000,
    sign,
  });
});

it('keeps a failure to itself', async () => {
  // Fails a single call; without the catch in buryingPoint the rejection would reach its caller.
  send.mockRejectedValueOnce(new Error('offline'));
  await expect(buryingPoint('首页', 1)).resolves.toBeUndefined();
});
