import { startAnalytics } from '@/platform/analytics';
import { onAppActive } from '@/platform/appState';
import { BaiduTts } from '@/platform/BaiduTts';
import { clearCookies } from '@/platform/clearCookies';
import { GetuiHelper } from '@/platform/GetuiHelper';
import { startWakeWord } from '@/platform/wakeWord';
import { WechatHelper } from '@/platform/WechatHelper';

import { initVoiceBroadcastSettings } from '../broadcast/initVoiceBroadcastSettings';
import { eventBus } from '../eventBus';
import { loadRiderChanges } from '../pageMemory';
import { startPush } from '../push/startPush';
import { settings } from '../settings/settings';
import { store } from '../store';

import { attempt } from './attempt';
import { checkAgreementUpdates } from './checkAgreementUpdates';
import { enterMain, mainEntered } from './enterMain';
import { initLocation } from './initLocation';
import { initSdksAndData } from './initSdksAndData';

async function welcomeBack(): Promise<void> {
  eventBus.emit('upDateTimeOut');
  void checkAgreementUpdates();
  if (await store.get('cid')) GetuiHelper.setBadge(0);
}

/**
 * An Android phone may close the app's window and keep the app itself, as for a running reminder.
 * The next window begins on the start picture again, and nobody else takes the rider on from there.
 */
async function reopenMain(): Promise<void> {
  await mainEntered;
  enterMain();
  await initLocation();
}

let started = false;

/** Starts every service, once in a run. A rider who passes the gates again finds them running. */
export function initServices(): void {
  if (started) return void attempt(reopenMain);
  started = true;

  void attempt(clearCookies);
  void attempt(loadRiderChanges);
  void attempt(() => WechatHelper.registerApp(settings.wechatAppId));
  void attempt(initVoiceBroadcastSettings);
  void attempt(BaiduTts.initTTs);
  onAppActive(() => void attempt(welcomeBack));
  void attempt(startPush);
  void attempt(initSdksAndData);
  void attempt(startWakeWord);
  void attempt(startAnalytics);
  void attempt(initLocation);
}
