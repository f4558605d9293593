/*
 * Checks which filter goes out with which page. The faked request notes page and kind as one text
 * and returns that text as its row, so both the requests and the rows tell where they come from.
 */
import { everything } from './recordFilter';
import { SignRecords, type RecordQuery } from './SignRecords';

const wanted = (value: number) => ({ ...everything, selStatus: { value, label: '' } });

/** Tells which pages were asked for, by which kind. One page may fail. */
function open(failing = '') {
  const asked: string[] = [];
  const records = new SignRecords(async ({ page, status }: RecordQuery) => {
    // Page 1 of kind 3 reads `1/3`; without a kind it reads `1/all`.
    const request = `${page}/${status ?? 'all'}`;
    asked.push(request);
    // Comes after the note, so a failed request is listed too.
    if (request === failing) throw new Error('offline');
    return { code: '9000', data: { total: 25, records: [request] } };
  });
  return { records, asked };
}

test('a new filter counts from the next first page on', async () => {
  const { records, asked } = open();
  await records.onFetch(1);
  records.choose(wanted(3));
  // The new kind is chosen already, but this page still belongs to the old list.
  await records.onFetch(2);
  await records.onFetch(1);
  await records.onFetch(2);
  expect(asked).toEqual(['1/all', '2/all', '1/3', '2/3']);
});

test('the old list goes on where the new one could not be had', async () => {
  const { records, asked } = open('1/3');
  await records.onFetch(1);
  records.choose(wanted(3));
  // A failure arrives as undefined, not as a rejection.
  expect(await records.onFetch(1)).toBeUndefined();
  expect(await records.onFetch(2)).toEqual(['2/all']);
  expect(asked).toEqual(['1/all', '1/3', '2/all']);
});
