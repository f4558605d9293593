/*
 * Plays out races between loads by holding each load open until the test answers it. Every request
 * is recorded with its page number in the order asked, so a test can answer late or out of order,
 * then compare the view and the list of pages asked for.
 */
import { Pages } from './Pages';

const SIZE = 2;

/** Pages whose answers come when the test gives them, in its own order. */
function openPages() {
  const asked: { page: number; answer: (rows?: string[]) => Promise<void> }[] = [];
  const load = (page: number) =>
    new Promise<string[] | undefined>((resolve) => {
      asked.push({
        page,
        answer: async (rows) => {
          // The pending `load` goes on only in a later microtask, so the awaits let it store its
          // result before the test reads the view.
          resolve(rows);
          await Promise.resolve();
          await Promise.resolve();
        },
      });
    });
  const pages = new Pages(load, SIZE);
  return { pages, asked, view: pages.current };
}

test('page after page, until one is not full', async () => {
  const { pages, asked, view } = openPages();
  void pages.reload();
  // Ignored, because `reload` has set the state to 'loading' before its first await.
  void pages.loadMore();
  await asked[0]!.answer(['a', 'b']);
  void pages.loadMore();
  expect(view()).toEqual({ rows: ['a', 'b'], isComplete: false, state: 'loading' });
  await asked[1]!.answer(['c']);
  // One row is fewer than SIZE, so the list is complete and page 3 is never asked for.
  void pages.loadMore();
  expect(view()).toEqual({ rows: ['a', 'b', 'c'], isComplete: true, state: 'idle' });
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
});

test('what was asked for before a reload no longer counts', async () => {
  const { pages, asked, view } = openPages();
  void pages.reload();
  await asked[0]!.answer(['old', 'old']);
  void pages.loadMore();
  // Overtakes the open request for page 2; that one is answered last and must not append its row.
  void pages.reload();
  await asked[2]!.answer(['new', 'new']);
  await asked[1]!.answer(['old']);
  expect(view()).toEqual({ rows: ['new', 'new'], isComplete: false, state: 'idle' });
});

test('a page that failed is asked for again; a failed reload leaves the list as it was', async () => {
  const { pages, asked, view } = openPages();
  void pages.reload();
  await asked[0]!.answer(undefined);
  expect(view()).toEqual({ rows: [], isComplete: false, state: 'failed' });
  void pages.loadMore();
  await asked[1]!.answer(['a', 'b']);
  void pages.loadMore();
  // Page 2 failed while one page was loaded, so the next `loadMore` asks for 1 + 1 = 2 again.
  await asked[2]!.answer(undefined);
  expect(view()).toEqual({ rows: ['a', 'b'], isComplete: false, state: 'failed' });
  void pages.loadMore();
  await asked[3]!.answer(['c']);
  void pages.reload();
  // Page 1 is not beyond the two loaded pages, so the state returns to 'idle' rather than
  // 'failed'.
  await asked[4]!.answer(undefined);
  expect(view()).toEqual({ rows: ['a', 'b', 'c'], isComplete: true, state: 'idle' });
  expect(asked.map(({ page }) => page)).toEqual([1, 1, 2, 2, 1]);
});

test('another question starts empty, and its failure brings no old row back', async () => {
  const { pages, asked, view } = openPages();
  void pages.reload();
  await asked[0]!.answer(['old']);
  // Sets the loaded count back to 0, which is why the failure of page 1 now shows as 'failed'.
  void pages.restart();
  expect(view()).toEqual({ rows: [], isComplete: false, state: 'loading' });
  await asked[1]!.answer(undefined);
  expect(view()).toEqual({ rows: [], isComplete: false, state: 'failed' });
});
