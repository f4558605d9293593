/*
 * Turns HTML into a flat list of paragraphs with a streaming parser. A stack of open elements
 * hands looks and place down to the text. Block tags end the running paragraph when they open and
 * when they close, and the next visible text starts a new one.
 */
import { Parser } from 'htmlparser2';

import { BULLET, type RichBlock, type SpanLook, type BlockPlace } from './RichBlock';

const HEADINGS = /^h[1-6]$/;
/**
 * Table cells are left out, so the cells of one tr share a paragraph, with a space written before
 * each.
 */
const BLOCKS = /^(p|div|li|ul|ol|tr|pre|blockquote|section|hr|h[1-6])$/;
const UNSEEN = /^(script|style|head|title)$/;

const looks: [tags: RegExp, look: SpanLook][] = [
  [/^(b|strong|th)$/, { bold: true }],
  [/^(i|em)$/, { italic: true }],
  [/^(u|ins)$/, { underline: true }],
  [/^(s|del|strike)$/, { struck: true }],
  [/^code$/, { code: true }],
];

/** An element that is open, with what it hands down to its text. */
interface Element {
  look: SpanLook;
  place: BlockPlace;
  isUnseen?: boolean;
  /** Items so far, in a numbered list. */
  count?: number;
}

/**
 * Look and place are copied, since later children of the same parent inherit from them unchanged.
 */
function enter(parent: Element, tag: string, { href }: Record<string, string>): Element {
  const look = { ...parent.look, ...looks.find(([tags]) => tags.test(tag))?.[1] };
  const place = { ...parent.place };
  if (tag === 'a' && href) look.link = href;
  if (HEADINGS.test(tag)) place.isHeading = true;
  if (tag === 'blockquote') place.isQuote = true;
  if (tag === 'li') place.depth = (place.depth ?? 0) + 1;
  const isUnseen = parent.isUnseen || UNSEEN.test(tag);
  return { look, place, isUnseen, count: tag === 'ol' ? 0 : undefined };
}

/** Reads simple HTML. Nothing in it is run or fetched. */
export function htmlBlocks(html: string): RichBlock[] {
  const blocks: RichBlock[] = [];
  const open: Element[] = [{ look: {}, place: {} }];
  let block: RichBlock | undefined;
  let marker: string | undefined;

  function write(text: string): void {
    const { look, place, isUnseen } = open.at(-1)!;
    // At the start of a paragraph, spaces and line breaks go. What stands between two p tags thus
    // becomes empty and makes no block.
    const shown = block ? text : text.replace(/^[ \n]+/, '');
    if (isUnseen || !shown) return;
    // A block is made by its first visible text, so empty elements leave none.
    if (!block) blocks.push((block = { ...place, marker, spans: [] }));
    // Used up by the first paragraph of an item: a second p in the same li gets no marker.
    marker = undefined;
    block.spans.push({ ...look, text: shown });
  }

  new Parser({
    onopentag(tag, attributes) {
      const parent = open.at(-1)!;
      if (BLOCKS.test(tag)) block = undefined;
      // The count belongs to the parent, so an outer list goes on with 3 after an inner list in
      // its second item.
      if (tag === 'li') marker = parent.count === undefined ? BULLET : `${++parent.count}.`;
      open.push(enter(parent, tag, attributes));
      if (tag === 'br') write('\n');
      if (tag === 'td' || tag === 'th') write(' ');
    },
    ontext: (text) => write(text.replace(/[ \t\r\n]+/g, ' ')),
    onclosetag(tag) {
      // The root stays on the stack, so that write and onopentag find an element at its end.
      if (open.length > 1) open.pop();
      if (BLOCKS.test(tag)) block = undefined;
    },
  }).end(html);
  return blocks;
}

/** "&amp;" → "&", in a text that holds no markup. */
export function decodeEntities(text: string): string {
  let decoded = '';
  // Without this escape the parser would take "<d>" for a tag and lose it; so it comes back as
  // "<d>".
  new Parser({ ontext: (part) => (decoded += part) }).end(text.replaceAll('<', '&lt;'));
  return decoded;
}
