/*
 * Writes an animated GIF from one tall picture whose frames are stacked from top to bottom. The
 * frames share one palette, stored once at the head of the file, and each frame's slice of the
 * indexes is compressed by itself, then cut into blocks. The bytes are put together by hand, so
 * the order of the parts is the order the format asks for.
 */
import type { Indexed, Pixels } from './indexColours';

const CLEAR = 256;
const END = 257;
const MAX_CODES = 4096;

/** LZW, the compression of GIF files. */
function compress(indexes: Uint8Array): Buffer {
  const bytes: number[] = [];
  let held = 0;
  let bits = 0;
  let width = 9;
  let next = END + 1;
  const codes = new Map<number, number>();

  const write = (code: number) => {
    // Codes are packed from the lowest bit up. At most 7 bits are left over from before and a code
    // has at most 12, so 19 bits fit the 32 of the shift operators.
    held |= code << bits;
    for (bits += width; bits >= 8; bits -= 8, held >>>= 8) bytes.push(held & 255);
  };

  write(CLEAR);
  let prefix = indexes[0]!;
  // The indexes 5, 5, 5 give CLEAR, 5, 258, END: the first pair is new and becomes code 258, and
  // the last 5 is written as the start of a run.
  for (const index of indexes.subarray(1)) {
    // An index is below 256, so shifting the prefix by 8 gives each pair a key of its own.
    const run = (prefix << 8) | index;
    const known = codes.get(run);
    if (known !== undefined) {
      prefix = known;
      continue;
    }
    write(prefix);
    prefix = index;
    // A decoder learns a code one step later than this side, so codes widen when 512 is handed
    // out, not 511, and only after the prefix has been written in the old width.
    if (next === 1 << width) width++;
    codes.set(run, next++);
    // Codes have at most 12 bits. CLEAR still goes out in that width, and both sides then start
    // again at 9.
    if (next === MAX_CODES) {
      write(CLEAR);
      codes.clear();
      width = 9;
      next = END + 1;
    }
  }
  write(prefix);
  write(END);
  if (bits > 0) bytes.push(held);
  return Buffer.from(bytes);
}

/** Splits data into the blocks of at most 255 bytes that the format wants. */
function blocks(data: Buffer): Buffer {
  const parts: Buffer[] = [];
  for (let at = 0; at < data.length; at += 255) {
    const part = data.subarray(at, at + 255);
    parts.push(Buffer.from([part.length]), part);
  }
  // A block of length 0 ends the data: 600 bytes become blocks of 255, 255 and 90, then the 0.
  return Buffer.concat([...parts, Buffer.from([0])]);
}

/**
 * Low byte first, as GIF wants: 900 becomes 132, 3.
 */
const short = (value: number) => [value & 255, value >> 8];

/** An endless animation of frames below each other in one picture. */
export function encodeGif(
  { width, height }: Pixels,
  { palette, indexes }: Indexed,
  frames: number,
  frameTime: number,
): Buffer {
  // The height must be a multiple of `frames`, or the slices below would not fall on whole rows.
  const rows = height / frames;
  // The header announces 256 colours, so the table keeps its full 768 bytes and unused places stay
  // black.
  const colours = Buffer.alloc(256 * 3);
  colours.set(palette.flatMap((colour) => colour.slice(0, 3)));
  const clear = palette.findIndex((colour) => colour[3] === 0);
  const parts: Buffer[] = [
    Buffer.from('GIF89a', 'latin1'),
    Buffer.from([...short(width), ...short(rows), 0xf7, 0, 0]),
    colours,
    Buffer.from('\x21\xff\x0bNETSCAPE2.0\x03\x01\x00\x00\x00', 'latin1'),
  ];
  for (let frame = 0; frame < frames; frame++) {
    const shown = indexes.subarray(frame * rows * width, (frame + 1) * rows * width);
    parts.push(
      // Each frame starts on a cleared ground.
      Buffer.from([0x21, 0xf9, 4, 0x09, ...short(frameTime), clear, 0]),
      Buffer.from([0x2c, 0, 0, 0, 0, ...short(width), ...short(rows), 0, 8]),
      blocks(compress(shown)),
    );
  }
  return Buffer.concat([...parts, Buffer.from([0x3b])]);
}
