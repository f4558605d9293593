import { encode } from 'uqr';

import { stringToHex } from './stringToHex';

/** A QR symbol row by row: true for its dark modules. */
export type QrSymbol = boolean[][];

/**
 * The bytes that a ride code's hexadecimal digits stand for. They must not pass through a text: a QR
 * package would write that as UTF-8, and every byte above 7F as two.
 */
export const hexBytes = (hex: string): number[] =>
  Array.from(stringToHex(hex), (byte) => byte.charCodeAt(0));

export const textBytes = (text: string): number[] => [...new TextEncoder().encode(text)];

/** What a code carries: bytes as hexadecimal digits, or else a text. */
export const codeBytes = (hex?: string | null, text?: string | null): number[] =>
  hex == null ? textBytes(text ?? '') : hexBytes(hex);

/** Of the largest symbol, at our level of error correction. */
const MOST_BYTES = 2331;

export const fitsSymbol = (bytes: number[]): boolean =>
  bytes.length > 0 && bytes.length <= MOST_BYTES;

/** Nothing where there are no bytes, or more than a symbol can hold. */
export const qrSymbol = (bytes: number[]): QrSymbol | undefined =>
  fitsSymbol(bytes) ? encode(bytes, { ecc: 'M', border: 0 }).data : undefined;

/** Draws the dark modules, each one unit wide, with one rectangle for each run in a row. */
export const symbolPath = (symbol: QrSymbol): string =>
  symbol
    .flatMap((row, y) =>
      row.flatMap((dark, x) => {
        if (!dark || row[x - 1]) return [];
        const end = row.indexOf(false, x);
        const width = (end < 0 ? row.length : end) - x;
        return `M${x} ${y}h${width}v1h${-width}z`;
      }),
    )
    .join('');
