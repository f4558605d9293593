import { after, screenForTest } from './screenForTest';

it('goes back by itself, but never from a screen that the rider has opened or left', async () => {
  const { screen, seen } = await screenForTest();
  void screen.goBackAfter(2000);
  screen.setInFront(false);
  await after(2000);
  expect(seen).toEqual([]);
  screen.setInFront(true);
  await after();
  expect(seen).toEqual(['back']);

  void screen.goBackAfter(2000);
  screen.close();
  await after(2000);
  expect(seen).toEqual(['back']);
});
