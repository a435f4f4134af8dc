/*
 * Compares the battle tables with each other and writes down each disagreement as a line of text.
 * The checks share two stores, `findings` and `mounts`, which `battle` empties before it runs them
 * one after another. Owners of guns go through `armed`, which looks up their guns and notes in
 * `mounts` how many of them each emitter is given. `muzzles` judges these notes, so it has to run
 * after both `enemies` and `skills`. The array that `battle` returns is the shared one: a caller
 * has it only until the next call.
 */
import AwardExcel from 'client/Script/data/AwardExcel';
import BossExcel from 'client/Script/data/BossExcel';
import BossPartExcel from 'client/Script/data/BossPartExcel';
import BulletExcel from 'client/Script/data/BulletExcel';
import { dropsOf } from 'client/Script/data/battle/drops';
import { planeGuns } from 'client/Script/data/battle/guns/planeGuns';
import EquipExcel from 'client/Script/data/EquipExcel';
import GunExcel from 'client/Script/data/GunExcel';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import LevelExcel from 'client/Script/data/LevelExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import PlaneGoodsExcel from 'client/Script/data/PlaneGoodsExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { rowsOf, type Table } from 'client/Script/data/Table';

const { bullet } = BulletExcel;
const { gun } = GunExcel;
const { skill } = SkillExcel;
const { goods } = PlaneGoodsExcel;
const { plane } = PlaneExcel;
const { bossPart } = BossPartExcel;
const { boss } = BossExcel;
const { levelConfig, levelEndless } = LevelConfigExcel;

const findings: string[] = [];
const find = (text: string) => void findings.push(text);

type Cell = string | number | undefined;

/**
 * An absent cell, an empty one and the number 0 give no entries. The text "0" does give one, so
 * callers that allow it have to skip it themselves.
 */
const list = (cell: Cell): string[] => (cell ? String(cell).split(';') : []);

/** Each id of a list has to be a row of the table. */
function refers(where: string, cell: Cell, table: Table<unknown>): void {
  for (const id of list(cell)) if (!table[id]) find(`${where} names ${id}, which doesn't exist`);
}

/** Two rows with one id are one: the table comes out shorter than it was. */
function counts(): void {
  // Each number is a floor and has to grow with its table. If `plane` grew to 136 rows and two of
  // them then got the same id, the 135 left would still pass 134.
  const known: [name: string, table: Table<unknown>, rows: number][] = [
    ['levelConfig', levelConfig, 100],
    ['levelEndless', levelEndless, 12],
    ['plane', plane, 134],
    ['boss', boss, 22],
    ['bossPart', bossPart, 204],
    ['gun', gun, 640],
    ['bullet', bullet, 98],
    ['skill', skill, 122],
    ['goods', goods, 27],
  ];
  for (const [name, table, rows] of known) {
    const found = rowsOf(table).length;
    if (found < rows) find(`${name} has ${found} rows and had ${rows}: an id may be there twice`);
  }
}

/** Bullets of the enemy have names of their own: a gun that mixes the sides up hits nobody. */
const isEnemyBullet = (id: number) => bullet[id]!.res.startsWith('bullet_enemy_');

function guns(): void {
  // Under a wrong number, they leave their plane unarmed.
  for (const [id] of rowsOf(planeGuns())) refers(`gun ${id}`, Math.floor(id / 100), plane);
  for (const [id, row] of rowsOf(gun)) {
    const shot = bullet[row.res];
    if (!shot) {
      // All that follows reads the bullet, so a gun without one gets this finding alone.
      find(`gun ${id} fires bullet ${row.res}, which doesn't exist`);
      continue;
    }
    // The two kinds need different things: a beam `penetrateType`, any other bullet an `effect`.
    const isBeam = shot.bulletType === 1 || shot.bulletType === 4;
    if (isBeam && !row.penetrateType) find(`gun ${id}: a beam without penetrateType hurts nothing`);
    if (!isBeam && !shot.effect) find(`gun ${id}: bullet ${row.res} has no hit effect`);
    // An empty cell is fine. A filled one needs an angle for each bullet: "-10;0;10" fits a
    // `bulletNum` of 3 and no other.
    if (row.shootScopeAngel && list(row.shootScopeAngel).length !== row.bulletNum)
      find(`gun ${id} has ${row.bulletNum} bullets, but not as many angles`);
    // Two whole numbers from 1 up, without leading zeros: "3=5" passes, "0=5" and "3=05" don't.
    if (row.BurstNum && !/^[1-9]\d*=[1-9]\d*$/.test(row.BurstNum)) find(`gun ${id}: burst ${row.BurstNum}`);
    // Here the second number may be negative or have decimals, as in "10=-2.5".
    if (row.changeSpeed && !/^\d+=-?[\d.]+$/.test(row.changeSpeed)) find(`gun ${id}: ${row.changeSpeed}`);
    if (row.AutoFollow && !row.Maxlockdt) find(`gun ${id} follows, but never looks where to`);
  }
}

/** Who mounts an emitter, by the length of their gun lists. */
const mounts = new Map<string, Map<number, string[]>>();

/** An owner's guns: they exist, they have an emitter, and they shoot at the other side. */
function armed(where: string, emitter: string | undefined, cell: Cell, isEnemy: boolean): void {
  refers(where, cell, gun);
  const ids = list(cell);
  // Who has no guns needs no emitter, and must not enter `mounts`, where a length of 0 would look
  // like a disagreement.
  if (!ids.length) return;
  if (!emitter) return find(`${where} has guns and no emitter`);
  // If plane 5 mounts an emitter with two guns and part 7 mounts it with three, its inner map gets
  // the keys 2 and 3, each with its list of owners.
  const owners = mounts.get(emitter) ?? new Map<number, string[]>();
  mounts.set(emitter, owners.set(ids.length, [...(owners.get(ids.length) ?? []), where]));
  for (const id of ids) {
    // A missing gun was reported by `refers` above, and a missing bullet is reported by `guns`.
    // Both are passed over here, since `isEnemyBullet` needs a row to read.
    if (gun[id] && bullet[gun[id].res] && isEnemyBullet(gun[id].res) !== isEnemy)
      find(`${where}: gun ${id} fires a bullet of the other side`);
  }
}

/** An emitter has a fixed number of muzzles: with more or fewer guns some or all stay silent. */
function muzzles(): void {
  for (const [emitter, owners] of mounts) {
    // Owners are compared only with each other: a number that all of them share passes, whatever
    // the emitter really has. For bosses, the check in `bosses` counts the muzzles themselves.
    if (owners.size === 1) continue;
    // Names one owner for each number, as in "2 at plane 5 and 3 more".
    const uses = [...owners].map(([guns, [first, ...more]]) => `${guns} at ${first} and ${more.length} more`);
    find(`${emitter} has different numbers of guns: ${uses.join('; ')}`);
  }
}

function drops(where: string, row: object): void {
  for (const { weight, id, count } of dropsOf(row).flat()) {
    // Written as negations so that NaN, which fails every comparison, is found too. A weight of 0
    // is wrong, a count of 0 is not.
    if (!(weight > 0) || !(count >= 0)) find(`${where}: drop ${weight};${id};${count}`);
    // A drop of nothing may name any id.
    if (count > 0) refers(`${where}: drop`, id, goods);
  }
}

const spawnLevels = new Set(rowsOf(LevelExcel.level).map(([, row]) => row.level));

function waves(where: string, cell: Cell): void {
  for (const level of list(cell)) {
    // "0" in a list summons nothing. The ids are text and the levels in the set are numbers, hence
    // the conversion.
    if (level !== '0' && !spawnLevels.has(Number(level)))
      find(`${where} summons ${level}, which has no rows`);
  }
}

function enemies(): void {
  for (const [id, row] of rowsOf(plane)) {
    armed(`plane ${id}`, row.emitter, row.gun, true);
    drops(`plane ${id}`, row);
    refers(`plane ${id}`, row.die_skill, skill);
    waves(`plane ${id}`, row.autoMonsterLv);
    // Planes and bosses share one range of ids.
    if (boss[id]) find(`${id} is both a plane and a boss`);
  }
  for (const [id, row] of rowsOf(bossPart)) {
    armed(`part ${id}`, row.emitter, row.gun, true);
    drops(`part ${id}`, row);
  }
  for (const [id, row] of rowsOf(boss)) {
    refers(`boss ${id}`, row.part, bossPart);
    waves(`boss ${id}`, row.autoMonsterLv);
    const parts = list(row.part).map((part) => bossPart[part]!);
    const stages = new Set(parts.map(({ stage }) => stage));
    // Stages count from 1 without gaps. Parts in stages 1, 2, 2 and 3 give a highest stage of 3
    // and three different ones; parts in 1 and 3 give 3 and two, so stage 2 is missing.
    if (Math.max(...stages) !== stages.size) find(`boss ${id} skips a stage`);
    if (new Set(parts.map((part) => part.id)).size !== parts.length) find(`boss ${id} has a part twice`);
  }
}

/** Seconds from the use of a skill to the first shot of a gun of its own. */
const silence = (id: string) => (gun[id]?.shootDelay ?? 0) + (bullet[gun[id]?.res ?? 0]?.starEffectTime ?? 0);

function skills(): void {
  for (const [id, row] of rowsOf(skill)) {
    armed(`skill ${id}`, row.emitterId, row.gunId, false);
    if ([4, 9, 101].includes(row.skillType) && !row.gunId) find(`skill ${id} has no guns`);
    // The set keeps a gun that is listed twice from being reported twice. A skill without `time`
    // counts as lasting 0 seconds, and a first shot at the very moment the skill ends is too late
    // as well.
    for (const one of new Set(list(row.gunId)))
      if (silence(one) >= (row.time ?? 0)) find(`skill ${id} is over before gun ${one} fires`);
    if (row.res && !row.bundle) find(`skill ${id}: ${row.res} has no bundle and won't be there`);
    // A price is an amount of item 1, as in "1=500". A missing one becomes empty text and fails,
    // except where `skillName` is 1.
    if (row.skillName !== 1 && !/^1=[1-9]\d*$/.test(row.price ?? '')) find(`skill ${id}: price ${row.price}`);
  }
  for (const [id, row] of rowsOf(goods)) refers(`pickup ${id}`, row.skill, skill);
  // Equipment shares the notes in `mounts`, so its emitters are compared with those of skills and
  // enemies too.
  for (const [id, row] of rowsOf(EquipExcel.equip)) armed(`equipment ${id}`, row.emitterId, row.gunId, false);
}

/** Links on the map are drawn between neighbours; closer than this there is no room for one. */
const mapGap = 200;

function settings(): void {
  const strengths = ['planeHpTemp', 'planeAtkTemp', 'bossHpTemp', 'bossAtkTemp'] as const;
  const place = (level: number) => levelConfig[level]!.Coordinates.split(';').map(Number) as [number, number];
  for (const [level, row] of rowsOf(levelConfig)) {
    for (const id of [row.passAwards, row.idleAwards1, row.idleAwards2])
      refers(`level ${level}`, id, AwardExcel.awards);
    const before = levelConfig[level - 1];
    // The first level has nothing before it to be compared with.
    if (!before) continue;
    // Staying equal is allowed, only falling is not.
    for (const name of strengths) if (row[name] < before[name]) find(`level ${level}: ${name} falls`);
    const [[x, y], [x0, y0]] = [place(level), place(level - 1)];
    // Levels that lie 120 across and 160 down from each other are exactly 200 apart, which is
    // still enough.
    if (Math.hypot(x - x0, y - y0) < mapGap) find(`levels ${level - 1} and ${level} touch on the map`);
  }
}

/** What is wrong with planes, bosses, guns, skills and the settings of levels. */
export function battle(): string[] {
  // Emptied in place, because `find` holds on to this very array.
  findings.length = 0;
  mounts.clear();
  for (const check of [counts, guns, enemies, skills, muzzles, settings]) check();
  return findings;
}
