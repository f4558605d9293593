export interface SpanLook {
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  struck?: boolean;
  code?: boolean;
  link?: string;
}

export interface RichSpan extends SpanLook {
  text: string;
}

export interface BlockPlace {
  isHeading?: boolean;
  isQuote?: boolean;
  /** How many lists it lies in. */
  depth?: number;
  /** The bullet or number before the first paragraph of an item. */
  marker?: string;
}

/** A paragraph of formatted text. */
export interface RichBlock extends BlockPlace {
  spans: RichSpan[];
}

export const BULLET = '•';

/** What the blocks say, without their looks. */
export const plainText = (blocks: RichBlock[]): string =>
  blocks.map(({ spans }) => spans.map(({ text }) => text).join('')).join('\n');
