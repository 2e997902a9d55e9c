/*
 * Implements the native crypto module with Node's, so digests are real; `digest` fills the
 * caller's `output` instead of returning a value.
 */
import type { CryptoDigestAlgorithm } from 'expo-crypto';

const { createHash, randomFillSync, randomUUID } = require('node:crypto');

export const ExpoCrypto = {
  getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes),
  randomUUID,
  digest(algorithm: CryptoDigestAlgorithm, output: Uint8Array, data: Uint8Array) {
    output.set(createHash(algorithm.replace('-', '')).update(data).digest());
  },
};
