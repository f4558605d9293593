import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import { PNG } from 'pngjs';

/** What a reader makes of the ride code on view: its bytes as hexadecimal digits. */
export async function readCode(page: Page): Promise<string> {
  const picture = await page.getByRole('img', { name: '二维码' }).screenshot();
  const { data, width, height } = PNG.sync.read(picture);
  const code = jsQR(new Uint8ClampedArray(data), width, height);
  return Buffer.from(code?.binaryData ?? []).toString('hex');
}
