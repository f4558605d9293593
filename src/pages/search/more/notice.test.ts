/*
 * Pins down what counts as a tag, that entities such as `&nbsp;` stay as written, and that an
 * unreadable time becomes empty text.
 */
import { articleOf, previewOf } from './notice';

const notice = (content: string) => ({ title: '12路改道', content, createTime: 'soon' });

test.each([
  ['<p>临时<b>改道</b>&nbsp;</p>', '临时改道&nbsp;'],
  ['<img src="/a.png">', ''],
  ['票价 < 2元', '票价 < 2元'],
  ['<>空', '<>空'],
])('%s reads %s', (content, preview) => {
  expect(previewOf(notice(content))).toBe(preview);
});

test('an unreadable time is left out', () => {
  expect(articleOf(notice('a'))).toMatchObject({ params: { article: { time: '' } } });
});
