import { store } from '@/app/store';

import { onEditUserLineDirection } from './onEditUserLineDirection';

it('keeps one direction for each line, the newest last', async () => {
  await onEditUserLineDirection('12_0');
  await onEditUserLineDirection('5_1');
  await onEditUserLineDirection('12_1');
  expect(await store.get('userLineDirection')).toEqual(['5_1', '12_1']);
});
