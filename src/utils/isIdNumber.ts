/** By its length alone: the server checks the rest. */
export const isIdNumber = ({ length }: string): boolean => length === 15 || length === 18;
