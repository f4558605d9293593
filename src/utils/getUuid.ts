const ALPHABET = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';

const symbol = (radix: number) => ALPHABET.charAt(Math.floor(Math.random() * radix));

/** `length` random symbols; without a length, an id in the version-4 layout. */
export function getUuid(length?: number, radix = ALPHABET.length): string {
  if (length !== undefined) return Array.from({ length }, () => symbol(radix)).join('');
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
    place === 'x' ? symbol(16) : '89AB'.charAt(Math.floor(Math.random() * 4)),
  );
}
