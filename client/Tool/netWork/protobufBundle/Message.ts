import type { Reader, Writer } from 'protobufjs/minimal.js';
import type { schema } from './schema';

type Schema = typeof schema;

/** What a field holds, by its type. 64-bit integers are plain numbers. */
interface Scalars {
  int32: number;
  sint32: number;
  int64: number;
  bool: boolean;
  string: string;
  bytes: Uint8Array;
}

/** What a request may give instead of a number: decimal text, or two halves of a 64-bit integer. */
type Loose<V> = V extends number ? number | string | { low: number; high: number } : V;

/** All but that of the envelope, which nobody here takes from the bundle. */
type PackageName = Exclude<keyof Schema, `${string}.${string}`>;

/** "package.Message" of every message. */
export type MessageName = { [P in PackageName]: `${P}.${keyof Schema[P] & string}` }[PackageName];

type Declared<N> = N extends `${infer P}.${infer M}`
  ? P extends keyof Schema
    ? M extends keyof Schema[P]
      ? Schema[P][M]
      : never
    : never
  : never;

type TypeOf<F> = F extends `${infer T} = ${number}` ? T : never;
type Value<T> = T extends `${infer E}[]`
  ? Value<E>[]
  : T extends keyof Scalars
    ? Scalars[T]
    : T extends MessageName
      ? Message<T>
      : never;
type Input<T> = T extends `${infer E}[]`
  ? readonly Input<E>[]
  : T extends keyof Scalars
    ? Loose<Scalars[T]>
    : T extends MessageName
      ? Fields<T>
      : never;

/** Names of the fields that hold one sub-record, which may be missing. */
type SubRecords<D> = {
  [F in keyof D]: TypeOf<D[F]> extends `${string}[]` | keyof Scalars ? never : F;
}[keyof D];

type RecordOf<D> = { [F in Exclude<keyof D, SubRecords<D>>]: Value<TypeOf<D[F]>> } & {
  [F in SubRecords<D>]?: Value<TypeOf<D[F]>> | null;
};
type FieldsOf<D> = { readonly [F in keyof D]?: Input<TypeOf<D[F]>> | null };

/** A decoded message, or a copy of one: `Message<'item.ItemInfo'>`. */
export type Message<N extends MessageName> = RecordOf<Declared<N>>;

/** What a message is made of or encoded from. Fields that are missing or null are not sent. */
export type Fields<N extends MessageName> = FieldsOf<Declared<N>>;

export interface ToObjectOptions {
  /** Puts in every field, those that aren't set with their defaults. */
  defaults?: boolean;
  /** Puts in empty lists. */
  arrays?: boolean;
  /** 64-bit integers as decimal texts. */
  longs?: typeof String | typeof Number;
  /** Bytes as base64, or as lists. */
  bytes?: typeof String | typeof Array;
}

export type PlainObject = Record<string, unknown>;

type Instance<D> = RecordOf<D> & { toJSON(): PlainObject };

/** What every message class offers; `D` is the message's entry in the schema. */
export interface MessageClass<D> {
  new (properties?: FieldsOf<D>): Instance<D>;
  create(properties?: FieldsOf<D>): Instance<D>;
  encode(message: FieldsOf<D>, writer?: Writer): Writer;
  encodeDelimited(message: FieldsOf<D>, writer?: Writer): Writer;
  /** Throws on bytes that end too early. Fields that the bytes lack hold their defaults. */
  decode(source: Reader | Uint8Array, length?: number): Instance<D>;
  decodeDelimited(source: Reader | Uint8Array): Instance<D>;
  /** The first fault, or null. */
  verify(value: unknown): string | null;
  /** Converts what it can; throws a TypeError where a record or a list is expected and missing. */
  fromObject(value: unknown): Instance<D>;
  toObject(message: FieldsOf<D>, options?: ToObjectOptions): PlainObject;
  getTypeUrl(prefix?: string): string;
}

type Package<P> = { readonly [M in keyof P]: MessageClass<P[M]> };

/** All message classes: `bundle.item.ItemInfo`. */
export type Bundle = { readonly [P in PackageName]: Package<Schema[P]> };
