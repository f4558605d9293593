import { createCipheriv } from 'node:crypto';

import settings from '../src/app/settings/development.json';

/** Personal fields travel enciphered, and the app deciphers them with the same key. */
export function encryptAES(text: string): string {
  const cipher = createCipheriv('aes-128-ecb', settings.ciphers.aesKey, null);
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
}
