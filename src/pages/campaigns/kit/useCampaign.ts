/*
 * Ties a `CampaignFeed` to the life of a React screen and gives the page the feed's observed
 * state, along with the calls that refresh it. The feed reaches the session, the location and the
 * toasts only through the surroundings passed in here.
 */
import { useEffect } from 'react';

import { isUserLogin } from '@/app/session';
import { useScreenFocus } from '@/app/useScreenFocus';
import { useScreenLife } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { currentPosition } from '@/platform/location';
import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import { CampaignFeed, type CampaignPlan, type Surroundings } from './CampaignFeed';

/**
 * The part that is the same for every campaign. The screen differs with each use of the hook and
 * is added there.
 */
const phone: Omit<Surroundings, 'screen'> = {
  isLoggedIn: isUserLogin,
  position: currentPosition,
  tell: toastUtil.message,
};

/** Runs a campaign's rounds while its screen is open. The first `plan` holds for good. */
export function useCampaign<Data, Found = never>(plan: CampaignPlan<Data, Found>) {
  const screen = useScreenLife();
  const feed = useCloseable(() => new CampaignFeed(plan, { ...phone, screen }));
  const isOnTop = useScreenFocus();

  // `void` drops what `open` returns, as React would take an effect's result for its cleanup.
  useEffect(() => void feed.open(), [feed]);
  useEffect(() => feed.setOnTop(isOnTop), [feed, isOnTop]);

  // They are called apart from the feed, so they can't count on a `this` from the call.
  const { reload, open: retry, justDone } = feed;
  return { ...useObserved(feed.state), reload, retry, justDone };
}
