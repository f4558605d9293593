import { device } from '@/platform/device';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';

import { showSplashAd } from '../adverts/showSplashAd';
import { startBroadcast } from '../broadcast/startBroadcast';
import { eventBus } from '../eventBus';
import { appUpdate } from '../hotUpdate/appUpdate';
import { registerUpdateUserInfoCallBack } from '../metroIdentity';
import { startReminder } from '../reminder/startReminder';
import { isUserLogin } from '../session';
import { store } from '../store';

import { attempt } from './attempt';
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

async function bindIfLoggedIn(): Promise<void> {
  if (!(await isUserLogin()) || (await store.get('openCount')) !== '1') return;
  await store.save('openCount', '2');
  registerUpdateUserInfoCallBack();
}

/** The metro SDK learns once in a run whom to ask for the rider: now, or at the first login. */
async function bindMetroOnce(): Promise<void> {
  eventBus.addListener('setDT', () => void bindIfLoggedIn());
  await store.save('openCount', '1');
  await bindIfLoggedIn();
}
