import { logOut } from '@/app/session';
import { withProgress } from '@/components/overlay/progress';

/** Ends the session. Nothing can be tapped until the next screen is there. */
export const leave = (...logout: Parameters<typeof logOut>): Promise<void> =>
  withProgress('请稍后', logOut(...logout));
