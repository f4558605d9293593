/*
 * Tests the catalogue's handling of search, choice and late answers without any screen. Every load
 * stays pending until the test answers it, which lets a test fix the order in which answers
 * arrive. Once the entries are there, the first one that matches is asked for by itself, so most
 * tests deal with that load besides their own choices.
 */
import { Catalogue } from './Catalogue';

/** A catalogue whose contents come when, and as, a test lets them. */
function setUp() {
  // Holds the resolver for each entry whose content was asked for, so its keys also show which
  // requests were made.
  const asked: Record<string, (content?: string) => void> = {};
  // Replaced at each call of loadEntries, so that list answers the latest request; the retry test
  // relies on this.
  let answerEntries = (_?: string[]) => {};
  const catalogue = new Catalogue<string, string>({
    loadEntries: () => new Promise((resolve) => (answerEntries = resolve)),
    matches: (entry, searchText) => entry.startsWith(searchText),
    loadContent: (entry) => new Promise((resolve) => (asked[entry] = resolve)),
  });
  void catalogue.load();

  // Lets the promise callbacks that are already queued run, so that the catalogue has taken in an
  // answer before the test looks at it.
  const settled = () => new Promise(process.nextTick);
  // Called without entries it answers undefined, which stands for a failed load.
  const list = (...entries: string[]) => {
    answerEntries(entries[0] ? entries : undefined);
    return settled();
  };
  const answer = (entry: string) => {
    asked[entry]!(`in ${entry}`);
    return settled();
  };
  const fail = (entry: string) => {
    asked[entry]!();
    return settled();
  };
  return {
    catalogue,
    asked,
    list,
    answer,
    fail,
    // Reduces the open item to its entry, so that the tests need not spell out contents.
    view: () => ({ ...catalogue.current(), open: catalogue.current().open?.entry }),
  };
}

test('a text typed before the entries are there narrows them down', async () => {
  const { catalogue, list, answer, view, asked } = setUp();
  void catalogue.search('b');
  await list('a1', 'b1', 'b2');
  await answer('b1');
  expect(view()).toEqual({ entries: ['b1', 'b2'], open: 'b1', awaited: undefined });
  // The search came first, so a1 was filtered out before its content could be asked for.
  expect(Object.keys(asked)).toEqual(['b1']);
});

test('of several choices the last one opens, in whichever order they are answered', async () => {
  const { catalogue, list, answer, view } = setUp();
  await list('a1', 'b1', 'b2');
  void catalogue.choose('b1');
  void catalogue.choose('b2');
  await answer('b2');
  await answer('b1');
  // The first entry was asked for when the list came; its answer arrives last and still must not
  // displace b2.
  await answer('a1');
  expect(view()).toMatchObject({ open: 'b2', awaited: undefined });
});

test('a choice that fails leaves open what was', async () => {
  const { catalogue, list, answer, fail, view } = setUp();
  await list('a1', 'b1');
  await answer('a1');
  void catalogue.choose('b1');
  expect(view()).toMatchObject({ open: 'a1', awaited: 'b1' });
  await fail('b1');
  expect(view()).toMatchObject({ open: 'a1', awaited: undefined });
});

test('nothing stays or gets open that the search has taken off the list', async () => {
  const { catalogue, list, answer, fail, view } = setUp();
  await list('a1', 'b1', 'b2');
  await answer('a1');
  void catalogue.search('b');
  // The search removes the open a1, and the first entry left, b1, is asked for in its place.
  expect(view()).toMatchObject({ open: undefined, awaited: 'b1' });
  await fail('b1');
  expect(view()).toMatchObject({ open: undefined, awaited: undefined });

  void catalogue.choose('b2');
  void catalogue.search('c');
  // No entry matches "c", so the content of b2 arrives for a choice that no longer counts.
  await answer('b2');
  expect(view()).toEqual({ entries: [], open: undefined, awaited: undefined });
});

test('entries that could not be had are asked for again', async () => {
  const { catalogue, list, view } = setUp();
  await list();
  expect(view()).toMatchObject({ hasFailed: true });
  void catalogue.load();
  expect(view()).toMatchObject({ hasFailed: false });
  await list('a1');
  expect(view()).toMatchObject({ entries: ['a1'], awaited: 'a1' });
});

test('a closed catalogue asks for nothing more', async () => {
  const { catalogue, list, asked } = setUp();
  catalogue.close();
  await list('a1');
  expect(asked).toEqual({});
});
