import { addUserBehavior } from '@/api/services';
import { md5Sign } from '@/utils/md5Sign';

import { store } from './store';

/** The one page whose visits are signed without a `userNo` while nobody is logged in. */
const HOME = '首页';

/** "a=1&b=2" for { a: 1, b: 2 }; the server reads values with these signs in the same way. */
const signedText = (record: object) =>
  JSON.stringify(record).replace(/[{}"]/g, '').replaceAll(',', '&').replaceAll(':', '=');

/** Tells the operator that a page was opened (type 1) or a campaign's poster tapped (type 2). */
export async function buryingPoint(name: string, type: 1 | 2): Promise<void> {
  const createTime = Math.floor(Date.now() / 1000);
  const userNo = (await store.get('userId')) ?? (name === HOME ? undefined : null);
  // The fields in the order of their names.
  const signed = { createTime, name, source: 1, tFlag: 0, type, userNo } as const;
  const sign = md5Sign(signedText(signed));
  try {
    await addUserBehavior({ type, name, source: 1, tFlag: 0, createTime, sign });
  } catch {
    // Nobody waits for a report.
  }
}
