/*
 * Checks which release notes a device gets to see, how they are cut into pages, that times written
 * in uneven forms are still read, and that the version being built has a note.
 */
import { formatTime } from '@/utils/formatTime';

import app from '../../../../app.json';
import { MINUTE } from '../looks';

import { pageOfNotes, type ReleaseNote } from './ReleaseNote';
import { releaseNotes } from './releaseNotes';

/**
 * Starts from a real entry, so a test names only the fields it depends on. The list of notes must
 * not be empty.
 */
const note = (version: string, more: Partial<ReleaseNote> = {}): ReleaseNote => ({
  ...releaseNotes[0]!,
  version,
  ...more,
});

// The last case guards against comparing versions as numbers: 2.10 would then equal 2.1, and the
// note 2.2 would be hidden from it.
it.each([
  ['android', '2.1', ['2.1', '2.0_1']],
  ['android', '2.0', ['2.2', '2.1', '2.0_2', '2.0_1']],
  ['ios', '2.10', ['2.2', '2.1']],
] as const)('on %s with %s installed lists %j', (os, version, listed) => {
  const notes = [
    note('2.2', { notShowV: '2.1' }),
    note('2.1'),
    note('2.0_2', { onlyShowV: '2.0' }),
    note('2.0_1', { OS: ['android'] }),
  ];
  expect(pageOfNotes(notes, { os, version }, 1).map((one) => one.version)).toEqual(listed);
});

it('cuts the pages after filtering', () => {
  // The odd numbers are for iOS, 25 in all, which gives pages of 10, 10 and 5. Cutting first would
  // leave only five on the first page.
  const notes = Array.from({ length: 50 }, (_, n) =>
    note(`${n}`, { OS: [n % 2 ? 'ios' : 'android'] }),
  );
  const pages = [1, 2, 3].map((page) => pageOfNotes(notes, { os: 'ios', version: '' }, page));
  expect(pages.map((page) => [page[0]?.version, page.length])).toEqual([
    ['1', 10],
    ['21', 10],
    ['41', 5],
  ]);
});

it.each([
  ['2025-6-09 17:00', '2025-06-09 17:00'],
  ['2023-02-20 20.00', '2023-02-20 20:00'],
  ['2022-09-26 0:0', '2022-09-26 00:00'],
])('reads the time %s', (time, shown) => expect(formatTime(time, MINUTE)).toBe(shown));

// Raising the version in app.json without adding a note makes this fail.
it('has an entry for the version that is being built', () => {
  expect(releaseNotes.map(({ version }) => version)).toContain(app.expo.version);
});
