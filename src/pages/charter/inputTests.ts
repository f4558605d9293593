/** The charter server writes a missing value out as a word, too. Blanks are content. */
export const isEmpty = (value: unknown): boolean =>
  value == null || value === '' || value === 'null' || value === 'undefined';

export const isTelphone = (text: string): boolean => /^1\d{10}$/.test(text);
