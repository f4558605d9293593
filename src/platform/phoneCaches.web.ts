/*
 * Stands in for the phone's two caches on the web: each starts at a fixed number of bytes and
 * counts 0 once cleared.
 */
import type { PhoneCache } from './phoneCaches';
import { callPhone } from './standIn/phone';

function standIn(module: string, bytes: number): PhoneCache {
  let size = bytes;
  return {
    size: () => callPhone(module, 'size', [], () => size),
    clear: () => callPhone(module, 'clear', [], () => void (size = 0)),
  };
}

export const httpCache = standIn('HttpCache', 1_572_864);
export const imageCache = standIn('ImageCache', 262_144);
