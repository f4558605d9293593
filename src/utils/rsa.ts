import { bytesToNumberBE, numberToBytesBE } from '@noble/ciphers/utils.js';
import { getRandomBytes } from 'expo-crypto';

/** Tags of the DER values that keys are made of. */
const INTEGER = 0x02;
const BIT_STRING = 0x03;
const CONTAINERS = [0x04, 0x30];

/** Two leading bytes, at least eight random ones and the zero that ends them. */
const SHORTEST_PADDING = 11;

/** All whole numbers of a DER key in their order, whatever they are wrapped in. */
function numbersOf(der: Uint8Array): bigint[] {
  const numbers: bigint[] = [];
  for (let at = 0; at < der.length;) {
    const [tag = 0, shortLength = 0] = der.subarray(at, at + 2);
    at += 2;
    const lengthBytes = shortLength > 127 ? shortLength & 127 : 0;
    const length = lengthBytes
      ? Number(bytesToNumberBE(der.subarray(at, at + lengthBytes)))
      : shortLength;
    at += lengthBytes;
    const body = der.subarray(at, at + length);
    at += length;
    if (tag === INTEGER) numbers.push(bytesToNumberBE(body));
    if (tag === BIT_STRING) numbers.push(...numbersOf(body.subarray(1)));
    if (CONTAINERS.includes(tag)) numbers.push(...numbersOf(body));
  }
  return numbers;
}

function power(base: bigint, exponent: bigint, modulus: bigint): bigint {
  let result = 1n;
  let square = base % modulus;
  for (let rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * square) % modulus;
    square = (square * square) % modulus;
  }
  return result;
}

const byteLength = (value: bigint) => Math.ceil(value.toString(16).length / 2);

/** Enciphers with PKCS#1 v1.5 padding; nothing when `data` is too long for the key. */
export function encryptRsa(data: Uint8Array, publicKey: Uint8Array): Uint8Array | undefined {
  const [modulus = 0n, exponent = 0n] = numbersOf(publicKey);
  const size = byteLength(modulus);
  if (data.length > size - SHORTEST_PADDING) return undefined;
  const random = getRandomBytes(size - data.length - 3).map((byte) => (byte % 255) + 1);
  const block = Uint8Array.of(0, 2, ...random, 0, ...data);
  return numberToBytesBE(power(bytesToNumberBE(block), exponent, modulus), size);
}

/** Deciphers what was padded with PKCS#1 v1.5; nothing when it was not made for this key. */
export function decryptRsa(cipher: Uint8Array, privateKey: Uint8Array): Uint8Array | undefined {
  const [, , modulus = 0n, , , p = 0n, q = 0n, forP = 0n, forQ = 0n, inverse = 0n] =
    numbersOf(privateKey);
  const input = bytesToNumberBE(cipher);
  // By the key's two primes, which takes a quarter of the time.
  const rest = power(input, forQ, q);
  const factor = (((power(input, forP, p) - rest) * inverse) % p) + p;
  const block = numberToBytesBE(rest + (factor % p) * q, byteLength(modulus));
  const end = block.indexOf(0, 1);
  const padded = block[0] === 0 && block[1] === 2 && end >= SHORTEST_PADDING - 1;
  return padded ? block.subarray(end + 1) : undefined;
}
