/*
 * Runs `useOffer` against a test gateway that drops or delays one of its two requests, and checks
 * the store and the reported state.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { store } from '@/app/store';

import { connectGateway } from '../../../../gateway/createGateway';

import { useOffer } from './useOffer';

// Index 3 is the third loaded package, since one entry is stored ahead of them. Without packages a
// priced car is stored with '---'.
test.each([
  ['queryInitcharterbus', ['全日市内', undefined]],
  ['ywsj', [undefined, '---']],
])('without %s the other list is stored all the same', async (path, stored) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  // Values left by the case before could otherwise meet the expectation.
  await Promise.all([store.delete('dzYWTags'), store.delete('dzYWCars')]);
  connectGateway().next(`/charter/api/${path}`, { dropped: true });
  renderHook(useOffer);
  await waitFor(async () => {
    const [packages, cars] = await Promise.all([store.get('dzYWTags'), store.get('dzYWCars')]);
    expect([packages?.[3]?.title, cars?.[0]?.discount]).toEqual(stored);
  });
});

test('where the packages fail, nobody waits for the cars', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const gateway = connectGateway();
  gateway.next('/charter/api/ywsj', { dropped: true });
  // The cars take two seconds, so a failure seen earlier comes from the packages.
  gateway.next('/charter/api/queryInitcharterbus', { delay: 2000 });
  const { result } = renderHook(useOffer);
  await waitFor(() => expect(result.current.now.state).toBe('failed'));
});
