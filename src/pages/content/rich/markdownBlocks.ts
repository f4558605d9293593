/*
 * Turns the token tree of marked into the same flat paragraphs that htmlBlocks gives. blocksOf
 * walks the block tokens and hands place down through quotes and lists; spansOf walks the inline
 * tokens and gathers looks on the way to the text. A kind without its own case shows its source
 * when inline, and is dropped between paragraphs.
 */
import { Lexer, type MarkedToken, type Token, type Tokens } from 'marked';

import { BULLET, type RichBlock, type SpanLook, type BlockPlace, type RichSpan } from './RichBlock';
import { decodeEntities } from './htmlBlocks';

const spansOf = (tokens: Token[], look: SpanLook = {}): RichSpan[] =>
  (tokens as MarkedToken[]).flatMap((token): RichSpan[] => {
    switch (token.type) {
      case 'strong':
        return spansOf(token.tokens, { ...look, bold: true });
      case 'em':
        return spansOf(token.tokens, { ...look, italic: true });
      case 'del':
        return spansOf(token.tokens, { ...look, struck: true });
      case 'link':
        return spansOf(token.tokens, { ...look, link: token.href });
      case 'codespan':
        return [{ ...look, code: true, text: token.text }];
      case 'br':
        return [{ text: '\n' }];
      // Of a picture, its description.
      case 'image':
      case 'escape':
      case 'text':
        return [{ ...look, text: decodeEntities(token.text) }];
      // Inline HTML ends up here, so "<img src=x>" stays readable text.
      default:
        return [{ ...look, text: token.raw }];
    }
  });

const listBlocks = ({ items, ordered, start }: Tokens.List, place: BlockPlace): RichBlock[] =>
  items.flatMap(({ tokens }, index) => {
    // An item may hold several blocks. Only the first gets the marker; the rest share its deeper
    // place.
    const [first, ...rest] = blocksOf(tokens, { ...place, depth: (place.depth ?? 0) + 1 });
    // A list that starts at 3 numbers its items 3 and 4, from index 0 and 1. An item without
    // blocks is left out but still uses up its number.
    const marker = ordered ? `${Number(start) + index}.` : BULLET;
    return first ? [{ ...first, marker }, ...rest] : [];
  });

/** A bubble is too narrow for columns. */
const rowSpans = (cells: Tokens.TableCell[]): RichSpan[] =>
  cells
    .flatMap(({ tokens, header }) => [{ text: ' | ' }, ...spansOf(tokens, { bold: header })])
    .slice(1);

const blocksOf = (tokens: Token[], place: BlockPlace): RichBlock[] =>
  (tokens as MarkedToken[]).flatMap((token): RichBlock[] => {
    switch (token.type) {
      case 'heading':
        return [{ ...place, isHeading: true, spans: spansOf(token.tokens) }];
      case 'paragraph':
      case 'text':
        // A text token may come without inline tokens. It is then passed on as the only one, and
        // the text case of spansOf reads it.
        return [{ ...place, spans: spansOf(token.tokens ?? [token]) }];
      case 'blockquote':
        return blocksOf(token.tokens, { ...place, isQuote: true });
      case 'list':
        return listBlocks(token, place);
      case 'table':
        // The header counts as a first row. Each row becomes a paragraph of its own, its cells
        // joined by " | ".
        return [token.header, ...token.rows].map((row) => ({ ...place, spans: rowSpans(row) }));
      case 'code':
        return [{ ...place, spans: [{ code: true, text: token.text }] }];
      case 'html':
        return [{ ...place, spans: [{ text: token.raw.trim() }] }];
      // Blank lines and horizontal rules end here and leave no block.
      default:
        return [];
    }
  });

/** Reads Markdown. HTML in it stays the text that it is. */
export const markdownBlocks = (markdown: string): RichBlock[] => blocksOf(Lexer.lex(markdown), {});
