/**
 * Bytes that grow while they are written, or that are read from the start: the parts of the wire format that
 * the envelope needs.
 */
export class WireBuffer {
  /** Where the next read or write happens. */
  offset = 0;

  /** `limit` is the end of the valid bytes. */
  constructor(
    public bytes: Uint8Array = new Uint8Array(64),
    public limit = 0,
  ) {}

  static over(bytes: Uint8Array): WireBuffer {
    return new WireBuffer(bytes, bytes.length);
  }

  /** What has been written. */
  finish(): Uint8Array {
    return this.bytes.subarray(0, this.limit);
  }

  writeByte(value: number): void {
    const at = this.reserve(1);
    this.bytes[at] = value;
  }

  /** Takes the value as unsigned. */
  writeVarint32(value: number): void {
    value >>>= 0;
    while (value > 0x7f) {
      this.writeByte((value & 0x7f) | 0x80);
      value >>>= 7;
    }
    this.writeByte(value);
  }

  /** Negative values take ten bytes. */
  writeInt32(value: number): void {
    value |= 0;
    if (value >= 0) return this.writeVarint32(value);
    for (let i = 0; i < 4; i++) this.writeByte(((value >> (7 * i)) & 0x7f) | 0x80);
    this.writeByte((value >> 28) | 0x80);
    for (let i = 0; i < 4; i++) this.writeByte(0xff);
    this.writeByte(1);
  }

  writeBytes(value: Uint8Array): void {
    this.writeVarint32(value.length);
    const at = this.reserve(value.length);
    this.bytes.set(value, at);
  }

  /** Half of a surrogate pair is written as it stands, in three bytes. */
  writeText(text: string): void {
    const codes = Array.from(text, (character) => character.codePointAt(0)!);
    this.writeVarint32(codes.reduce((length, code) => length + utf8Length(code), 0));
    for (const code of codes) {
      const length = utf8Length(code);
      if (length === 1) {
        this.writeByte(code);
        continue;
      }
      const lead = (0xf00 >> length) & 0xff;
      this.writeByte(lead | (code >> (6 * (length - 1))));
      for (let i = length - 2; i >= 0; i--) this.writeByte(0x80 | ((code >> (6 * i)) & 0x3f));
    }
  }

  /** The low 32 bits, signed; whatever lies above them is read and dropped. */
  readVarint32(): number {
    let value = 0;
    for (let shift = 0; ; shift += 7) {
      const byte = this.bytes[this.take(1)];
      if (shift < 32) value |= (byte & 0x7f) << shift;
      if (byte < 0x80) return value;
    }
  }

  /** A view of the bytes behind their length. */
  readBytes(): Uint8Array {
    const length = this.readVarint32() >>> 0;
    const start = this.take(length);
    return this.bytes.subarray(start, start + length);
  }

  /** Each byte that belongs to no valid character reads as U+FFFD. */
  readText(): string {
    const bytes = this.readBytes();
    let text = '';
    for (let i = 0; i < bytes.length;) {
      const code = decodeCharacter(bytes, i);
      text += String.fromCodePoint(code ?? 0xfffd);
      i += code === null ? 1 : utf8Length(code);
    }
    return text;
  }

  skip(wireType: number): void {
    if (wireType === 0) this.readVarint32();
    else if (wireType === 1) this.take(8);
    else if (wireType === 2) this.readBytes();
    else if (wireType === 5) this.take(4);
    else throw new Error(`Unimplemented type: ${wireType}`);
  }

  /** Moves past bytes that are about to be read and gives their start. */
  private take(length: number): number {
    const start = this.offset;
    if (start + length > this.limit) throw new RangeError('The frame ends too early');
    this.offset += length;
    return start;
  }

  private reserve(length: number): number {
    const start = this.offset;
    const end = start + length;
    if (end > this.bytes.length) {
      const grown = new Uint8Array(2 * end);
      grown.set(this.bytes);
      this.bytes = grown;
    }
    this.offset = end;
    this.limit = Math.max(this.limit, end);
    return start;
  }
}

const utf8Length = (code: number) => (code < 0x80 ? 1 : code < 0x800 ? 2 : code < 0x10000 ? 3 : 4);

/** The character that starts at `at`, or null for none that is valid. */
function decodeCharacter(bytes: Uint8Array, at: number): number | null {
  const lead = bytes[at];
  if (lead < 0x80) return lead;
  const length = lead >> 5 === 6 ? 2 : lead >> 4 === 14 ? 3 : lead >> 3 === 30 ? 4 : 0;
  if (!length || at + length > bytes.length) return null;
  let code = lead & (0x7f >> length);
  for (let i = 1; i < length; i++) {
    if (bytes[at + i] >> 6 !== 2) return null;
    code = (code << 6) | (bytes[at + i] & 0x3f);
  }
  const isSurrogate = code >> 11 === 27;
  return utf8Length(code) === length && code <= 0x10ffff && !isSurrogate ? code : null;
}
