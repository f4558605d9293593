/** Puts `replacement` in the place of every character from `first` to `last`, both included. */
export const replaceStr = (
  text: string,
  first: number,
  last: number,
  replacement: string,
): string =>
  [...text]
    .map((character, index) => (index >= first && index <= last ? replacement : character))
    .join('');
