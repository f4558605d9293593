import { routerHelper } from '@/app/navigation/routerHelper';
import { logOut, LOGOUT_PAUSE_MS } from '@/app/session';
import { withProgress } from '@/components/overlay/progress';
import { pause } from '@/utils/pause';

/** Nothing can be tapped until the next screen is there. */
const behindProgress = (work: Promise<void>) => withProgress('请稍后', work);

/** Ends the session at the rider's own wish. */
export const leave = (...logout: Parameters<typeof logOut>): Promise<void> =>
  behindProgress(logOut(...logout));

/** Asks the rider to log in anew, once the session has ended. */
export async function openLogin(sessionEnd: Promise<void>): Promise<void> {
  await behindProgress(sessionEnd.then(() => pause(LOGOUT_PAUSE_MS)));
  routerHelper.navigate('LoginPage');
}
