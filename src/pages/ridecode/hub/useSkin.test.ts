/*
 * Tests when `loadSkin` reuses the stored skin and when it asks the server. The skin type tells
 * the two apart: 1 comes from the store, 2 from the mocked server.
 */
import dayjs from 'dayjs';

import { getDefaultSkin } from '@/api/account';
import { store } from '@/app/store';

import { loadSkin } from './useSkin';

jest.mock('@/api/account', () => ({ getDefaultSkin: jest.fn() }));

const now = dayjs('2025-06-30 12:00:00').valueOf();
const fresh = { skinType: 2, configType: 2 };
const stored = (configType: unknown, endTime?: string) =>
  ({ skinType: 1, configType, endTime }) as typeof fresh;

beforeEach(() => jest.mocked(getDefaultSkin).mockResolvedValue({ code: '9000', data: fresh }));

// Only `configType` 1, as number or string, can run out. With now at 12:00:00, an end at 12:00:00
// still holds because the comparison is strict, and 11:59:59 is over. Type 2 ignores its past end.
it.each([
  ['is reused for good', stored(2, '2025-01-01 00:00:00'), 1],
  ['is reused until its last second', stored(1, '2025-06-30 12:00:00'), 1],
  ['is replaced when its time is over', stored('1', '2025-06-30 11:59:59'), 2],
  ['is reused where the end is not known', stored(1), 1],
  ['is asked for where there is none', null, 2],
])('a skin %s', async (_, skin, worn) => {
  await store.save('defaultSkin', skin);
  expect(await loadSkin(now, () => true)).toMatchObject({ skinType: worn });
  expect(await store.get('defaultSkin')).toMatchObject({ skinType: worn });
});

// The store must be empty first, or a valid skin left there would be returned before the server is
// asked.
it('keeps nothing that came after the page had closed', async () => {
  await store.delete('defaultSkin');
  await loadSkin(now, () => false);
  expect(await store.get('defaultSkin')).toBeNull();
});
