import { renderHook, waitFor } from '@testing-library/react-native';

import { store } from '@/app/store';

import { connectGateway } from '../../../../gateway/createGateway';

import { useOffer } from './useOffer';

test.each([
  ['queryInitcharterbus', ['全日市内', undefined]],
  ['ywsj', [undefined, '---']],
])('without %s the other list is stored all the same', async (path, stored) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  await Promise.all([store.delete('dzYWTags'), store.delete('dzYWCars')]);
  connectGateway().next(`/charter/api/${path}`, { dropped: true });
  renderHook(useOffer);
  await waitFor(async () => {
    const [packages, cars] = await Promise.all([store.get('dzYWTags'), store.get('dzYWCars')]);
    expect([packages?.[3]?.title, cars?.[0]?.discount]).toEqual(stored);
  });
});
