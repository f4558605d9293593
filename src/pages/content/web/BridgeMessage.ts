import { parseRecord } from '@/utils/parseRecord';

/** Whatever a page has put into a message. */
export type PageData = Readonly<Record<string, unknown>>;

export interface BridgeMessage {
  action: string;
  data: PageData;
}

/** Nothing where the text is no message. One without data has empty data. */
export function readBridgeMessage(text: string): BridgeMessage | undefined {
  const { action, data } = parseRecord<{ action: unknown; data: unknown }>(text);
  if (typeof action !== 'string') return undefined;
  return { action, data: typeof data === 'object' && data ? (data as PageData) : {} };
}

/** Pages send numbers and their texts alike. Anything else counts as the empty text. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
