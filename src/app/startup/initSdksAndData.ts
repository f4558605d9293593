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
  else await showSplashAd(enterMain);
}

export async function initSdksAndData(): Promise<void> {
  await attempt(bindMetroOnce);
  void attempt(async () => XiwanBusHandle.Init(await device.uniqueId()));
  // Both listen before the first screen that could ask for them.
  await attempt(startReminder);
  await attempt(startBroadcast);
  await attempt(openMain);
  void fetchLineLists();
}
