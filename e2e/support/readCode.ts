import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import { PNG } from 'pngjs';

const photograph = async (page: Page) =>
  PNG.sync.read(await page.getByRole('img', { name: '二维码' }).screenshot());

/** What a reader makes of the ride code on view: its bytes as hexadecimal digits. */
export async function readCode(page: Page): Promise<string> {
  const { data, width, height } = await photograph(page);
  const code = jsQR(new Uint8ClampedArray(data), width, height);
  return Buffer.from(code?.binaryData ?? []).toString('hex');
}

/** How wide the white, black and grey stretches along the symbol's upper edge are, in pixels. */
export async function measureCode(page: Page): Promise<number[]> {
  const { data, width } = await photograph(page);
  const shade = (at: number) => data[at * 4]!;
  const firstDark = Array.from({ length: data.length / 4 }, (_, at) => at).find(
    (at) => shade(at) < 128,
  )!;
  const row = Math.floor(firstDark / width) + 1;
  const stretches: number[] = [];
  for (let x = 0; x < width; x++) {
    const at = row * width + x;
    if (x > 0 && shade(at) === shade(at - 1)) stretches[stretches.length - 1]!++;
    else stretches.push(1);
  }
  return stretches;
}
