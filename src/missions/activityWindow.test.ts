/*
 * Checks windowNotice at both edges of a window, one second outside them, and with unreadable
 * times.
 */
import { windowNotice } from './activityWindow';

/**
 * One bound has a T and the other a space: both forms must parse.
 */
const [START, END] = ['2026-02-05T00:00:00', '2026-02-11 23:59:59'];

test.each([
  ['2026-02-04 23:59:59', START, END, '活动尚未开始，请耐心等待'],
  ['2026-02-05 00:00:00', START, END, undefined],
  ['2026-02-11 23:59:59', START, END, undefined],
  ['2026-02-12 00:00:00', START, END, '活动已结束，感谢您的参与'],
  ['2020-01-01 00:00:00', undefined, '', undefined],
  ['2099-01-01 00:00:00', 'soon', undefined, undefined],
  [undefined, START, END, undefined],
])('at %s, from %s to %s', (now, start, end, notice) => {
  expect(windowNotice(now, start, end)).toBe(notice);
});
