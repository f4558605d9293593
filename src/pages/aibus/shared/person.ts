import { decryptAES } from '@/utils/ciphers';

/** A name that can't be deciphered shows as the server sent it. */
export const readName = (enciphered?: string | null): string =>
  enciphered ? decryptAES(enciphered) || enciphered : '';

export function formatIdCard(number?: string | null): string {
  if (!number || number.length <= 8) return number ?? '';
  return `${number.slice(0, 6)}********${number.slice(-4)}`;
}
