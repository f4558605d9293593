import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** Neither a locked phone nor the app's own voice may silence the sound. */
const mode = {
  shouldPlayInBackground: true,
  playsInSilentMode: true,
  interruptionMode: 'mixWithOthers',
} as const;

/** Plays the file at full volume once it has loaded. One that doesn't load is skipped. */
export async function playSound(address: string): Promise<void> {
  await setAudioModeAsync(mode);
  const player = createAudioPlayer(address);
  player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    if (didJustFinish || error) player.remove();
  });
  player.play();
}
