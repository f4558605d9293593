import { randomBytes } from 'node:crypto';

import { PNG } from 'pngjs';
import { encode } from 'uqr';

/** What a ride code carries: never twice the same, and no text. */
const payload = (cardNo: string): Buffer =>
  Buffer.concat([Buffer.from(`\nA${cardNo}\xff`, 'latin1'), randomBytes(32)]);

export const rideCode = (cardNo: unknown) => ({ qrcode: payload(String(cardNo)).toString('hex') });

export const rideCodes = (cardNo: unknown) => [1, 2, 3].map(() => rideCode(cardNo));

const PIXELS_PER_MODULE = 8;

/** A ride code as a PNG picture in base64. */
export function rideCodePicture(cardNo: string): string {
  const { data, size } = encode([...payload(cardNo)], { ecc: 'M' });
  const side = size * PIXELS_PER_MODULE;
  const png = new PNG({ width: side, height: side, colorType: 0 });
  for (let at = 0; at < side * side; at++) {
    const x = Math.floor((at % side) / PIXELS_PER_MODULE);
    const y = Math.floor(at / side / PIXELS_PER_MODULE);
    png.data.fill(data[y]?.[x] ? 0 : 255, at * 4, at * 4 + 3);
    png.data[at * 4 + 3] = 255;
  }
  return PNG.sync.write(png, { colorType: 0 }).toString('base64');
}
