import { readFileSync } from 'node:fs';
import path from 'node:path';

import type { Answer } from '../exchange';

/** Any video of the operator: a few seconds that scripts/recordClip.ts has drawn. */
export const clip = (): Answer => ({
  status: 200,
  type: 'video/mp4',
  body: new Uint8Array(readFileSync(path.join(__dirname, 'clip.mp4'))),
});
