import { ed25519 } from '@noble/curves/ed25519.js';
import { hexToBytes } from '@noble/hashes/utils.js';

/** Whether the holder of the key signed this digest. All three are hex texts. */
export function isSigned(digest: string, signature: string, publicKey: string): boolean {
  try {
    return ed25519.verify(hexToBytes(signature), hexToBytes(digest), hexToBytes(publicKey));
  } catch {
    // Not hex, or not as long as a signature is.
    return false;
  }
}
