/*
 * Works out which asset paths one level's battle needs, grouped by bundle. The level's spawn rows
 * and the player's plane and gear go into a collector, which follows table ids from enemies to
 * guns, bullets, sounds, effects and drops. Closing the collector adds pickups, skills and common
 * assets and copies the gathered names into the bundles, so everything must be gathered before
 * that. Waves that enemies summon get collectors of their own, whose paths are merged in without
 * repeats. The same collector, given no rows, yields the part that all battles share, and this can
 * be subtracted from a level's package.
 */
import type { AssetKind } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import { bareGun, getPlayerUseEquipInfoForPost } from 'client/Script/formulas/equipment';
import { getDrivePlaneId } from 'client/Script/formulas/planes';
import BossExcel from 'client/Script/data/BossExcel';
import BossPartExcel from 'client/Script/data/BossPartExcel';
import BulletExcel from 'client/Script/data/BulletExcel';
import CommonRes from 'client/Script/data/CommonRes';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { GameInfo } from 'client/Script/data/GameInfo';
import GunExcel from 'client/Script/data/GunExcel';
import { levelRow } from 'client/Script/data/LevelConfigExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import PlaneGoodsExcel from 'client/Script/data/PlaneGoodsExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import type { ResPackage } from 'client/Script/data/ResPackage';
import SkillExcel from 'client/Script/data/SkillExcel';
import { rowsOf } from 'client/Script/data/Table';
import { dropsOf } from 'client/Script/data/battle/drops';
import { heirsOf } from 'client/Script/data/battle/guns/turns';
import type { GoodsRow, SpawnRow } from 'client/Script/data/battle/rows';
import type { EquipRow } from 'client/Script/data/economy/rows';
import { EquipPostEnum, FightModeEnum } from 'client/Script/game/type/Enum';

/**
 * A table cell: text, a number, or nothing where the table leaves it blank.
 */
type Cell = string | number | undefined;

/** Where the level's spawn rows come from. */
export type RowsOfLevel = (level: number, mode: FightModeEnum) => SpawnRow[] | undefined;

/** The bundles of every package, in the order in which they load. */
const kinds: [bundle: string, kind: AssetKind][] = [
  ['Audio', 'sound'],
  ['YuZhiTi', 'prefab'],
  ['GameSpine', 'skeleton'],
  ['TeXiao', 'prefab'],
  ['GameEnemyAnimations', 'clip'],
];

/** An emitter that stands for "no gun here". */
const noGunEmitter = 'gun_location_0';
/** Begins the one line that a level writes about all of them. */
export const unarmedParts = 'Parts of bosses without guns:';
/**
 * With this goods type, `val` lists emitters and `gunList` lists groups of guns.
 */
const weaponPickup = 1;
/**
 * With this goods type, `val` is the id of a row in the plane table.
 */
const planePickup = 5;

/** Everything that the battle of one level can need; nothing if the level has no rows or the plane no row. */
export function levelPackage(
  player: GameInfo,
  level: number,
  mode: FightModeEnum,
  rowsOfLevel: RowsOfLevel,
): ResPackage | null {
  const rows = rowsOfLevel(level, mode);
  if (!rows?.length) return null;

  const collector = new Collector();
  const { bg, bgmIn } = levelRow(level, mode) ?? {};
  // A level without a config row leaves both undefined, and the name lists ignore that.
  collector.bglist.add(bg);
  collector.audioList.add(bgmIn);
  // Has to come before `finish`, which copies the lists into the package: names added later would
  // not reach it.
  if (!collector.loadingPlayerPlane(player)) return null;
  const pack = collector.finish(rows);
  const { unarmed } = collector;

  // Summoned waves stand in the main table, whatever the mode.
  for (const summoned of summonedLevels(rows)) {
    // Shares the set of unarmed parts, so that the warning below covers the summoned waves too.
    const waves = new Collector(unarmed).finish(rowsOfLevel(summoned, FightModeEnum.MAIN));
    for (const [bundle, { urls }] of Object.entries(waves)) {
      // Each collector also adds the shared assets, so most repeats come from there; a summoned
      // level without rows adds nothing new.
      for (const url of urls) if (!pack[bundle].urls.includes(url)) pack[bundle].urls.push(url);
    }
  }
  if (unarmed.size) console.warn(unarmedParts, [...unarmed].join(', '));
  return pack;
}

/** What every battle has, whether or not it comes to show. */
export const sharedPackage = (): ResPackage => new Collector().finish();

/** What shows in a battle in any case. */
export function ownPart(pack: ResPackage): ResPackage {
  const shared = sharedPackage();
  const parts = Object.entries(pack).map(([bundle, { assetType, urls }]) => {
    const own = urls.filter((url) => !shared[bundle].urls.includes(url));
    return [bundle, { assetType, urls: own }] as const;
  });
  return Object.fromEntries(parts);
}

/**
 * Levels whose waves the enemies call in. A cell "12;13" with reserve 0 gives 12, 13 and 0, and
 * the filter keeps 12 and 13. It also drops NaN from text that is no number, and the set drops
 * repeats.
 */
function summonedLevels(rows: readonly SpawnRow[]): Set<number> {
  const levels = rows.flatMap(({ enemyID }) => {
    const boss = BossExcel.boss[enemyID];
    const cell: Cell = PlaneExcel.plane[enemyID]?.autoMonsterLv ?? boss?.autoMonsterLv;
    return [...fastStringSplit(cell, ';').map(Number), boss?.reserve ?? 0];
  });
  return new Set(levels.filter((level) => level > 0));
}

/** Paths in the order in which they came, each once; empty cells and 0 don't count. */
class Names {
  /**
   * Holds full paths, folder included; `finish` copies them out.
   */
  readonly list: string[] = [];

  constructor(private readonly folder = '') {}

  add(name: Cell): void {
    const path = `${this.folder}${name}`;
    // The blank check looks at the bare name, since the path is never empty once a folder stands
    // before it.
    if (name && name !== '0' && !this.list.includes(path)) this.list.push(path);
  }
}

/** Gathers what enemies, bosses, the player and skills need. */
class Collector {
  readonly planelist = new Names('plane/');
  readonly emitterlist = new Names('emitter/');
  readonly bulletlist = new Names('bullet/');
  readonly bglist = new Names('bg/');
  readonly winmanlist = new Names('wingMan/');
  readonly effectlist = new Names();
  readonly animationlist = new Names();
  readonly audioList = new Names();
  /** Pickups that may drop. */
  readonly dropItemlist = new Set<string>();

  /**
   * Starts with an empty list for each bundle in `kinds`, in that order. Bundles that aren't in
   * `kinds` have no entry, so code that takes a bundle's name from a table has to allow for
   * undefined.
   */
  private readonly pack: ResPackage = Object.fromEntries(
    kinds.map(([bundle, assetType]) => [bundle, { assetType, urls: [] }]),
  );

  /** Notes the parts of bosses that have no guns. */
  constructor(readonly unarmed = new Set<string>()) {}

  /**
   * An id found in the plane table counts as a plane; any other is looked up as a boss.
   */
  private addSpawnRows(rows: readonly SpawnRow[]): void {
    const seen = new Set<number>();
    for (const row of rows) {
      if (!row.enemyID) {
        console.warn('A spawn row has no enemy', row.key);
        continue;
      }
      // Stands before the check for repeats because the flight clips belong to the row, not the
      // enemy: two rows with the same enemy may fly in differently.
      this.addAnimationRes(row);
      if (seen.has(row.enemyID)) continue;
      seen.add(row.enemyID);
      if (PlaneExcel.plane[row.enemyID]) this.LoadingArray(row.enemyID);
      else this.loadingBoss(row.enemyID);
    }
  }

  /** Adds what spawn rows bring and what every battle has, and puts all into its bundle. */
  finish(rows: readonly SpawnRow[] = []): ResPackage {
    // The order matters: spawn rows fill the set of drops that `addPickups` reads, and both later
    // steps still add to the lists that are copied below. Call `finish` once per collector, as it
    // appends to the same package.
    this.addSpawnRows(rows);
    this.addPickups();
    this.addSkills();
    const lists = {
      YuZhiTi: [this.planelist, this.emitterlist, this.bulletlist, this.bglist, this.winmanlist],
      TeXiao: [this.effectlist],
      GameEnemyAnimations: [this.animationlist],
      Audio: [this.audioList],
    };
    for (const [bundle, names] of Object.entries(lists)) {
      this.pack[bundle].urls.push(...names.flatMap(({ list }) => list));
    }
    for (const { abbundle, path } of Object.values(CommonRes.res)) this.pack[abbundle]?.urls.push(path);
    return this.pack;
  }

  /** An enemy plane. */
  LoadingArray(id: number): void {
    const row = PlaneExcel.plane[id];
    if (!row) return;
    // The two lists differ in their folder, "wingMan/" or "plane/".
    (row.isWinman ? this.winmanlist : this.planelist).add(row.res);
    for (const sound of [row.die_sound, row.entrance_sound, row.bgmProminence]) this.audioList.add(sound);
    for (const effect of [row.die_effect, row.fire_effect, row.warn_effect]) this.effectlist.add(effect);
    this.addDrops(row);
    // A plane marked as a boss gets a boss's treatment: later guns are loaded, and missing guns
    // are noted instead of warned about at once.
    this.addArms(row.emitter, row.gun, `plane ${id}`, Boolean(row.isBoss));
  }

  /**
   * The boss row gives the picture, music and death effect; weapons and drops come from its parts.
   * A part without a row is reported and skipped, and the others still load.
   */
  loadingBoss(id: number): void {
    const row = BossExcel.boss[id];
    if (!row) return;
    this.planelist.add(row.res);
    for (const music of fastStringSplit(row.bgmProminence, ';')) this.audioList.add(music);
    this.effectlist.add(row.die_effect);
    for (const partId of fastStringSplit(row.part, ';')) {
      const part = BossPartExcel.bossPart[partId];
      if (!part) {
        console.warn(`boss ${id} has no part ${partId}`);
        continue;
      }
      this.addArms(part.emitter, part.gun, `part ${partId} of boss ${id}`, true);
      this.audioList.add(part.die_sound);
      this.effectlist.add(part.die_effect);
      this.addDrops(part);
    }
  }

  /** False when the flown plane has no row. */
  loadingPlayerPlane(player: GameInfo): boolean {
    const id = getDrivePlaneId(player);
    const plane = PlayerPlaneExcel.plane[id];
    if (!plane) {
      console.warn('There is no player plane', id);
      return false;
    }
    this.audioList.add(plane.die_sound);
    this.effectlist.add(plane.die_effect);

    // The gear row worn at a post; an empty post looks up id 0.
    const worn = (post: EquipPostEnum) =>
      EquipExcel.equip[getPlayerUseEquipInfoForPost(player, post)?.id ?? 0];
    // Without a worn weapon the plane shoots with the bare gun, so that one is loaded instead.
    this.addEquip(worn(EquipPostEnum.Weapon) ?? EquipExcel.equip[bareGun]);
    const wingMan = worn(EquipPostEnum.Wingman);
    this.winmanlist.add(wingMan?.res);
    this.addEquip(wingMan);
    this.addEquip(worn(EquipPostEnum.Missile));
    return true;
  }

  private addEquip(equip: EquipRow | undefined): void {
    if (equip) this.addArms(equip.emitterId, equip.gunId, equip.name);
  }

  /**
   * Reports blank cells but carries on, so an emitter without guns still loads. The "no gun here"
   * emitter may lack guns without a report.
   */
  private addArms(emitter: Cell, guns: Cell, owner: string, isBoss = false): void {
    if (!emitter) console.warn('[fail]:Emitter  = ', emitter, owner);
    if (!guns && emitter !== noGunEmitter) {
      if (isBoss) this.unarmed.add(owner);
      else console.warn(`${owner} has no guns`);
    }
    this.addEmitterRes(emitter);
    this.addGunRes(guns, isBoss);
  }

  /** What guns shoot, and with a boss's guns also what takes their place later. */
  addGunRes(guns: Cell, isBoss = false): void {
    const ids = fastStringSplit(guns, ';').map(Number);
    // A boss's guns are each followed by their heirs: if gun 7 had the heir 9, "7;8" would give 7,
    // 9, 8, provided 8 has none.
    for (const id of isBoss ? ids.flatMap((gun) => [gun, ...heirsOf(gun)]) : ids) {
      const gun = GunExcel.gun[id];
      // Undefined if either the gun or its bullet is missing; the warning tells which.
      const bullet = gun && BulletExcel.bullet[gun.res];
      if (!bullet) {
        console.warn(gun ? `gun ${id} has no bullet ${gun.res}` : `There is no gun ${id}`);
        continue;
      }
      this.bulletlist.add(bullet.res);
      for (const sound of [bullet.hitSound, bullet.fire_audio, bullet.gun_audio]) this.audioList.add(sound);
      for (const effect of [bullet.effect, bullet.fire_effect, bullet.warn_effect])
        this.effectlist.add(effect);
    }
  }

  addEmitterRes(emitter: Cell): void {
    this.emitterlist.add(emitter);
  }

  addAnimationRes(row: SpawnRow): void {
    this.animationlist.add(row.flyin);
    this.animationlist.add(row.fly);
  }

  private addDrops(row: object): void {
    // Ids are gathered in a set, so a pickup that many enemies drop is handled once.
    for (const { id } of dropsOf(row).flat()) if (id) this.dropItemlist.add(id);
  }

  private addPickups(): void {
    // Sorted as numbers, so "9" comes before "10" and the load order doesn't depend on which enemy
    // came first.
    for (const id of [...this.dropItemlist].sort((a, b) => Number(a) - Number(b))) {
      const goods = PlaneGoodsExcel.goods[id];
      if (!goods) {
        console.warn(`There is no pickup ${id}`);
        continue;
      }
      this.pack[goods.bundle]?.urls.push(goods.res);
      this.addPickupArms(goods, id);
      this.audioList.add(goods.pickSound);
    }
  }

  private addPickupArms({ goodsType, val, gunList }: GoodsRow, id: string): void {
    if (goodsType === weaponPickup) {
      if (!val) console.warn('no find item goodsID = ', id);
      for (const emitter of fastStringSplit(val, ';')) this.addEmitterRes(emitter);
      // Groups are split by "#" here and guns by ";" in `addGunRes`: "1;2#3" gives "1;2" and "3",
      // hence guns 1, 2 and 3.
      for (const guns of fastStringSplit(gunList, '#')) this.addGunRes(guns);
    } else if (goodsType === planePickup) {
      if (PlaneExcel.plane[val ?? 0]) this.LoadingArray(Number(val));
      else console.warn('no find plane goodsType  goodsID = ', id);
    }
  }

  private addSkills(): void {
    // Goes through the whole skill table, whichever skills the player or enemies have.
    for (const [, skill] of rowsOf(SkillExcel.skill)) {
      if (skill.bundle && skill.res) {
        const urls = this.pack[skill.bundle]?.urls;
        if (!urls) {
          console.warn('not find bundle = ', skill.bundle);
          // Leaves out the rest of this skill too: its sound, emitter and guns.
          continue;
        }
        // This path goes straight into the bundle, past the name lists and their check for
        // repeats, so it is checked here.
        if (!urls.includes(skill.res)) urls.push(skill.res);
      }
      this.audioList.add(skill.skillAudio);
      if (skill.emitterId) this.addEmitterRes(skill.emitterId);
      if (skill.gunId) this.addGunRes(skill.gunId);
    }
  }
}
