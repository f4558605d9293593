/*
 * Checks the HTML and the Markdown parser by the blocks they give. plainText compares the words
 * alone, toEqual also the looks, depths and markers. toEqual passes over undefined properties, so
 * the expected blocks needn't name a marker that is unset.
 */
import { plainText } from './RichBlock';
import { htmlBlocks } from './htmlBlocks';
import { markdownBlocks } from './markdownBlocks';

// In the second case the white space between the paragraphs makes no block, the no-break space
// survives the collapsing of spaces, and the br breaks the line within one block.
it.each([
  ['<p>abc</p>', 'abc'],
  ['<p>a&nbsp;&lt;b&gt;</p>\n  <p> c<br>d</p>', 'a\u00a0<b>\nc\nd'],
  ['<style>p{}</style>a<script>alert(1)</script><img src=x onerror=y>', 'a'],
  ['</div>1 < 2<b>unclosed', '1 < 2unclosed'],
])('the HTML %j says %j', (html, text) => expect(plainText(htmlBlocks(html))).toBe(text));

it('keeps the looks, links and numbers of HTML', () => {
  expect(
    htmlBlocks('<ol><li><p><b>a</b></p></li><li><a href="tel:1"><i>b</i></a></li></ol>c'),
  ).toEqual([
    { depth: 1, marker: '1.', spans: [{ bold: true, text: 'a' }] },
    { depth: 1, marker: '2.', spans: [{ italic: true, link: 'tel:1', text: 'b' }] },
    { spans: [{ text: 'c' }] },
  ]);
});

// A script tag is shown as typed here, where htmlBlocks leaves it out with its text.
it.each([
  ['<script>alert(1)</script>', '<script>alert(1)</script>'],
  ['a <img src=x> b', 'a <img src=x> b'],
  ['![线路图](https://a.example/p.png)', '线路图'],
  ['A &amp; B "c" `<d>`', 'A & B "c" <d>'],
  ['|站|时|\n|-|-|\n|东站|7:30|', '站 | 时\n东站 | 7:30'],
])('the Markdown %j says %j', (markdown, text) =>
  expect(plainText(markdownBlocks(markdown))).toBe(text),
);

it('keeps the looks, links and lists of Markdown', () => {
  expect(markdownBlocks('# a\n\n3. **b**\n   - [c](tel:1)')).toEqual([
    { isHeading: true, spans: [{ text: 'a' }] },
    { depth: 1, marker: '3.', spans: [{ bold: true, text: 'b' }] },
    { depth: 2, marker: '•', spans: [{ link: 'tel:1', text: 'c' }] },
  ]);
});
