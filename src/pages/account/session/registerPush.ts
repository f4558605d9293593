import { sendCid } from '@/api/card';
import { store } from '@/app/store';
import { OS } from '@/platform/os';

/** The rider's messages go to this phone from now on. The login does not depend on it. */
export async function registerPush(): Promise<void> {
  try {
    await sendCid({ cid: await store.get('cid'), device: OS });
  } catch (error) {
    console.warn('The phone was not registered for messages', error);
  }
}
