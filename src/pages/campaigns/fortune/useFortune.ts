import { useEffect } from 'react';

import { useReturn } from '@/app/useReturn';
import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import { realNameGate } from '../kit/realNameGate';

import { FortuneCampaign } from './FortuneCampaign';

/** The campaign while its screen is open. The first load does not wait for the gate; later ones do. */
export function useFortune() {
  const campaign = useCloseable(() => new FortuneCampaign());

  useEffect(() => {
    void campaign.init();
    void realNameGate('opening', () => void campaign.init());
  }, [campaign]);

  useReturn(() => {
    const load = () => void campaign.init();
    void realNameGate('return', load).then((hasPassed) => hasPassed && load());
  });

  return { campaign, state: useObserved(campaign.state) };
}
