/*
 * Checks how a title is cut around the searched text, with each marked part put in angle brackets
 * so that one string shows the whole cut.
 */
import { highlight } from './HighlightText';

const marked = (title: string, searched: string) =>
  highlight(title, searched)
    .map(({ text, isMarked }) => (isMarked ? `<${text}>` : text))
    .join('');

// In 112路 the two neighbouring ones are marked separately; the empty text between them is dropped.
test.each([
  ['市民广场', '广场', '市民<广场>'],
  ['K1路', 'k', '<K>1路'],
  ['112路', '1', '<1><1>2路'],
  ['12(A+B)*.路', '(A+B)*.', '12<(A+B)*.>路'],
  ['12路', '(', '12路'],
  ['12路', '[\\', '12路'],
  ['12路', '', '12路'],
])('in %s the text %s marks %s', (title, searched, expected) => {
  expect(marked(title, searched)).toBe(expected);
});
