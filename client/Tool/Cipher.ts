import { ctr, ecb } from '@noble/ciphers/aes.js';

const keySizes = [128, 192, 256];
const nonceLength = 8;

const utf8 = new TextEncoder();

/** The first bytes of the pass phrase, stretched by a round of AES with themselves. */
function keyOf(passPhrase: string, bits: number): Uint8Array {
  const length = bits / 8;
  const seed = new Uint8Array(length);
  seed.set(utf8.encode(passPhrase).subarray(0, length));
  const block = ecb(seed, { disablePadding: true }).encrypt(seed.subarray(0, 16));
  const key = new Uint8Array(length);
  key.set(block);
  key.set(block.subarray(0, length - 16), 16);
  return key;
}

/** AES in counter mode over the text; the nonce stands in the first half of the counter. */
function crypt(bytes: Uint8Array, passPhrase: string, bits: number, nonce: Uint8Array): Uint8Array {
  const counter = new Uint8Array(16);
  counter.set(nonce);
  return ctr(keyOf(passPhrase, bits), counter).encrypt(bytes);
}

/** What makes each enciphered text different: the moment, and a number from 0 up to, but not including, 1. */
export function makeNonce(milliseconds: number, chance: number): Uint8Array {
  const nonce = new DataView(new ArrayBuffer(nonceLength));
  nonce.setUint16(0, milliseconds % 1000, true);
  nonce.setUint16(2, Math.floor(65535 * chance), true);
  nonce.setUint32(4, Math.floor(milliseconds / 1000) % 2 ** 32, true);
  return new Uint8Array(nonce.buffer);
}

/** Turns a text into printable text. Key sizes are 128, 192 and 256 bits; any other gives the empty text. */
export function encipher(text: string, passPhrase: string, bits: number, nonce: Uint8Array): string {
  if (!keySizes.includes(bits)) return '';
  const secret = crypt(utf8.encode(text), passPhrase, bits, nonce);
  // Each byte is a character, and those from 128 on take two bytes once more.
  const characters = String.fromCharCode(...nonce) + fromBytes(secret);
  return btoa(fromBytes(utf8.encode(characters)));
}

/** The text behind an enciphered one. A wrong pass phrase gives garbage. */
export function decipher(secret: string, passPhrase: string, bits: number): string {
  if (!keySizes.includes(bits)) return '';
  const base64 = secret.replace(/[^A-Za-z0-9+/]/g, '');
  const outer = toBytes(atob(base64.length % 4 === 1 ? base64.slice(0, -1) : base64));
  const bytes = toBytes(new TextDecoder().decode(outer));
  const text = crypt(bytes.subarray(nonceLength), passPhrase, bits, bytes.slice(0, nonceLength));
  try {
    return new TextDecoder('utf-8', { fatal: true, ignoreBOM: true }).decode(text);
  } catch {
    return fromBytes(text);
  }
}

const toBytes = (text: string) => Uint8Array.from(text, (character) => character.charCodeAt(0));

/** A character for each byte. */
export function fromBytes(bytes: Uint8Array): string {
  let text = '';
  for (const byte of bytes) text += String.fromCharCode(byte);
  return text;
}
