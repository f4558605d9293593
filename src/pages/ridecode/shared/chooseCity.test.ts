/*
 * Checks what choosing a city does to the stored record, the server call and the navigation. The
 * server call fails in both tests, so the results hold without an answer from it.
 */
import { getChooseDefaultCity } from '@/api/card';
import type { UserRecord } from '@/api/userRecord';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { homeCity, huaiting } from '@/codes/cities';

import { chooseCity } from './chooseCity';

jest.mock('@/api/card', () => ({ getChooseDefaultCity: jest.fn() }));

/**
 * Stubbed, so no real navigation runs. `clearAllMocks` forgets the calls but keeps this stub.
 */
const replace = jest.spyOn(routerHelper, 'replace').mockReturnValue();
const rider: UserRecord = { id: 1001, loginName: '13800000001', isTrue: '1', defaultCity: '1' };
/**
 * `chooseCity` returns nothing to await. A timer fires after the promise callbacks already queued,
 * which lets the store be written first.
 */
const written = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getChooseDefaultCity).mockRejectedValue(new Error('offline'));
});

it('keeps the choice on the phone and shows that city’s page, also when the server is away', async () => {
  await store.save('userInfo', rider);
  chooseCity(huaiting, homeCity);
  await written();
  expect(await store.get('userInfo')).toEqual({ ...rider, defaultCity: '4' });
  expect(getChooseDefaultCity).toHaveBeenCalledWith({ chooseDefaultCity: 4 });
  expect(replace).toHaveBeenCalledWith({ name: 'HuaitingCodePage' });
});

it('stays on the page of the city that is chosen again, and makes up no record', async () => {
  // With no record stored, changing a field must not create a partial one.
  await store.delete('userInfo');
  chooseCity(huaiting, huaiting);
  await written();
  expect(await store.get('userInfo')).toBeNull();
  expect(getChooseDefaultCity).toHaveBeenCalledTimes(1);
  expect(replace).not.toHaveBeenCalled();
});
