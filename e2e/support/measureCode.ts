import type { Page } from '@playwright/test';
import { PNG } from 'pngjs';

/**
 * How wide, in pixels, the stretches of one shade are along the upper edge of the symbol on view. The
 * first and the last are the white around it.
 */
export async function measureCode(page: Page): Promise<number[]> {
  const picture = await page.getByRole('img', { name: '二维码' }).screenshot();
  const { data, width, height } = PNG.sync.read(picture);
  const rowAt = (y: number) =>
    Array.from({ length: width }, (_, x) => data[(y * width + x) * 4] ?? 0);
  const rows = Array.from({ length: height }, (_, y) => rowAt(y));
  const edge = rows.find((row) => row.includes(0)) ?? [];
  return edge.reduce<number[]>((stretches, shade, x) => {
    if (x > 0 && shade === edge[x - 1]) stretches[stretches.length - 1]!++;
    else stretches.push(1);
    return stretches;
  }, []);
}
