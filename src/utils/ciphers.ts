import { ecb } from '@noble/ciphers/aes.js';
import { utf8ToBytes } from '@noble/ciphers/utils.js';

import { settings } from '@/app/settings/settings';

import { fromBase64, toBase64 } from './base64';
import { decryptRsa, encryptRsa } from './rsa';

const keys = settings.ciphers;

const aes = () => ecb(utf8ToBytes(keys.aesKey));

/** Throws when the bytes are no UTF-8. */
const readText = (bytes: Uint8Array) => new TextDecoder('utf-8', { fatal: true }).decode(bytes);

/** Enciphers a personal field with the key that both sides share. */
export const encryptAES = (text: string): string => toBase64(aes().encrypt(utf8ToBytes(text)));

/** The empty text when `base64` was not made by `encryptAES`. */
export function decryptAES(base64: string): string {
  try {
    return readText(aes().decrypt(fromBase64(base64)));
  } catch {
    return '';
  }
}

/** Enciphers a personal field that only the server can read. Nothing when it is over 245 bytes. */
export function Encrypt(text: string): string | undefined {
  const cipher = encryptRsa(utf8ToBytes(text), fromBase64(keys.serverPublicKey));
  return cipher && toBase64(cipher);
}

/** Reads a field that the server enciphered for this app; nothing when it can't be read. */
export function Decrypt(base64: string): string | undefined {
  try {
    const bytes = decryptRsa(fromBase64(base64), fromBase64(keys.appPrivateKey));
    return bytes && readText(bytes);
  } catch {
    return undefined;
  }
}
