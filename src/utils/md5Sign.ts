import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The digest as servers compare it: 32 hexadecimal digits in upper case. */
export const md5Sign = (text: string): string => bytesToHex(md5(utf8ToBytes(text))).toUpperCase();
