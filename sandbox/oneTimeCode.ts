import { createHmac } from 'node:crypto';

const STEP = 30_000;
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';

function decoded(base32: string) {
  const bits = [...base32.toUpperCase()]
    .map((letter) => ALPHABET.indexOf(letter).toString(2).padStart(5, '0'))
    .join('');
  return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => parseInt(byte, 2)));
}

function codeAt(key: Buffer, counter: number) {
  const moment = Buffer.alloc(8);
  moment.writeBigUInt64BE(BigInt(counter));
  const digest = createHmac('sha512', key).update(moment).digest();
  return (digest.readUInt32BE(digest[digest.length - 1] & 0xf) & 0x7fffffff) % 1e8;
}

/** Checks a time-based one-time code (RFC 6238, HMAC-SHA-512, 8 digits), one step early or late allowed. */
export function isCurrentCode(code: string, base32Key: string, now: number) {
  if (!/^\d{1,8}$/.test(code)) return false;
  const key = decoded(base32Key);
  const step = Math.floor(now / STEP);
  return [step, step - 1, step + 1].some((counter) => codeAt(key, counter) === Number(code));
}
