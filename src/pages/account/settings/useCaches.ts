import { useEffect, useState } from 'react';

import { toastUtil } from '@/components/overlay/toast';
import { httpCache, imageCache, type PhoneCache } from '@/platform/phoneCaches';

const MEGABYTE = 1_048_576;

/** What the phone keeps for the app, and the way to throw it away. */
export function useCaches() {
  const [images, setImages] = useState(0);
  const [http, setHttp] = useState(0);

  const measure = () => {
    follow(imageCache, setImages);
    follow(httpCache, setHttp);
  };
  useEffect(measure, []);

  const clearCache = async () => {
    try {
      await httpCache.clear();
      await imageCache.clear();
    } catch (error) {
      console.warn('The caches were not cleared', error);
      return;
    }
    measure();
    toastUtil.message('清除缓存成功！');
  };

  return { size: `${((images + http) / MEGABYTE).toFixed(2)}MB`, clearCache };
}

/** A size that can't be measured stays as it was. */
const follow = (cache: PhoneCache, set: (bytes: number) => void) =>
  void cache.size().then(set, (error) => console.warn('A cache was not measured', error));
