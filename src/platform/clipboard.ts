import { getStringAsync, setStringAsync } from 'expo-clipboard';

export const clipboard = {
  /** Says whether the clipboard has taken the text. */
  write: (text: string): Promise<boolean> => setStringAsync(text).catch(() => false),
  read: (): Promise<string> => getStringAsync().catch(() => ''),
};
