/*
 * Checks what each platform gets: for an iPhone just the `incognito` flag, for Android the script
 * itself, run through `new Function` against fake browser objects. All visits share one map, so
 * each finds what the earlier ones left there.
 */
import { storageProps } from './storageProps';

test.each([
  ['the first rider', false, 0, false],
  ['a private page', true, 0, true],
  ['a later rider', false, 1, true],
  ['a rider who is not known yet', false, undefined, true],
])("an iPhone's store for %s", (_, isPrivate, changes, incognito) => {
  expect(storageProps('ios', isPrivate, changes)).toEqual({ incognito });
});

test('on Android a site keeps what it stored until another rider opens it', async () => {
  const kept = new Map<string, string>();
  const storage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
    clear: () => kept.clear(),
  };
  const databases = { databases: async () => [{ name: 'orders' }], deleteDatabase: jest.fn() };
  const read: unknown[] = [];

  /** The page reads its storage before our script runs, and saves what it knows when it ends. */
  async function open(changes: number): Promise<void> {
    const token = kept.get('token');
    read.push(token);
    // The page's own save comes first in the list and the script's `pagehide` handler after it, so
    // a token saved on the way out is still wiped.
    const ends = [() => token && kept.set('token', token)];
    let startsAgain = false;
    const script = storageProps('android', false, changes).injectedJavaScriptBeforeContentLoaded;
    new Function('localStorage', 'indexedDB', 'addEventListener', 'location', script ?? '')(
      storage,
      databases,
      (name: string, end: () => undefined) => name === 'pagehide' && ends.push(end),
      { reload: () => (startsAgain = true) },
    );
    // Lets the promise chain behind `indexedDB.databases()` run out, so that `startsAgain` is set
    // before it is looked at.
    await new Promise(setImmediate);
    ends.forEach((end) => end());
    if (startsAgain) await open(changes);
  }

  await open(0);
  kept.set('token', 'first');
  await open(0);
  await open(1);
  // Three calls give four reads: `open(1)` reads 'first', finds mark '0', empties the storage and
  // starts again, this time reading nothing.
  expect(read).toEqual([undefined, 'first', 'first', undefined]);

  // A login page that begins by emptying the storage must not lose its login at the next load.
  kept.clear();
  kept.set('token', 'second');
  await open(1);
  expect(read.slice(4)).toEqual(['second']);
  expect(databases.deleteDatabase.mock.calls).toEqual([['orders']]);
});
