import * as Speech from 'expo-speech';

const warn = (error: unknown) => console.warn("The phone's voice failed", error);

/** The phone keeps the queue: a text is spoken after those before it. */
const say = (text: string, options: Speech.SpeechOptions) =>
  Speech.speak(text, { ...options, onError: warn });

const stop = (): void => void Speech.stop().catch(warn);

const androidRates: Record<string, number> = { 5: 1, 10: 1.5, 15: 2 };

export const BaiduTtsModule = {
  /** Starts the engine. What is said before it runs comes late, and can't be stopped. */
  initTTs: (): void => void Speech.getAvailableVoicesAsync().catch(warn),

  // With a region in it, the language is not found.
  speak: (text: string, { speakspeed = '5' }): void =>
    say(text, { language: 'zh', rate: androidRates[speakspeed] ?? 1 }),

  stopspeak: stop,
};

/** An iPhone's scale is steep: at 2 nobody can follow. */
const iosRates: Record<number, number> = { 3: 1, 6: 1.1, 9: 1.25 };

export const TTSManager = {
  configureOnlineTTS(): void {},

  // In the app's own audio session the ring switch would mute it.
  PlayVoice: (text: string, rate: number): void =>
    say(text, { language: 'zh-CN', rate: iosRates[rate] ?? 1, useApplicationAudioSession: false }),

  Cancel: stop,
};
