export interface Look {
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  struck?: boolean;
  code?: boolean;
  link?: string;
}

export interface Span extends Look {
  text: string;
}

export interface Place {
  isHeading?: boolean;
  isQuote?: boolean;
  /** How many lists it lies in. */
  depth?: number;
  /** The bullet or number before the first paragraph of an item. */
  marker?: string;
}

/** A paragraph of formatted text. */
export interface Block extends Place {
  spans: Span[];
}

export const BULLET = '•';

/** What the blocks say, without their looks. */
export const plainText = (blocks: Block[]): string =>
  blocks.map(({ spans }) => spans.map(({ text }) => text).join('')).join('\n');
