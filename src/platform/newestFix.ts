import * as Location from 'expo-location';

import { withTimeout } from '@/utils/withTimeout';

import { FIX_TIMEOUT_MS, RECENT_FIX_MS, type Fix } from './position';

/** Under a roof a phone may have no other fix than its last. */
export async function newestFix(): Promise<Fix> {
  try {
    const fix = Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High });
    return (await withTimeout(fix, FIX_TIMEOUT_MS, 'No fix in time')).coords;
  } catch (error) {
    const last = await Location.getLastKnownPositionAsync({ maxAge: RECENT_FIX_MS });
    if (!last) throw error;
    return last.coords;
  }
}
