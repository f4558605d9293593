import { backoutApplyCancellation } from '@/api/account';
import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { routerHelper } from '@/app/navigation/routerHelper';
import { withProgress } from '@/components/overlay/progress';

import { leave } from '../session/leave';

const MINE_TAB = 3;

/** Leaves the account as it is, being closed, and shows the app to whoever holds the phone. */
export const onExit = (): Promise<void> =>
  leave(() => routerHelper.reset({ name: 'MainTabPage', params: { index: MINE_TAB } }));

/** Keeps the account. The rider logs in to it anew. */
export async function _backoutApplyCancellation(): Promise<void> {
  const answer = await withProgress('取消中', answerOf(backoutApplyCancellation()));
  if (answer?.code === SUCCESS) await onExit();
}

/** Another account may be used in the meantime. */
export const notNow = (): Promise<void> =>
  leave(() => routerHelper.navigate('LoginPage'), ['userId', 'userInfo', 'custoToken']);
