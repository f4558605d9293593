/*
 * Writes a PNG whose pixels are indexes into a palette. The pixels are laid out in rows and
 * deflated, and every part of the file goes through the same framing of length, type, data and
 * checksum. The palette and its alpha values must stand before the image data.
 */
import { crc32, deflateSync } from 'node:zlib';

import type { Indexed, Pixels } from './indexColours';

const SIGNATURE = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');

function chunk(type: string, data: Uint8Array): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  // The 8 extra bytes are the length in front and the checksum behind. The length counts the data
  // alone, while the checksum covers the type too.
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

/** A PNG with a palette: a third of the size of a full one. */
export function encodePng(
  { width, height }: Omit<Pixels, 'data'>,
  { palette, indexes }: Indexed,
): Buffer {
  // After width and height come 8 bits per pixel and colour type 3, a palette, so indexes end at
  // 255.
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0]);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);

  // Each row starts with a filter byte, left at 0 for none. With a width of 3 the second row has
  // its filter at 4 and its pixels from 5 to 7.
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    rows.set(indexes.subarray(y * width, (y + 1) * width), y * (width + 1) + 1);
  }
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap((colour) => colour.slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.map((colour) => colour[3]!))),
    chunk('IDAT', deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
