import { expect, test } from './support/test';

test('the page loads and the app draws itself', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.goto('/');
  await expect(page.locator('#root > *')).not.toHaveCount(0);
  expect(errors).toEqual([]);
});
