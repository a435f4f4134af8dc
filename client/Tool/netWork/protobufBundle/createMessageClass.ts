/*
 * Builds a message class at run time from a declaration such as { id: 'int32 = 1' }. Each entry is
 * parsed into a field with a kind that can write, read, check and convert one value, and the
 * static methods loop over these fields. Sub-messages are one more kind, which calls the same
 * methods on another class, so nested records are handled by recursion. Whether a field is set
 * hangs on one rule shared by all methods: it must be an own data property that isn't null.
 * Defaults are therefore kept on the prototype or behind accessors, where they can be read without
 * being sent.
 */
import { Reader, Writer } from 'protobufjs/minimal.js';
import type { PlainObject, ToObjectOptions } from './Message';
import { type Kind, scalars } from './scalars';

/** The side of a message class that other messages use, without its fields' types. */
export interface AnyMessageClass {
  encode(message: object, writer?: Writer): Writer;
  decode(source: Reader | Uint8Array, length?: number): object;
  verify(value: unknown): string | null;
  fromObject(value: unknown): object;
  toObject(message: object, options?: ToObjectOptions): PlainObject;
}

interface Field {
  number: number;
  name: string;
  repeated: boolean;
  /**
   * For a list this describes one element, not the list.
   */
  kind: Kind;
  /** Whether a list travels as one run of values. */
  packed: boolean;
}

/**
 * Arrays pass too.
 */
const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** A message as the type of a field. Its class is looked up when used: packages refer to later ones. */
const subMessage = (find: () => AnyMessageClass): Kind => ({
  wireType: 2,
  initial: null,
  // The length must stand before the content but is known only afterwards: fork sets the content
  // aside, and ldelim puts it back behind its length.
  write: (writer, value) => find().encode(value, writer.fork()).ldelim(),
  // The length is read while the arguments are evaluated, so decode counts it from the position
  // just after the prefix.
  read: (reader) => find().decode(reader, reader.uint32()),
  // The path grows on the way out: the inner 'id: integer expected' becomes 'itemInfos.id: integer
  // expected'.
  fault(name, value) {
    const fault = find().verify(value);
    return fault && `${name}.${fault}`;
  },
  convert(value, path) {
    if (!isObject(value)) throw new TypeError(`${path}: object expected`);
    return find().fromObject(value);
  },
  toPlain: (value: object | null, options) => value && find().toObject(value, options),
});

/**
 * 'item.ItemInfo[] = 10' gives number 10, repeated, and the element 'item.ItemInfo'. A type that
 * isn't a scalar is taken for a message name and isn't looked up yet, so a wrong name shows only
 * on use.
 */
function parseField(name: string, text: string, find: (name: string) => AnyMessageClass): Field {
  const [type, number] = text.split(' = ');
  const repeated = type.endsWith('[]');
  const element = repeated ? type.slice(0, -2) : type;
  const kind = scalars[element] ?? subMessage(() => find(element));
  // Only varint elements are packed: 'int32[]' travels as one run, 'string[]' with a tag for each
  // element.
  return { number: Number(number), name, repeated, kind, packed: repeated && kind.wireType === 0 };
}

/**
 * A field that a decoded message lacks: it reads as its default and is listed and copied like any other, so
 * that copies are complete, but it doesn't count as set until somebody assigns it.
 */
const unset = ({ name, kind }: Field): PropertyDescriptor => ({
  enumerable: true,
  configurable: true,
  get: () => kind.initial,
  set(value) {
    // The descriptor is shared by all messages of the class, so the value must go onto `this`.
    // Replacing the accessor with a data property is what makes setValue see the field.
    Object.defineProperty(this, name, { value, enumerable: true, configurable: true, writable: true });
  },
});

/** The value that an object itself holds for a field, or undefined when the field isn't set. */
const setValue = (message: object, name: string): unknown =>
  Object.getOwnPropertyDescriptor(message, name)?.value ?? undefined;

/**
 * A reader that is passed in is used itself, so its position moves on for the caller.
 */
const toReader = (source: Reader | Uint8Array) => (source instanceof Reader ? source : new Reader(source));

/** Makes the class of one message. `find` gives the classes of the messages that its fields hold. */
export function createMessageClass(
  fullName: string,
  declaration: Readonly<Record<string, string>>,
  find: (name: string) => AnyMessageClass,
): AnyMessageClass {
  // The order of the declaration is also the order in which fields are written and checked.
  const fields = Object.entries(declaration).map(([name, text]) => parseField(name, text, find));
  const byNumber = new Map(fields.map((field) => [field.number, field]));
  const lists = fields.filter((field) => field.repeated);
  const unsetFields = fields
    .filter((field) => !field.repeated && field.kind.initial !== null)
    .map((field) => [field.name, unset(field)] as const);

  class Message {
    [name: string]: unknown;

    constructor(properties?: PlainObject) {
      // Each message needs a list of its own to push to, as the one on the prototype is frozen and
      // shared.
      for (const { name } of lists) this[name] = [];
      for (const name of Object.keys(properties ?? {})) {
        const value = setValue(properties!, name);
        // A given list is taken over without copying. Assigning to '__proto__' would replace the
        // prototype instead of adding a field.
        if (value !== undefined && name !== '__proto__') this[name] = value;
      }
    }

    static create(properties?: PlainObject): Message {
      return new Message(properties);
    }

    static encode(message: object, writer = new Writer()): Writer {
      for (const { number, name, kind, repeated, packed } of fields) {
        const value = setValue(message, name);
        // Only undefined counts as missing, so 0, false and '' are written; setValue has already
        // turned null into undefined.
        if (value === undefined || (repeated && !(value as unknown[]).length)) continue;
        if (packed) {
          // A packed list has one tag of wire type 2 and one length, then the bare elements: [1,
          // 2, 300] in field 1 becomes 0a 04 01 02 ac 02.
          writer.uint32((number << 3) | 2).fork();
          for (const element of value as never[]) kind.write(writer, element);
          writer.ldelim();
          continue;
        }
        for (const element of repeated ? (value as unknown[]) : [value]) {
          writer.uint32((number << 3) | kind.wireType);
          kind.write(writer, element as never);
        }
      }
      return writer;
    }

    static encodeDelimited(message: object, writer = new Writer()): Writer {
      return Message.encode(message, writer.fork()).ldelim();
    }

    static decode(source: Reader | Uint8Array, length?: number): Message {
      const reader = toReader(source);
      // A nested message ends inside a longer buffer, so its end is counted from the current
      // position.
      const end = length === undefined ? reader.len : reader.pos + length;
      const message = new Message();
      while (reader.pos < end) {
        const tag = reader.uint32();
        const field = byNumber.get(tag >>> 3);
        // The lower three bits of the tag are the wire type, which tells how much to skip: tag
        // 0x12 is field 2 with wire type 2.
        if (!field) reader.skipType(tag & 7);
        else if (!field.repeated) message[field.name] = field.kind.read(reader);
        else readElements(message[field.name] as unknown[], field, reader, tag & 7);
      }
      // The defaults become own accessors because spreads and Object.keys pass over the prototype.
      // Fields that did arrive are left alone.
      for (const [name, descriptor] of unsetFields) {
        if (!Object.hasOwn(message, name)) Object.defineProperty(message, name, descriptor);
      }
      return message;
    }

    static decodeDelimited(source: Reader | Uint8Array): Message {
      const reader = toReader(source);
      return Message.decode(reader, reader.uint32());
    }

    static verify(value: unknown): string | null {
      if (!isObject(value)) return 'object expected';
      for (const { name, kind, repeated } of fields) {
        const member = setValue(value, name);
        if (member === undefined) continue;
        if (repeated && !Array.isArray(member)) return `${name}: array expected`;
        // A single value is wrapped in a list so that both cases share the loop.
        for (const element of repeated ? (member as unknown[]) : [member]) {
          const fault = kind.fault(name, element, repeated);
          if (fault) return fault;
        }
      }
      return null;
    }

    static fromObject(value: object): Message {
      // The result may thus be the caller's own object, and changing one changes both.
      if (value instanceof Message) return value;
      const message = new Message();
      for (const { name, kind, repeated } of fields) {
        const member = setValue(value, name);
        // Anything falsy in place of a list, such as 0, counts as no list; other values that
        // aren't arrays throw.
        if (member === undefined || (repeated && !member)) continue;
        const path = `.${fullName}.${name}`;
        if (repeated && !Array.isArray(member)) throw new TypeError(`${path}: array expected`);
        const converted = repeated
          ? (member as unknown[]).map((element) => kind.convert(element, path))
          : kind.convert(member, path);
        if (converted !== undefined) message[name] = converted;
      }
      return message;
    }

    static toObject(message: object, options: ToObjectOptions = {}): PlainObject {
      const result: PlainObject = {};
      // Lists go in first and keep that place among the keys, since later assignments only replace
      // their values.
      if (options.arrays || options.defaults) for (const { name } of lists) result[name] = [];
      if (options.defaults) {
        for (const { name, kind, repeated } of fields) {
          if (!repeated) result[name] = kind.toPlain(kind.initial as never, options);
        }
      }
      for (const { name, kind, repeated } of fields) {
        const value = setValue(message, name);
        if (value === undefined) continue;
        if (!repeated) result[name] = kind.toPlain(value as never, options);
        else if ((value as unknown[]).length) {
          result[name] = (value as never[]).map((element) => kind.toPlain(element, options));
        }
      }
      return result;
    }

    /**
     * JSON.stringify calls this, so its text holds 64-bit integers as decimal text, bytes as
     * base64, and no unset fields.
     */
    toJSON(): PlainObject {
      return Message.toObject(this, { longs: String, bytes: String });
    }

    static getTypeUrl(prefix = 'type.googleapis.com'): string {
      return `${prefix}/${fullName}`;
    }
  }

  Object.defineProperty(Message, 'name', { value: fullName.slice(fullName.lastIndexOf('.') + 1) });
  for (const { name, kind, repeated } of fields) {
    const value = repeated ? Object.freeze([]) : kind.initial;
    // A new message reads its defaults from here without owning them. They must be writable, or
    // assigning the field on a message would throw in strict mode.
    Object.defineProperty(Message.prototype, name, { value, writable: true });
  }
  return Message;
}

function readElements(list: unknown[], field: Field, reader: Reader, wireType: number): void {
  // A list declared as packed may still arrive one element at a time, and both forms may mix
  // within a message; either way elements are appended in order.
  if (!field.packed || wireType !== 2) {
    list.push(field.kind.read(reader));
    return;
  }
  // The length must be read before the position: for 0a 02 01 02 it is 2, the position is then 2,
  // and the run ends at 4.
  const end = reader.uint32() + reader.pos;
  while (reader.pos < end) list.push(field.kind.read(reader));
}
