/*
 * Shows one advert place of the home page at its own size. The closed state belongs to the mounted
 * component, so each place is closed separately, and a new mount shows its advert again.
 */
import { useState } from 'react';

import { BannerAd } from '@/components/adverts/BannerAd';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

const sizes = {
  homeTop: { width: s(343), height: s(136), borderRadius: s(8) },
  homeBanner: { width: s(345), height: s(80), borderRadius: s(10) },
  homeMiddle: { width: s(345), height: s(80), borderRadius: s(10) },
};

/** A place for adverts. Once the rider has closed it, it stays closed. */
export function HomeBanner({ place }: { place: keyof typeof sizes }) {
  const [shown, setShown] = useState(true);
  return (
    shown && (
      <BannerAd
        locationId={AdvertisingSpaceID[place]}
        styles={sizes[place]}
        onFeedAdClose={() => setShown(false)}
      />
    )
  );
}
