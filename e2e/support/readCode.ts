import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import { PNG } from 'pngjs';

/** What a reader makes of a PNG picture of a code: its bytes as hexadecimal digits. */
export function readPicture(picture: Buffer): string {
  const { data, width, height } = PNG.sync.read(picture);
  const code = jsQR(new Uint8ClampedArray(data), width, height);
  return Buffer.from(code?.binaryData ?? []).toString('hex');
}

/** What a reader makes of the ride code on view. */
export const readCode = async (page: Page): Promise<string> =>
  readPicture(await page.getByRole('img', { name: '二维码' }).screenshot());
