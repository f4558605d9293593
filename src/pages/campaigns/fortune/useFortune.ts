import { useEffect, useState } from 'react';

import { useReturn } from '@/app/useReturn';
import { useObserved } from '@/utils/Observed';

import { realNameGate } from '../kit/realNameGate';

import { FortuneCampaign } from './FortuneCampaign';

/** The campaign while its screen is open. The first load does not wait for the gate; later ones do. */
export function useFortune() {
  const [campaign] = useState(() => new FortuneCampaign());

  useEffect(() => {
    void campaign.getActivityRules();
    void campaign.init();
    void realNameGate('opening', () => void campaign.init());
    return campaign.close;
  }, [campaign]);

  useReturn(() => {
    const load = () => void campaign.init();
    void realNameGate('return', load).then((hasPassed) => hasPassed && load());
  });

  return { campaign, state: useObserved(campaign.state) };
}
