import { useEffect, useEffectEvent } from 'react';

import { placementId, type PlacementIds } from '@/app/adverts/placement';
import { SdkAdvert } from '@/platform/advertSdk';

interface Props {
  postIdInfo: PlacementIds;
  /** The rider has closed it. */
  onSuccess: () => void;
  /** There is none to see. */
  onError: () => void;
}

/** An interstitial that the advertising SDK draws over the app itself. */
export function SdkInterstitial({ postIdInfo, onSuccess, onError }: Props) {
  const placement = placementId(postIdInfo);
  const close = useEffectEvent(onSuccess);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const advert = new SdkAdvert('interstitial', placement);
    let open = true;
    const play = async () => {
      await advert.load();
      if (open) await advert.show();
    };
    advert.on('closed', () => close());
    play().catch(() => open && fail());
    return () => {
      open = false;
      advert.destroy();
    };
  }, [placement]);

  return null;
}
