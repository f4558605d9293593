import { eventBus } from '../eventBus';
import { registerUpdateUserInfoCallBack } from '../metroIdentity';
import { isUserLogin } from '../session';
import { store } from '../store';

async function bindIfLoggedIn(): Promise<void> {
  if (!(await isUserLogin()) || (await store.get('openCount')) !== '1') return;
  await store.save('openCount', '2');
  registerUpdateUserInfoCallBack();
}

/** The metro SDK learns once in a run whom to ask for the rider: now, or at the first login. */
export async function bindMetroOnce(): Promise<void> {
  eventBus.addListener('setDT', () => void bindIfLoggedIn());
  await store.save('openCount', '1');
  await bindIfLoggedIn();
}
