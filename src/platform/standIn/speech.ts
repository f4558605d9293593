/** A browser with a voice speaks the texts, one after the other. */
function say(text: string, rate: number): void {
  if (!globalThis.speechSynthesis) return;
  const utterance = new SpeechSynthesisUtterance(text);
  speechSynthesis.speak(Object.assign(utterance, { lang: 'zh-CN', rate }));
}

const stop = (): void => globalThis.speechSynthesis?.cancel();

export const BaiduTtsModule = {
  speak: (text: string, { speakspeed = '5' }) => say(text, Number(speakspeed) / 5),
  stopspeak: stop,
};

export const TTSManager = {
  PlayVoice: (text: string, rate: number) => say(text, rate / 3),
  Cancel: stop,
};
