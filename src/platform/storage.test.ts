import * as SecureStore from 'expo-secure-store';

import { store } from '@/app/store';

it('takes a secret that the phone can no longer read for one that is not there', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  await store.save('token', 't-1');
  jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValue(new Error('The key is lost'));
  expect(await store.get('token')).toBeNull();
});
