import { clearCookies } from '@/platform/clearCookies';

import { attempt } from './startup/attempt';
import { store } from './store';

/*
 * Hosted pages are told who the rider is, and may remember it. Only Android's cookies can be cleared
 * from outside; for the rest each web view needs to know whether the phone has changed hands.
 */

let changes: number | undefined;

/** How often another rider has logged in on this phone. Unknown until the services have started. */
export const riderChanges = (): number | undefined => changes;

export async function loadRiderChanges(): Promise<void> {
  changes = (await store.get('riderChanges')) ?? 0;
}

/** From now on no page finds what it stored for the riders so far. */
export async function resetPageMemory(): Promise<void> {
  void attempt(clearCookies);
  changes = ((await store.get('riderChanges')) ?? 0) + 1;
  await store.save('riderChanges', changes);
}
