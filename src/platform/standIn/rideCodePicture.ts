import { qrSymbol, textBytes } from '@/utils/qr';

/** At one bit for each pixel a module is one byte wide. */
const MODULE = 8;
const PNG_MARK = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];

let issued = 0;

/** What a ride code carries: never twice the same. */
export const rideCodeText = (issuer: string): string => `${issuer}-${Date.now()}-${++issued}`;

const word = (value: number) => [24, 16, 8, 0].map((shift) => (value >>> shift) & 0xff);

function crc32(bytes: number[]): number {
  let crc = ~0;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  return ~crc;
}

function chunk(name: string, data: number[]): number[] {
  const named = [...textBytes(name), ...data];
  return [...word(data.length), ...named, ...word(crc32(named))];
}

/** A zlib stream of one block that is stored as it is. */
function stored(bytes: number[]): number[] {
  let [low, high] = [1, 0];
  for (const byte of bytes) {
    low = (low + byte) % 65521;
    high = (high + low) % 65521;
  }
  const length = word(bytes.length).slice(2).reverse();
  const complement = length.map((byte) => byte ^ 0xff);
  return [0x78, 0x01, 0x01, ...length, ...complement, ...bytes, ...word((high << 16) | low)];
}

/** A new ride code, ready as some SDKs answer it: a PNG picture in base64. */
export function rideCodePicture(issuer: string): string {
  const symbol = qrSymbol(textBytes(rideCodeText(issuer)))!;
  const side = word(symbol.length * MODULE);
  const lines = symbol.flatMap((row) => {
    const unfiltered = [0, ...row.map((isDark) => (isDark ? 0 : 0xff))];
    return Array<number[]>(MODULE).fill(unfiltered).flat();
  });
  const png = [
    ...PNG_MARK,
    ...chunk('IHDR', [...side, ...side, 1, 0, 0, 0, 0]),
    ...chunk('IDAT', stored(lines)),
    ...chunk('IEND', []),
  ];
  return btoa(png.map((byte) => String.fromCharCode(byte)).join(''));
}
