/*
 * Describes what can be picked up in battle: two kinds of coins, which carry stars, and goods that
 * name a skill. `pickup` fills in the usual figures, and small named pieces such as `once` and
 * `lasting` change single fields. The skill ids belong to the skill table, so a change there has
 * to be matched here.
 */
import type { GoodsRow } from './battle/rows';
import { tables, type Table } from './Table';

/** Blink and vanish times: coins, ordinary pickups, and those that stay for the whole battle. */
const [coinTime, shortTime, always] = ['10;14', '15;20', '800;999'];
const [coinSound, goldSound, strongSound] = ['sound_goods_1', 'sound_goods_3', 'sound_goods_2'];

const weapon = 'item/icon_good_e';

/**
 * `rest` is spread last and so wins over the usual figures: coin 1 replaces four of them, coin 2
 * only `starNum` and `duration`. A coin passes undefined as its skill and gets no `skill` field at
 * all.
 */
function pickup(res: string, skill: GoodsRow['skill'], rest: Partial<GoodsRow> = {}): GoodsRow {
  return {
    bundle: 'YuZhiTi',
    res,
    starNum: 0,
    duration: shortTime,
    speed: 100,
    pickSound: goldSound,
    isDieFall: 0,
    ...(skill === undefined ? {} : { skill }),
    ...rest,
  };
}

/**
 * These three pieces set different fields, so they can be combined in any order.
 */
const once = { pickLimit: 1 };
const strong = { pickSound: strongSound };
const lasting = { duration: always };

/**
 * The 22 skills of goods 99, as one string. A skill added to the goods below doesn't enter this
 * list by itself.
 */
const everySkill =
  '501;502;503;504;505;506;507;508;509;510;30051;30081;30091;30101;40021;40041;40042;40061;50011;50021;1021;1041';

/**
 * The key is mostly the skill's id too, but not always: goods 1121 gives skill 1021, and 1091
 * gives 109101.
 */
const goods: Table<GoodsRow> = {
  1: pickup('item/icon_gold_1', undefined, {
    starNum: 8,
    duration: coinTime,
    speed: 200,
    pickSound: coinSound,
  }),
  2: pickup('item/icon_gold_2', undefined, { starNum: 32, duration: coinTime }),
  99: pickup('item/icon_good_all', everySkill, strong),
  501: pickup(weapon, 501, { ...lasting, ...once }),
  502: pickup('item/icon_good_a', 502),
  503: pickup(weapon, 503, { ...strong, ...once }),
  504: pickup(weapon, 504, { ...lasting, ...once }),
  505: pickup(weapon, 505, once),
  506: pickup('item/icon_good_b', 506),
  507: pickup(weapon, 507, { ...lasting, ...once }),
  508: pickup('item/icon_good_c', 508, once),
  509: pickup('item/icon_good_1', 509, once),
  510: pickup('item/icon_good_1', 510, once),
  1041: pickup('item/icon_good_d', 1041),
  1091: pickup('item/icon_good_i', 109101),
  1121: pickup('item/icon_good_f', 1021),
  30051: pickup(weapon, 30051, { ...strong, ...once }),
  30081: pickup(weapon, 30081, { ...lasting, ...once }),
  30091: pickup('item/icon_good_1', 30091, { ...lasting, ...strong, ...once }),
  30101: pickup(weapon, 30101, once),
  40021: pickup(weapon, 40021, { ...strong, ...once }),
  40041: pickup(weapon, 40041, { ...lasting, ...once }),
  40042: pickup(weapon, 40042, lasting),
  40061: pickup(weapon, 40061, { ...strong, ...once }),
  50011: pickup('item/icon_good_g', 50011, lasting),
  50021: pickup('item/icon_good_h', 50021),
  115101: pickup('item/icon_good_j', 115101),
};

export default tables({ goods: () => goods });
