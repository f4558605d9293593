import type { UserRecord } from '@/api/userRecord';
import { store } from '@/app/store';

/** Changes these fields of the stored record only: a screen's own copy may be old, or empty yet. */
export async function changeUserRecord(fields: Partial<UserRecord>): Promise<void> {
  const stored = await store.get('userInfo');
  if (stored) await store.save('userInfo', { ...stored, ...fields });
}
