/*
 * Asks the phone to load the sound and, only once that has resolved, to play it.
 */
import { callPhone } from './standIn/phone';

export async function playSound(address: string): Promise<void> {
  await callPhone('Sound', 'load', [address]);
  await callPhone('Sound', 'play', [address]);
}
