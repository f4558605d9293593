import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

/** These open the rider's accounts or hold identity numbers, so the phone's secure storage holds them. */
const secrets = new Set(['token', 'custoToken', 'xiwanTkInfo', 'QYData', 'checkedUser']);

/**
 * Plain storage keeps a mark for each secret: secure storage outlives an uninstalled app, and what
 * it then still holds counts as gone.
 */
const MARK = 'secure';

/** Reminders ask the server while the phone lies locked in a pocket. No backup takes them along. */
const readable = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

async function write(key: string, text: string | null): Promise<void> {
  const isSecret = secrets.has(key);
  if (text === null) {
    await AsyncStorage.removeItem(key);
    if (isSecret) await SecureStore.deleteItemAsync(key);
  } else {
    if (isSecret) await SecureStore.setItemAsync(key, text, readable);
    await AsyncStorage.setItem(key, isSecret ? MARK : text);
  }
}

/** Copies of lines lie under the line's id and direction. */
const LINE_COPY = /_[01]$/;

/** Android gives the app 6 MB, which the copies of lines fill in time. */
async function makeRoom(): Promise<void> {
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter((key) => LINE_COPY.test(key)));
}

/** What the phone could not store, or not remove (null), counts for as long as the app runs. */
const unwritten = new Map<string, string | null>();

async function keep(key: string, text: string | null): Promise<void> {
  try {
    await write(key, text).catch(async () => {
      await makeRoom();
      await write(key, text);
    });
    unwritten.delete(key);
  } catch (error) {
    console.warn(`The phone did not store ${key}`, error);
    unwritten.set(key, text);
  }
}

/** Phones lose the key to a secret now and then: the rider then logs in again. */
async function read(key: string): Promise<string | null> {
  try {
    const text = await AsyncStorage.getItem(key);
    return text !== null && secrets.has(key) ? await SecureStore.getItemAsync(key) : text;
  } catch (error) {
    console.warn(`The phone can't read ${key}`, error);
    return null;
  }
}

/** Never fails: neither a full phone nor a lost key may keep a rider out of the app. */
export const storage = {
  async get(key: string): Promise<string | null> {
    const text = unwritten.get(key);
    return text === undefined ? read(key) : text;
  },

  set: (key: string, text: string): Promise<void> => keep(key, text),
  remove: (key: string): Promise<void> => keep(key, null),
};
