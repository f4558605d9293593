/*
 * Asks for the adverts of a place and shows the first, as the app's own popup or through the SDK,
 * depending on `contentType`. An answer without adverts goes straight to `onSuccess`. When a child
 * ends, `finish` empties the record before it tells the caller, so the advert is gone even if the
 * caller doesn't remove it at once.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { AdvertRecord } from '@/api/adverts';
import { sameCode } from '@/api/numeric';
import { advertsOf } from '@/app/adverts/advertsOf';
import { placementIds } from '@/app/adverts/placement';

import { AdvertPopup } from './AdvertPopup';
import { SdkInterstitial } from './SdkInterstitial';

interface Props {
  /** One of `AdvertisingSpaceID`. */
  locationId: string;
  /** Both mean that the advert is done: the caller then removes it. */
  onSuccess: () => void;
  onError: () => void;
}

/** An advert over the whole app. Its caller hears `onError` when it removes it, too. */
export function ModelAd({ locationId, onSuccess, onError }: Props) {
  const [record, setRecord] = useState<AdvertRecord>();

  const take = useEffectEvent((answer: AdvertRecord | null) => {
    if (answer?.advertGroupVos?.length) setRecord(answer);
    else onSuccess();
  });
  const tellRemoved = useEffectEvent(onError);
  useEffect(() => {
    let open = true;
    // After the cleanup `open` is false, so an answer for a removed advert or an earlier
    // `locationId` is dropped.
    void advertsOf(locationId).then((answer) => open && take(answer));
    return () => {
      open = false;
      tellRemoved();
    };
  }, [locationId]);

  const finish = (tell: () => void) => () => {
    setRecord(undefined);
    tell();
  };
  const end = { onSuccess: finish(onSuccess), onError: finish(onError) };

  const advert = record?.advertGroupVos?.[0];
  if (!advert) return null;
  if (sameCode(record.contentType, 1)) {
    // Without a `showTime` the popup gets -1 and stays until it is closed.
    return <AdvertPopup advert={advert} showTime={Number(record.showTime ?? -1)} {...end} />;
  }
  if (sameCode(record.contentType, 2)) {
    return <SdkInterstitial postIdInfo={placementIds(advert)} {...end} />;
  }
  return null;
}
