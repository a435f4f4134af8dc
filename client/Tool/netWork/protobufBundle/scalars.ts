import { type Reader, util, type Writer } from 'protobufjs/minimal.js';
import type { ToObjectOptions } from './Message';

/** How values of one type are written, read, checked and converted. */
export interface Kind {
  wireType: 0 | 2;
  /** What a field reads as that isn't set. */
  initial: unknown;
  write(writer: Writer, value: never): void;
  read(reader: Reader): unknown;
  /** The first fault of a value, or null; `list` for an element of a list. */
  fault(name: string, value: unknown, list: boolean): string | null;
  /** From a loose value; undefined leaves the field unset. */
  convert(value: unknown, path: string): unknown;
  toPlain(value: never, options: ToObjectOptions): unknown;
}

type Halves = { low: number; high: number };

const isHalves = (value: unknown): value is Halves => {
  const { low, high } = Object(value) as Partial<Halves>;
  return Number.isInteger(low) && Number.isInteger(high);
};

const hasLength = (value: unknown): value is ArrayLike<number> =>
  typeof (value as ArrayLike<number> | null)?.length === 'number';

const expects = (what: string, accepts: (value: unknown) => boolean) => ({
  fault: (name: string, value: unknown, list: boolean) =>
    accepts(value) ? null : `${name}: ${what}${list ? '[]' : ''} expected`,
});

const same = (value: unknown) => value;

function toLong(value: unknown): number {
  if (isHalves(value)) return (value.high | 0) * 2 ** 32 + (value.low >>> 0);
  const whole = Math.trunc(Number(value)) || 0;
  return Math.min(Math.max(whole, -(2 ** 63)), 2 ** 63 - 1024);
}

function fromBase64(text: string): Uint8Array {
  const bytes = new Uint8Array(util.base64.length(text));
  util.base64.decode(text, bytes, 0);
  return bytes;
}

const int32: Kind = {
  wireType: 0,
  initial: 0,
  write: (writer, value) => writer.int32(value),
  read: (reader) => reader.int32(),
  ...expects('integer', Number.isInteger),
  convert: (value) => Number(value) | 0,
  toPlain: same,
};

/** The types that a field may have beside messages. */
export const scalars: Readonly<Record<string, Kind>> = {
  int32,
  sint32: {
    ...int32,
    write: (writer, value) => writer.sint32(value),
    read: (reader) => reader.sint32(),
  },
  int64: {
    wireType: 0,
    initial: 0,
    write: (writer, value) => writer.int64(value),
    // The library gives an object wherever it finds its class for long integers.
    read: (reader) => Number(reader.int64()),
    ...expects('integer|Long', (value) => Number.isInteger(value) || isHalves(value)),
    convert: toLong,
    toPlain: (value, { longs }) => (longs === String ? String(toLong(value)) : toLong(value)),
  },
  bool: {
    wireType: 0,
    initial: false,
    write: (writer, value) => writer.bool(value),
    read: (reader) => reader.bool(),
    ...expects('boolean', (value) => typeof value === 'boolean'),
    convert: Boolean,
    toPlain: same,
  },
  string: {
    wireType: 2,
    initial: '',
    write: (writer, value) => writer.string(value),
    read: (reader) => reader.string(),
    ...expects('string', (value) => typeof value === 'string'),
    convert: String,
    toPlain: same,
  },
  bytes: {
    wireType: 2,
    initial: new Uint8Array(0),
    write: (writer, value) => writer.bytes(value),
    read: (reader) => reader.bytes(),
    ...expects('buffer', hasLength),
    convert: (value) =>
      typeof value === 'string' ? fromBase64(value) : hasLength(value) ? value : undefined,
    toPlain: (value: Uint8Array, { bytes }) =>
      bytes === String ? util.base64.encode(value, 0, value.length) : bytes === Array ? [...value] : value,
  },
};
