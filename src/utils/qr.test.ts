/*
 * Checks QR symbols by drawing them as pixels and reading them back with jsQR, so the bytes must
 * survive the whole way.
 */
import jsQR from 'jsqr';

import { hexBytes, qrSymbol, textBytes, type QrSymbol } from './qr';

/**
 * Both are widths: pixels to a module, and modules of white margin on each side.
 */
const PIXELS = 4;
const WHITE = 4;

/** What a reader makes of the symbol, drawn with white around it. */
function read(symbol: QrSymbol): number[] | undefined {
  const side = (symbol.length + 2 * WHITE) * PIXELS;
  // Each pixel takes four array entries, hence the division by 4.
  const pixels = Uint8ClampedArray.from({ length: side * side * 4 }, (_, index) => {
    const pixel = Math.floor(index / 4);
    const x = Math.floor((pixel % side) / PIXELS) - WHITE;
    const y = Math.floor(pixel / side / PIXELS) - WHITE;
    // In the margin the lookup finds nothing, which counts as white.
    return symbol[y]?.[x] ? 0 : 255;
  });
  return jsQR(pixels, side, side)?.binaryData;
}

const everyByte = Array.from({ length: 256 }, (_, byte) => byte);
const hex = (bytes: number[]) => bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');

test.each([
  ['every byte there is', hexBytes(hex(everyByte)), everyByte],
  ['capital digits', hexBytes('0A41FF'), [0x0a, 0x41, 0xff]],
  ['a text', textBytes('XW汐湾'), [...Buffer.from('XW汐湾')]],
])('a reader gets %s', (_, bytes, expected) => {
  expect(read(qrSymbol(bytes) ?? [])).toEqual(expected);
});

test('there is no symbol of nothing, or of more than fits', () => {
  expect(qrSymbol(hexBytes(''))).toBeUndefined();
  // 177 modules is the side of the largest QR symbol, so one more byte has no larger one to go to.
  expect(qrSymbol(hexBytes('ff'.repeat(2331)))).toHaveLength(177);
  expect(qrSymbol(hexBytes('ff'.repeat(2332)))).toBeUndefined();
});
