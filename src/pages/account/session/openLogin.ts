import { routerHelper } from '@/app/navigation/routerHelper';
import { LOGOUT_PAUSE_MS } from '@/app/session';
import { withProgress } from '@/components/overlay/progress';
import { pause } from '@/utils/pause';

/** Asks the rider to log in anew, once the session has ended. */
export async function openLogin(sessionEnd: Promise<void>): Promise<void> {
  await withProgress(
    '请稍后',
    sessionEnd.then(() => pause(LOGOUT_PAUSE_MS)),
  );
  routerHelper.navigate('LoginPage');
}
