import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

/** These open the rider's accounts, so the phone's secure storage holds them. */
const secrets = new Set(['token', 'custoToken', 'xiwanTkInfo', 'QYData']);

/**
 * Plain storage keeps a mark for each secret: secure storage outlives an uninstalled app, and what
 * it then still holds counts as gone.
 */
const MARK = 'secure';

/** Phones lose the key to a secret now and then: the rider then logs in again. */
async function readSecret(key: string): Promise<string | null> {
  try {
    return await SecureStore.getItemAsync(key);
  } catch (error) {
    console.warn(`The secure storage can't read ${key}`, error);
    return null;
  }
}

/** Reminders ask the server while the phone lies locked in a pocket. */
const readable = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

export const storage = {
  async get(key: string): Promise<string | null> {
    const text = await AsyncStorage.getItem(key);
    return text !== null && secrets.has(key) ? readSecret(key) : text;
  },

  async set(key: string, text: string): Promise<void> {
    if (secrets.has(key)) await SecureStore.setItemAsync(key, text, readable);
    await AsyncStorage.setItem(key, secrets.has(key) ? MARK : text);
  },

  async remove(key: string): Promise<void> {
    await AsyncStorage.removeItem(key);
    if (secrets.has(key)) await SecureStore.deleteItemAsync(key);
  },
};
