/** Turns a ride code's hex digits into the text that is drawn: one character for each byte. */
export const stringToHex = (hex: string): string =>
  (hex.match(/..?/gs) ?? [])
    .map((pair) => String.fromCharCode(/^[\da-f]+$/i.test(pair) ? parseInt(pair, 16) : 0))
    .join('');
