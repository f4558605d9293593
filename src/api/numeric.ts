/** An id, a code or a number that the server sends now as a number, now as its text. */
export type Numeric = number | string;

/** Whether two such codes are the same one, whichever form each came in. */
export const sameCode = (one: Numeric | null | undefined, other: Numeric | null | undefined) =>
  one != null && other != null && String(one) === String(other);

/** One that is missing or empty is no number, and so neither 0 nor more nor less. */
export const numberOf = (value: Numeric | null | undefined): number =>
  value == null || value === '' ? NaN : Number(value);
