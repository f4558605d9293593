/*
 * Checks the field ciphers against Node's own crypto, which plays the server. Encrypt is undone
 * with the server's private key, and Decrypt is fed blocks made with the app's public key. The AES
 * fields are compared byte for byte, since ECB gives the same result for the same text and key.
 */
import {
  constants,
  createCipheriv,
  createPrivateKey,
  createPublicKey,
  privateDecrypt,
  publicEncrypt,
} from 'node:crypto';

import { settings } from '@/app/settings/settings';

import serverKeys from '../../gateway/developmentKeys.json';

import { Decrypt, decryptAES, Encrypt, encryptAES } from './ciphers';

jest.mock('expo-crypto', () => ({
  getRandomBytes: (count: number) => crypto.getRandomValues(new Uint8Array(count)),
}));

const PADDING = constants.RSA_PKCS1_PADDING;

/** 𠮷 lies outside the basic plane, as some rare names do. */
const names = ['王小明', '𠮷野', 'a'.repeat(245), ''];

/** What the server reads of a field that the app enciphered with its public key. */
function serverReads(base64 = ''): string {
  const der = Buffer.from(serverKeys.serverPrivateKey, 'base64');
  const key = createPrivateKey({ key: der, format: 'der', type: 'pkcs8' });
  // Without padding removal the whole block comes back, so its layout can be checked here: 0, 2,
  // filler without zeros, 0, then the text.
  const block = privateDecrypt(
    { key, padding: constants.RSA_NO_PADDING },
    Buffer.from(base64, 'base64'),
  );
  expect([...block.subarray(0, 2)]).toEqual([0, 2]);
  // The search starts at 1 to skip the leading zero; the next zero ends the filler.
  return block.subarray(block.indexOf(0, 1) + 1).toString();
}

function serverWrites(bytes: Uint8Array): string {
  const der = Buffer.from(serverKeys.appPublicKey, 'base64');
  const key = createPublicKey({ key: der, format: 'der', type: 'spki' });
  return publicEncrypt({ key, padding: PADDING }, bytes).toString('base64');
}

test('the server reads what Encrypt wrote, and the same text never looks the same', () => {
  for (const name of names) {
    expect(serverReads(Encrypt(name))).toBe(name);
    // A block of 256 bytes makes 344 base64 characters, whatever the length of the text.
    expect(Encrypt(name)).toHaveLength(344);
    expect(Encrypt(name)).not.toBe(Encrypt(name));
  }
});

// Each 王 takes three bytes, so 82 of them make 246, one too many.
test('Encrypt gives nothing for a text of more than 245 bytes', () =>
  expect(Encrypt('王'.repeat(82))).toBeUndefined());

test('Decrypt reads what the server wrote', () => {
  for (const name of names) expect(Decrypt(serverWrites(Buffer.from(name)))).toBe(name);
});

test('what can not be read is nothing to Decrypt and empty to decryptAES', () => {
  const foreign = Encrypt('for the server only') ?? '';
  // These bytes decipher properly but are no UTF-8, so it is the reading of the text that fails.
  const noText = serverWrites(Uint8Array.of(0xff, 0xfe, 0xfd));
  for (const bad of [foreign, noText, 'AAAA', '%%%', '']) {
    expect(Decrypt(bad)).toBeUndefined();
    expect(decryptAES(bad)).toBe('');
  }
});

test('AES fields are those of the server', () => {
  const server = createCipheriv('aes-128-ecb', settings.ciphers.aesKey, null);
  const name = '王小明𠮷';
  const field = server.update(name, 'utf8', 'base64') + server.final('base64');
  expect(encryptAES(name)).toBe(field);
  expect(decryptAES(field)).toBe(name);
  // Even the empty text is padded to one block of 16 bytes, which is 24 base64 characters.
  expect(encryptAES('')).toHaveLength(24);
});
