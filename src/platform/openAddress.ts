import { Linking } from 'react-native';

import { refusesAddress } from './refusesAddress';

/** Opens a page, a phone number or another app outside of this one. Tells whether that went well. */
export async function openAddress(address: string): Promise<boolean> {
  if (refusesAddress(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
