import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

import { OS } from './os';

/** What the phone keeps so that it need not be loaded again. */
export interface PhoneCache {
  /** Bytes */
  size(): Promise<number>;
  clear(): Promise<void>;
}

/** Where the system's web views and the picture library keep their files. */
const folders =
  OS === 'ios'
    ? { http: 'WebKit', images: 'com.hackemist.SDImageCache' }
    : { http: 'WebView', images: 'image_manager_disk_cache' };

const sizeOf = (folder: string) => new Directory(Paths.cache, folder).size ?? 0;

export const httpCache: PhoneCache = {
  size: async () => sizeOf(folders.http),
  async clear() {
    const folder = new Directory(Paths.cache, folders.http);
    if (folder.exists) folder.delete();
  },
};

export const imageCache: PhoneCache = {
  size: async () => sizeOf(folders.images),
  async clear() {
    await Image.clearDiskCache();
  },
};
