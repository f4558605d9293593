import { nativeModule } from './nativeModule';
import { OS } from './os';

interface SpeechOptions {
  /** "5" normal, "10" fast, "15" fastest. */
  speakspeed?: string;
}

interface AndroidSpeech {
  initTTs(): void;
  speak(text: string, options: SpeechOptions): void;
  stopspeak(): void;
}

interface IosSpeech {
  configureOnlineTTS(): void;
  PlayVoice(text: string, rate: number): void;
  Cancel(): void;
}

const android = nativeModule<AndroidSpeech>('BaiduTtsModule');
const ios = nativeModule<IosSpeech>('TTSManager');

const FAST_RATE = 6;
const iosRates: Record<string, number> = { 5: 3, 10: FAST_RATE, 15: 9 };

/** The app's voice. Whatever it says goes through here, and is spoken in this order. */
export const BaiduTts = {
  initTTs: (): void => (OS === 'ios' ? ios.configureOnlineTTS() : android.initTTs()),

  speak(text: string, options: SpeechOptions = {}): void {
    if (OS === 'ios') ios.PlayVoice(text, iosRates[options.speakspeed ?? ''] ?? FAST_RATE);
    else android.speak(text, options);
  },

  /** Also drops what still waits to be spoken. */
  stopspeak: (): void => (OS === 'ios' ? ios.Cancel() : android.stopspeak()),
};
