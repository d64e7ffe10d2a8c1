import { oneTimeCode } from './oneTimeCode';

// The RFC's own vectors: its 64-byte key "1234567890…" in base32.
const key = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNA=';

it.each([
  [59, '90693936'],
  [1111111109, '25091201'],
  [1234567890, '93441116'],
  [20000000000, '47863826'],
])('gives the code of second %i', (second, code) => {
  expect(oneTimeCode(key, second * 1000)).toBe(code);
  expect(oneTimeCode(key.toLowerCase().replace('=', ''), second * 1000)).toBe(code);
});

it('works with an empty key and refuses what is no base32', () => {
  expect(oneTimeCode('', 0)).toMatch(/^\d+$/);
  expect(() => oneTimeCode('01!', 0)).toThrow();
});
