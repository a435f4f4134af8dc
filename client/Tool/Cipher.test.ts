/*
 * Checks the stored format against a fixed text, which needs a fixed nonce, then the way there and
 * back for other texts and key sizes.
 */
import { expect, test } from 'vitest';
import { decipher, encipher, makeNonce } from './Cipher';

/** 0x12345678 seconds and 0x0123 milliseconds, with chance drawing 0x4567. */
const nonce = makeNonce(0x12345678 * 1000 + 0x0123, 0x4567 / 65535);
const save = '{"_level":1}';
const secret = 'IwFnRXhWNBIlUUZ9MijDr3k6woDClMKj';

test('a text enciphers to what earlier versions have stored, and back', () => {
  expect(encipher(save, 'test pass', 256, nonce)).toBe(secret);
  // Characters outside the base64 alphabet, such as this line break and space, are dropped before
  // decoding.
  expect(decipher(`${secret.slice(0, 9)}\r\n ${secret.slice(9)}`, 'test pass', 256)).toBe(save);
});

test.each([128, 192, 256])('any text comes back at %i bits', (bits) => {
  for (const text of ['', 'Grüße, 飛行士 ✈', 'x'.repeat(1000)]) {
    expect(decipher(encipher(text, 'pässe', bits, nonce), 'pässe', bits)).toBe(text);
  }
});

test('a wrong pass phrase gives garbage, a wrong key size nothing', () => {
  expect(decipher(secret, 'wrong', 256)).not.toBe(save);
  // 64 is not among the key sizes, so both ways end before any ciphering.
  expect(encipher(save, 'test pass', 64, nonce)).toBe('');
  expect(decipher(secret, 'test pass', 64)).toBe('');
});
