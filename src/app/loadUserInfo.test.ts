/*
 * Covers a rider who logs out while the record is being fetched: the late answer must neither be
 * stored nor announced.
 */
import { getUserInfo } from '@/api/account';

import { eventBus } from './eventBus';
import { loadUserInfo } from './loadUserInfo';
import { store } from './store';

jest.mock('@/api/account', () => ({ getUserInfo: jest.fn() }));

const data = { tblUsers: { id: 1001, loginName: '13800000001' } };

it('keeps no record of a rider who has left before the answer came', async () => {
  const onUpdate = jest.fn();
  eventBus.addListener('myinfoUpdata', onUpdate);
  await store.save('userId', 1001);
  // The id goes away during the request, so the one read before it (1001) and the one read after
  // it differ.
  jest.mocked(getUserInfo).mockImplementation(async () => {
    await store.delete('userId');
    return { code: '9000', data };
  });
  expect(await loadUserInfo()).toBeUndefined();
  expect(await store.get('userInfo')).toBeNull();
  expect(onUpdate).not.toHaveBeenCalled();
});
