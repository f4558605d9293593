/** The charter server writes a missing value out as a word, too. Blanks are content. */
export const isEmpty = (value: unknown): boolean =>
  value == null || value === '' || value === 'null' || value === 'undefined';
