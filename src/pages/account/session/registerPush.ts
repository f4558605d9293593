import { sendCid } from '@/api/card';
import { store } from '@/app/store';
import { OS } from '@/platform/os';

/** The rider's messages go to this phone from now on. */
export async function registerPush(): Promise<void> {
  try {
    await sendCid({ cid: await store.get('cid'), device: OS });
  } catch {
    // The login does not depend on it.
  }
}
