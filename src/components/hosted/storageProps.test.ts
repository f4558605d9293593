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
  async function open(changes: number) {
    const script = storageProps('android', false, changes).injectedJavaScriptBeforeContentLoaded;
    await new Function('localStorage', 'indexedDB', script ?? '')(storage, databases);
    return kept.get('token');
  }

  await open(0);
  kept.set('token', 'first');
  expect(await open(0)).toBe('first');
  expect(await open(1)).toBeUndefined();

  // A login page that begins by emptying the storage must not lose its login at the next load.
  kept.clear();
  kept.set('token', 'second');
  expect(await open(1)).toBe('second');
  expect(databases.deleteDatabase.mock.calls).toEqual([['orders']]);
});
