import { hmac } from '@noble/hashes/hmac.js';
import { sha512 } from '@noble/hashes/sha2.js';

const STEP_SECONDS = 30;
const DIGITS = 8;
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';

function base32Decoded(text: string) {
  const bytes: number[] = [];
  let bits = 0;
  let value = 0;
  for (const letter of text.toUpperCase().replace(/=+$/, '')) {
    const index = ALPHABET.indexOf(letter);
    if (index < 0) throw new Error('The key of the one-time code is not base32 text');
    value = ((value << 5) | index) & 0xffff;
    bits += 5;
    if (bits >= 8) {
      bits -= 8;
      bytes.push((value >> bits) & 0xff);
    }
  }
  return Uint8Array.from(bytes);
}

let latest: { key: string; step: bigint; code: string } | undefined;

/**
 * The time-based one-time code (RFC 6238, HMAC-SHA-512) that the operator's server asks for.
 * A small number is sent short, without leading zeros.
 */
export function oneTimeCode(key: string, time = Date.now()) {
  const step = BigInt(Math.trunc(Math.round(time / 1000) / STEP_SECONDS));
  // The code is kept, since many requests go out in the same step and a phone computes it slowly.
  if (latest?.key === key && latest.step === step) return latest.code;

  const counter = new Uint8Array(8);
  new DataView(counter.buffer).setBigUint64(0, step);
  const digest = hmac(sha512, base32Decoded(key), counter);
  const offset = digest[digest.length - 1] & 0xf;
  const number = new DataView(digest.buffer, digest.byteOffset).getUint32(offset) & 0x7fffffff;
  latest = { key, step, code: String(number).slice(-DIGITS) };
  return latest.code;
}
