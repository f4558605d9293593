import { sameCode } from '@/api/numeric';
import { SdkAdvert } from '@/platform/advertSdk';
import { AdvertisingSpaceID } from '@/utils/enums';
import { withTimeout } from '@/utils/withTimeout';

import { advertsOf } from './advertsOf';
import { showHomeAd } from './interstitials';
import { placementId, placementIds } from './placement';
import { SDK_SILENCE_MS, TobidAdHandle } from './TobidAdHandle';

const answered = <T>(step: Promise<T>) => withTimeout(step, SDK_SILENCE_MS, '请求超时');

/** Ends when the rider has closed or skipped the advert; fails when there is none to see. */
async function loadSdkSplash(placement: string): Promise<void> {
  const splash = new SdkAdvert('splash', placement);
  const over = new Promise<void>((resolve) => {
    splash.on('closed', resolve);
    splash.on('skipped', resolve);
  });
  try {
    await answered(splash.load());
    await answered(splash.show());
    await over;
  } finally {
    splash.destroy();
  }
}

/** What the server wants to be seen first: nothing, or an advert of the SDK. */
async function playSplash(): Promise<void> {
  try {
    // The server is asked while the SDK gets ready.
    const [record] = await Promise.all([
      answered(advertsOf(AdvertisingSpaceID.appOpen)),
      TobidAdHandle.initAd(),
    ]);
    const advert = record?.advertGroupVos?.[0];
    if (!advert || !sameCode(record?.contentType, 2)) return;
    await loadSdkSplash(placementId(placementIds(advert)));
  } catch (error) {
    console.warn('No splash advert', error);
  }
}

/** Starts the splash advert. However it ends, the rider gets to the main frame. */
export function showSplashAd(enterMain: () => void): void {
  void playSplash().then(() => {
    enterMain();
    showHomeAd();
  });
}
