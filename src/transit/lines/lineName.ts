import type { Numeric } from '@/api/numeric';

/** The line as riders call it, "12路"; nothing for one whose number is missing. */
export const lineName = (lineNum?: Numeric | null): string =>
  lineNum == null || lineNum === '' ? '' : `${lineNum}路`;
