import { toastUtil } from '@/components/overlay/toast';
import type { DownloadProgress } from '@/platform/hotUpdate';

/** Steps in which a download is told: a blind rider would hear of every single percent. */
const STEP = 10;

/** Tells the rider how far one download is. Without a known size there is nothing to tell. */
export function progressTeller(): (progress: DownloadProgress) => void {
  let told = 0;
  return ({ received, total }) => {
    const percent = total > 0 ? Math.floor(((received / total) * 100) / STEP) * STEP : 0;
    if (percent <= told) return;
    told = percent;
    toastUtil.message(`正在更新:${percent}%`);
  };
}
