import { askForLocation } from '@/platform/location';
import { openSystemSettings } from '@/platform/openSystemSettings';

/** Asks for the permission to locate the phone; tells whether the app has it now. */
export async function handelOpenPosition(): Promise<boolean> {
  try {
    const answer = await askForLocation();
    // The phone no longer asks: only its settings help.
    if (answer === 'blocked') await openSystemSettings();
    return answer === 'granted';
  } catch {
    return false;
  }
}
