import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { reloadAppAsync } from 'expo';

import { pause } from '@/utils/pause';

import { phone } from './phone';

/** An update as a tester describes it: bytes, milliseconds, and what the app asks of any update. */
interface StandInUpdate {
  update: true;
  signature: string;
  size: number;
  delay: number;
}

const STEPS = 4;

/**
 * There is no update until a tester answers "check" with a `StandInUpdate`. Its package is `size`
 * zero bytes, and the handle of the downloaded version is that size.
 */
export const HotUpdateModule = {
  isFirstRun: () => false,
  isRolledBack: () => false,
  check: () => ({}),

  async download({ size, delay }: StandInUpdate): Promise<string> {
    for (let step = 1; step <= STEPS; step++) {
      await pause(delay / STEPS);
      phone.emit('HotUpdateModule', 'progress', { received: (size * step) / STEPS, total: size });
    }
    return String(size);
  },

  digest: (version: string) => bytesToHex(sha256(new Uint8Array(Number(version)))),
  switchTo: () => reloadAppAsync(),
};
