/*
 * Picks the native module by platform and starts it: one call on iOS, two on Android, with
 * initWakeup before initVoice. None of them reports an outcome here.
 */
import { nativeModule } from './nativeModule';
import { OS } from './os';

interface AndroidVoice {
  initWakeup(): void;
  initVoice(): void;
}

interface IosVoice {
  initAudioTransition(): void;
}

/** Readies the modules that listen for the assistant's name. */
export function startWakeWord(): void {
  if (OS === 'ios') {
    nativeModule<IosVoice>('VoiceWakeupModule').initAudioTransition();
    return;
  }
  const voice = nativeModule<AndroidVoice>('BaiDuVoiceModule');
  voice.initWakeup();
  voice.initVoice();
}
