/*
 * The tests hold the envelope's encoder and decoder to exact bytes written in hex. The first
 * checks both directions against the same frames, the second covers input that this encoder would
 * not write, and the third covers frames that must throw.
 */
import { expect, test } from 'vitest';
import { decodeEnvelope, encodeEnvelope, type MyExternalMessage } from './MyExternalMessage';

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
const bytes = (text: string) => new Uint8Array(Buffer.from(text.replaceAll(' ', ''), 'hex'));

const heartbeat = '08 00 10 00 18 00 20 00 2a 00 32 05 01 02 03 04 05';
/**
 * The bytes 88 80 04 carry 0x10008 in groups of seven bits, lowest first: 8 + 4 * 65536 / 4 * 1 =
 * 8 + (4 << 14).
 */
const timeRequest = '08 01 10 00 18 88 80 04 20 00 2a 00 32 00';

test('writes and reads every field that is set', () => {
  const frame = { protocolSwitch: 0, responseStatus: 0, validMsg: '' };
  // Negative plain numbers take ten bytes, while responseStatus is zigzag coded: -1004 becomes
  // 2007, or d7 0f.
  const cases: [MyExternalMessage, string][] = [
    [{}, ''],
    [{ ...frame, cmdCode: 0, cmdMerge: 0, dataContent: new Uint8Array([1, 2, 3, 4, 5]) }, heartbeat],
    [{ ...frame, cmdCode: 1, cmdMerge: 0x10008, dataContent: new Uint8Array(0) }, timeRequest],
    [{ cmdCode: -1 }, '08 ff ff ff ff ff ff ff ff ff 01'],
    [{ cmdCode: -(2 ** 31) }, '08 80 80 80 80 f8 ff ff ff ff 01'],
    [{ responseStatus: -1004 }, '20 d7 0f'],
    [{ responseStatus: 13 }, '20 1a'],
    [{ validMsg: 'é€😀' }, '2a 09 c3 a9 e2 82 ac f0 9f 98 80'],
    [{ dataContent: new Uint8Array(300).fill(7) }, `32 ac 02 ${'07'.repeat(300)}`],
  ];
  for (const [envelope, expected] of cases) {
    expect(hex(encodeEnvelope(envelope))).toBe(expected.replaceAll(' ', ''));
    expect(decodeEnvelope(bytes(expected))).toEqual(envelope);
  }
  // A lone surrogate is checked in writing only, as its three bytes read back as three replacement
  // characters.
  expect(hex(encodeEnvelope({ validMsg: 'a\ud800' }))).toBe('2a0461eda080');
});

test('reads what other writers may send', () => {
  // A repeated field keeps its last value, a zero tag ends the frame, and field 7 is skipped by
  // its wire type.
  const cases: [string, MyExternalMessage][] = [
    ['08 01 08 02', { cmdCode: 2 }],
    ['08 01 00 08 02', { cmdCode: 1 }],
    ['08 81 80 80 80 80 80 80 80 80 80 80 00', { cmdCode: 1 }],
    ['38 81 01 08 01', { cmdCode: 1 }],
    ['39 01 02 03 04 05 06 07 08 3a 02 01 02 3d 01 02 03 04 08 01', { cmdCode: 1 }],
    ['2a 02 c3 28', { validMsg: '\ufffd(' }],
    ['2a 03 ed a0 80', { validMsg: '\ufffd\ufffd\ufffd' }],
    ['2a 04 c0 80 e2 82', { validMsg: '\ufffd\ufffd\ufffd\ufffd' }],
    ['2a 04 f4 90 80 80', { validMsg: '\ufffd\ufffd\ufffd\ufffd' }],
  ];
  for (const [frame, envelope] of cases) expect(decodeEnvelope(bytes(frame)), frame).toEqual(envelope);
});

test('refuses frames that are cut short or can not be skipped', () => {
  // Fields end after 5, 12 and 16 bytes; a cut anywhere else splits one.
  const whole = bytes('2a 03 61 62 63 32 05 01 02 03 04 05 3a 02 01 02');
  const isWholeField = (length: number) => [0, 5, 12, 16].includes(length);
  for (let length = 0; length <= whole.length; length++) {
    const read = () => decodeEnvelope(whole.subarray(0, length));
    if (isWholeField(length)) expect(read).not.toThrow();
    else expect(read, `${length} bytes`).toThrow(RangeError);
  }
  // The length claims 0xffffffff bytes where one follows.
  expect(() => decodeEnvelope(bytes('32 ff ff ff ff 0f 01'))).toThrow(RangeError);
  expect(() => decodeEnvelope(bytes('3b'))).toThrow('Unimplemented type: 3');
});
