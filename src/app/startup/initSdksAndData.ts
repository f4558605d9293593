import { device } from '@/platform/device';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';

import { showSplashAd } from '../adverts/showSplashAd';
import { startBroadcast } from '../broadcast/startBroadcast';
import { appUpdate } from '../hotUpdate/appUpdate';
import { startReminder } from '../reminder/startReminder';

import { attempt } from './attempt';
import { bindMetroOnce } from './bindMetroOnce';
import { enterMain } from './enterMain';
import { fetchLineLists } from './fetchLineLists';

/** A found update restarts the app soon: then nothing stands before the main frame. */
async function openMain(): Promise<void> {
  const { hasUpdate } = await appUpdate.checkUpdate();
  if (hasUpdate) enterMain();
  else showSplashAd(enterMain);
}

/** Nothing here waits for the other, so that the rider gets to the main frame soon. */
export async function initSdksAndData(): Promise<void> {
  void attempt(bindMetroOnce);
  void attempt(async () => XiwanBusHandle.Init(await device.uniqueId()));
  void attempt(startReminder);
  void attempt(startBroadcast);
  await attempt(openMain);
  void fetchLineLists();
}
