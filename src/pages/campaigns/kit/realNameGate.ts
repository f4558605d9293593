import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { isUserLogin } from '@/app/session';

import type { Gate } from './CampaignFeed';

/** For verified riders only. Who won't be verified, or comes back still logged out, leaves the page. */
export const realNameGate: Gate = async (cause, reopen, screen) => {
  if (cause === 'return' && !(await isUserLogin())) {
    screen.goBack();
    return false;
  }
  let hasPassed = false;
  let pass = (): void => void (hasPassed = true);
  await RealNameCheck(undefined, () => pass(), screen.goBack, screen);
  // The check's dialog outlives it, and may still get the rider verified.
  pass = reopen;
  return hasPassed;
};
