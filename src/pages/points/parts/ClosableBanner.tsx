/*
 * Shows a banner advert until its close callback fires, then draws nothing.
 */
import { useState } from 'react';

import { BannerAd } from '@/components/adverts/BannerAd';
import { s } from '@/utils/scaleSize';

import type { Mall } from '../mall/Mall';

/** An advert that stays away once it has been closed. */
export function ClosableBanner({ locationId, height }: Mall['banner']) {
  // The flag lives only as long as this component is mounted; mounting it anew shows the advert
  // again.
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed) return null;
  return (
    <BannerAd
      locationId={locationId}
      styles={{ width: s(345), height: s(height), borderRadius: s(10) }}
      onFeedAdClose={() => setIsClosed(true)}
    />
  );
}
