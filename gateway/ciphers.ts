import {
  constants,
  createCipheriv,
  createDecipheriv,
  createPrivateKey,
  createPublicKey,
  privateDecrypt,
  publicEncrypt,
} from 'node:crypto';

import settings from '../src/app/settings/development.json';
import { appPublicKey, serverPrivateKey } from './developmentKeys.json';

const CIPHER = 'aes-128-ecb';

/** Personal fields travel enciphered, and the app deciphers them with the same key. */
export function encryptAES(text: string): string {
  const cipher = createCipheriv(CIPHER, settings.ciphers.aesKey, null);
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
}

/** Throws when `base64` was made with another key. */
export function decryptAES(base64: string): string {
  const cipher = createDecipheriv(CIPHER, settings.ciphers.aesKey, null);
  return cipher.update(base64, 'base64', 'utf8') + cipher.final('utf8');
}

/** Reads a field that only the server can read. Node refuses to take the padding off by itself. */
export function decryptRsa(base64: string): string {
  const der = Buffer.from(serverPrivateKey, 'base64');
  const key = createPrivateKey({ key: der, format: 'der', type: 'pkcs8' });
  const padded = { key, padding: constants.RSA_NO_PADDING };
  const block = privateDecrypt(padded, Buffer.from(base64, 'base64'));
  return block.subarray(block.indexOf(0, 1) + 1).toString();
}

/** For a field that only the app can read. */
export function encryptRsa(text: string): string {
  const der = Buffer.from(appPublicKey, 'base64');
  const key = createPublicKey({ key: der, format: 'der', type: 'spki' });
  const padded = { key, padding: constants.RSA_PKCS1_PADDING };
  return publicEncrypt(padded, Buffer.from(text)).toString('base64');
}
