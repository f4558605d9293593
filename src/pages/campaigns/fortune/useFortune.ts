import { useEffect } from 'react';

import { useReturn } from '@/app/useReturn';
import { useScreenLife } from '@/app/useScreenLife';
import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import { realNameGate } from '../kit/realNameGate';

import { FortuneCampaign } from './FortuneCampaign';

/** The campaign while its screen is open. The first load does not wait for the gate; later ones do. */
export function useFortune() {
  const screen = useScreenLife();
  const campaign = useCloseable(() => new FortuneCampaign());

  useEffect(() => {
    void campaign.init();
    void realNameGate('opening', () => void campaign.init(), screen);
  }, [campaign, screen]);

  useReturn(() => {
    const load = () => void campaign.init();
    void realNameGate('return', load, screen).then((hasPassed) => hasPassed && load());
  });

  return { campaign, state: useObserved(campaign.state) };
}
