import { useCallback, useEffect, useState } from 'react';

import type { AdvertRecord } from '@/api/adverts';
import { sameCode } from '@/api/numeric';
import { advertAction } from '@/app/adverts/advertAction';
import { loadBanner } from '@/app/adverts/loadBanner';
import { placementIds } from '@/app/adverts/placement';
import { useEvent } from '@/app/useEvent';
import { useLatest } from '@/utils/latest';
import { s } from '@/utils/scaleSize';

import { AdvertCarousel, type PictureSize } from './AdvertCarousel';
import { SdkBannerAd } from './SdkBannerAd';

interface Props {
  /** One of `AdvertisingSpaceID`. */
  locationId: string;
  /** Takes the place of the pictures' own size. */
  styles?: Partial<PictureSize>;
  /** A banner of the advertising SDK was closed or failed: the place is better taken away. */
  onFeedAdClose?: (failure?: string) => void;
}

const SIZE: PictureSize = { width: s(343), height: s(136), borderRadius: s(16) };

/** The adverts of one place on a screen; nothing while it has none. */
export function BannerAd({ locationId, styles, onFeedAdClose }: Props) {
  const [record, setRecord] = useState<AdvertRecord | null>(null);
  /** Addresses that brought no picture. */
  const [lost, setLost] = useState<string[]>([]);
  const latest = useLatest();

  const load = useCallback(() => {
    const isCurrent = latest.begin();
    void loadBanner(locationId, (answer) => {
      if (!isCurrent()) return;
      setRecord(answer);
      setLost([]);
    });
  }, [latest, locationId]);
  useEffect(load, [load]);
  useEvent('refreshAdvert', load);

  const adverts = record?.advertGroupVos ?? [];
  if (adverts.length === 0) return null;
  if (sameCode(record?.contentType, 2)) {
    return <SdkBannerAd postIdInfo={placementIds(adverts[0])} onADClose={onFeedAdClose} />;
  }
  // One without a picture would only take away room.
  const pictures = adverts.filter(
    ({ coverImgContent: address }) => !!address && !lost.includes(address),
  );
  if (!sameCode(record?.contentType, 1) || pictures.length === 0) return null;
  return (
    <AdvertCarousel
      adverts={pictures}
      size={{ ...SIZE, ...styles }}
      onPress={advertAction}
      onLost={(address) => setLost((before) => [...before, address])}
    />
  );
}
