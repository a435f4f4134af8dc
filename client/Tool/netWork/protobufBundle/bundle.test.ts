/*
 * Checks the message classes by their bytes, spelled out as hex text, so that a change to the wire
 * format shows up as a differing byte. Single cases cover encoding, decoding, checking and
 * converting plain objects, with small messages taken from the bundle. The last test walks the
 * whole schema and sends each message through decode, toObject, fromObject and encode. The tests
 * share no changing state except the classes, which the bundle makes on first use and then keeps.
 */
import { expect, test } from 'vitest';
import { deepClone } from '../../define/values';
import { bundle } from './bundle';
import { createMessageClass } from './createMessageClass';
import type { Fields } from './Message';
import { schema } from './schema';

const { arena, common, engin, equip, gem, item, mission, player, shop } = bundle;

const hex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join(' ');
/**
 * An empty text splits into one empty piece, which would parse to NaN and be stored as a zero
 * byte; the filter drops it, so '' gives no bytes at all.
 */
const bytes = (text: string) =>
  Uint8Array.from(text.split(' ').filter(Boolean), (byte) => parseInt(byte, 16));

// A tag is the field number times 8 plus the wire type, so 0a is field 1 with a length and 10 is
// field 2 as a varint. Varints carry seven bits a byte, lowest first: 300 is 2 * 128 + 44, hence
// ac 02. A negative number takes ten bytes. Null and empty lists leave no trace, while 0, false
// and '' do.
test('messages travel as the server writes them, zeros and empty texts included', () => {
  const cases: [Uint8Array, string][] = [
    [engin.ClientUpdateDataReq.encode({ data: 'abc' }).finish(), '0a 03 61 62 63'],
    [engin.ClientUpdateDataReq.encodeDelimited({ data: 'abc' }).finish(), '05 0a 03 61 62 63'],
    [engin.CreatePlayerReq.encode({ openId: '', icon: 0, sex: null }).finish(), '0a 00 10 00'],
    [arena.ArenaAddMatchPondReq.encode({ isUseCoin: false }).finish(), '08 00'],
    [engin.HeatResp.encode({ data: -1 }).finish(), '08 ff ff ff ff ff ff ff ff ff 01'],
    [common.IntValueList.encode({ values: [1, 2, 300] }).finish(), '0a 04 01 02 ac 02'],
    [common.IntValueList.encode({ values: [] }).finish(), ''],
    [item.ItemMergeReq.encode({ items: { id: '2011', num: '100' } }).finish(), '0a 05 08 db 0f 10 64'],
    [
      equip.EquipInfo.encode({
        specialId: 7,
        id: 10011,
        type: 1,
        dress: true,
        lv: 1,
        star: 1,
        quality: 1,
      }).finish(),
      '08 07 10 9b 4e 18 01 20 01 30 01 38 01 48 01',
    ],
    [
      mission.MissionSetInfo.encode({
        dayActiveGainList: [20, 40],
        missionInfos: [{ state: 2, progress: '10' }],
      }).finish(),
      '0a 02 14 28 12 06 10 02 1a 02 31 30',
    ],
    [
      gem.GemWashingResp.encode({ deductGem: { gemId: 5, num: 1 }, addGem: { gemId: 6, num: 1 } }).finish(),
      '12 04 08 05 10 01 1a 04 08 06 10 01',
    ],
    // Fields from 16 on have a tag of two bytes.
    [engin.IntoGameInfoResp.encode({ recodeInfo: {} }).finish(), '92 01 00'],
  ];
  for (const [written, expected] of cases) expect(hex(written)).toBe(expected);
});

// The bytes for IntValue hold a whole group (1b to 1c), an eight-byte value (11) and a four-byte
// value (25), all under unknown numbers. Each must be skipped by its exact length for the closing
// 08 05 to be found.
test('decoding takes the last value, packed and single elements, and skips what it does not know', () => {
  expect(engin.ClientUpdateDataResp.decode(bytes('0a 03 61 62 63 0a 01 7a')).data).toBe('z');
  expect(engin.CreatePlayerResp.decode(bytes('10 05 0a 01 78')).openId).toBe('x');
  expect(common.IntValueList.decode(bytes('0a 02 01 02 08 03')).values).toEqual([1, 2, 3]);
  expect(common.IntValue.decode(bytes('1b 20 01 1c 11 1 2 3 4 5 6 7 8 25 1 2 3 4 08 05')).value).toBe(5);
  expect(engin.HeatResp.decode(bytes('08 ff ff ff ff ff ff ff ff ff 01')).data).toBe(-1);
  // 2 ** 53 - 1 is the largest integer that a plain number holds with all its neighbours below
  // exact, so 64-bit fields must survive up to there.
  expect(engin.HeatResp.decode(engin.HeatResp.encode({ data: 2 ** 53 - 1 }).finish()).data).toBe(2 ** 53 - 1);

  // A sub-message that comes twice is replaced, not merged.
  const { info } = equip.EquipQualityUpResp.decode(bytes('0a 04 08 09 10 05 0a 02 08 01'));
  // A merge would have kept the id 5 of the first occurrence.
  expect(info).toMatchObject({ specialId: 1, id: 0 });
  // The prefix 02 covers only 08 01. Reading on into 08 00 would turn the value false.
  expect(common.BoolValue.decodeDelimited(bytes('02 08 01 08 00')).value).toBe(true);
});

test('a decoded record is whole, yet knows what has come', () => {
  const info = shop.GoodsInfo.decode(bytes('08 05 18 00'));
  const whole = {
    goodsId: 5,
    shopType: 0,
    boughNum: 0,
    firstBuy: false,
    freeNum: 0,
    adNum: 0,
    refreshTime: 0,
  };
  expect(deepClone(info)).toStrictEqual(whole);
  // The spread reads the defaults into a plain object and leaves toJSON behind on the prototype.
  // Without it, JSON.stringify would call toJSON and list just the fields that are set.
  expect(JSON.parse(JSON.stringify({ ...info }))).toEqual(whole);
  expect(shop.GoodsInfo.toObject(info)).toEqual({ goodsId: 5, boughNum: 0 });
  expect(hex(shop.GoodsInfo.encode(info).finish())).toBe('08 05 18 00');
  // Assigning the default still marks the field as set, so 30 00 (field 6, value 0) now gets
  // written.
  info.adNum = 0;
  expect(hex(shop.GoodsInfo.encode(info).finish())).toBe('08 05 18 00 30 00');

  // A missing sub-record has no default to show: a decoded copy lacks the key, while a new message
  // reads null through its prototype.
  const empty = deepClone(engin.IntoGameInfoResp.decode(bytes('')));
  expect(empty).toMatchObject({ serverTime: 0, emailInfos: [] });
  expect(empty).not.toHaveProperty('playerInfo');
  expect(new engin.IntoGameInfoResp()).toMatchObject({ serverTime: 0, playerInfo: null, planeInfos: [] });
});

test('frames that end too early or nest without end are refused', () => {
  for (const broken of ['0a 05 61', '08', '08 80', '0a', '0f']) {
    expect(() => engin.ClientUpdateDataResp.decode(bytes(broken)), broken).toThrow();
  }
  // Each 1b opens another group inside the one before, and none is ever closed.
  expect(() => engin.ExitResp.decode(new Uint8Array(100_000).fill(0x1b))).toThrow();
});

// Unknown names and nulls pass, and 2 ** 40 passes for icon because range isn't checked, only
// wholeness. Faults within a list name the field but not the index of the element.
test('verify names the first fault', () => {
  const cases: [string | null, string | null][] = [
    [engin.CreatePlayerReq.verify(null), 'object expected'],
    [engin.CreatePlayerReq.verify({ openId: null, other: 5 }), null],
    [engin.CreatePlayerReq.verify({ icon: 2 ** 40, sex: 1.5 }), 'sex: integer expected'],
    [item.ItemInfo.verify({ num: '5' }), 'num: integer|Long expected'],
    [item.ItemInfo.verify({ num: { low: 1, high: 0 } }), null],
    [common.BoolValueList.verify({ values: 5 }), 'values: array expected'],
    [common.BoolValueList.verify({ values: [true, 1] }), 'values: boolean[] expected'],
    [item.ItemConsumeReq.verify({ itemInfos: [{ id: 1 }, { id: 1.5 }] }), 'itemInfos.id: integer expected'],
  ];
  for (const [fault, expected] of cases) expect(fault).toBe(expected);
});

// Conversion bends values to the field's type: -2.9 is cut to -2, 2 ** 32 + 1 wraps to 1, and
// halves combine as low + high * 2 ** 32. A message of the right class comes back as the same
// object, not a copy.
test('plain objects are converted both ways', () => {
  const made = engin.CreatePlayerReq.fromObject({ openId: 5, icon: '7', sex: -2.9, other: 1 });
  expect(engin.CreatePlayerReq.toObject(made)).toEqual({ openId: '5', icon: 7, sex: -2 });
  expect(engin.CreatePlayerReq.fromObject(made)).toBe(made);
  expect(item.ItemInfo.fromObject({ id: 2 ** 32 + 1, num: '-5' })).toMatchObject({ id: 1, num: -5 });
  expect(engin.HeatResp.fromObject({ data: { low: 5, high: -1 } }).data).toBe(5 - 2 ** 32);
  expect(item.ItemConsumeReq.fromObject({ itemInfos: 0 }).itemInfos).toEqual([]);
  expect(() => item.ItemConsumeReq.fromObject({ itemInfos: 5 })).toThrow(
    new TypeError('.item.ItemConsumeReq.itemInfos: array expected'),
  );
  expect(() => engin.IntoGameInfoResp.fromObject({ clientData: 5 })).toThrow(
    new TypeError('.engin.IntoGameInfoResp.clientData: object expected'),
  );

  const heat = new engin.HeatResp({ data: 5 });
  expect(heat.toJSON()).toEqual({ data: '5' });
  expect(engin.HeatResp.toObject(new engin.HeatResp(), { defaults: true, longs: String })).toEqual({
    data: '0',
  });
  // Entries are compared because toEqual on objects ignores the order of keys, and lists are meant
  // to come first.
  const reward = { reward: [], code: '' };
  expect(Object.entries(player.ExchangeCodeResp.toObject({}, { defaults: true }))).toEqual(
    Object.entries(reward),
  );
  const file = common.ByteValueList.fromObject({ values: ['AQID'] });
  expect(hex(common.ByteValueList.encode(file).finish())).toBe('0a 03 01 02 03');
  expect(common.ByteValueList.toObject(file, { bytes: String })).toEqual({ values: ['AQID'] });
  expect(common.ByteValueList.toObject(file, { bytes: Array })).toEqual({ values: [[1, 2, 3]] });
});

test('a record from outside can not change what messages inherit', () => {
  // JSON.parse makes "__proto__" an ordinary own key. Copying it by plain assignment would swap
  // the prototype of the new message, and the instanceof check below would fail.
  const hostile = JSON.parse('{"__proto__": {"data": 5}, "data": 1}');
  const made = new engin.HeatResp(hostile as Fields<'engin.HeatResp'>);
  expect(made).toBeInstanceOf(engin.HeatResp);
  expect(made.data).toBe(1);
});

test('every message of every package can be written and read', () => {
  const packages = Object.entries(schema);
  const messages = packages.flatMap(([name, entry]) =>
    Object.keys(entry).map((message) => ({
      path: [...name.split('.'), message],
      name: `${name}.${message}`,
    })),
  );
  // These counts change with the schema, so adding or removing a message means updating them here.
  expect([packages.length, messages.length]).toEqual([33, 245]);
  for (const { path, name } of messages) {
    // Packages with dots in their names are nested objects, so the path is walked part by part;
    // the last step runs the getter that makes the class.
    const type = path.reduce((place, part) => (place as never)[part], bundle as unknown) as ReturnType<
      typeof createMessageClass
    > & { getTypeUrl(prefix?: string): string };
    expect(type.getTypeUrl('')).toBe(`/${name}`);
    // Defaults give every single scalar a value to send. Sub-records come out as null and lists as
    // empty, and neither reaches the bytes.
    const full = type.toObject(type.decode(bytes('')), { defaults: true });
    const sent = type.encode(type.fromObject(full)).finish();
    expect(type.verify(type.decode(sent)), name).toBe(null);
    expect(hex(type.encode(type.decode(sent)).finish())).toBe(hex(sent));
  }
});
