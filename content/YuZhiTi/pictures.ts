/*
 * Sorts the drawings of the battle onto sheets by when they are needed. The names of bullets are
 * gathered from the tables into a set and divided twice, for the first battle and then for skills,
 * and what remains goes to a later sheet. Pickups and enemy planes are divided in the same way.
 * Since each division works on what the one before left over, no bullet name lands on two sheets.
 */
import bullets from 'client/Script/data/BulletExcel';
import equipment from 'client/Script/data/EquipExcel';
import guns from 'client/Script/data/GunExcel';
import skills from 'client/Script/data/SkillExcel';
import { rowsOf } from 'client/Script/data/Table';
import type { Sheet } from 'content/art/Drawing';
import { drawShot } from 'content/art/battle/armoury';
import {
  bossPartCoats,
  bossPartSprites,
  bossPlaneCoats,
  bossPlaneSprites,
  bossPlaneThirdCoats,
} from 'content/art/battle/bossSprites';
import { airSprites, cloudSprites } from 'content/art/battle/clouds';
import { flames } from 'content/art/battle/flames';
import { enemyPlanes } from 'content/art/battle/fleet';
import { healthBars } from 'content/art/battle/healthBars';
import { hudSprites } from 'content/art/battle/hud';
import { pickupSprites } from 'content/art/battle/pickups';
import { craftSprites, enemyTurn } from 'content/art/battle/sprites';
import { wingMen } from 'content/art/battle/wingMen';
import { hasPlainForm, shownBy } from 'content/equipmentShots';

/** Every bullet that the tables name. */
const shots = new Set([
  ...Object.values(bullets.bullet).map((row) => row!.res!),
  ...Object.values(skills.skill).flatMap((row) => /^bullet\/(.+)/.exec(row!.res ?? '')?.[1] ?? []),
]);

/** Those of the first battle: of its enemies, of what beginners wear, and of the skill that their plane has. */
const firstShots = new Set([
  ...['bullet_normal_1_1', 'bullet_enemy_1', 'bullet_enemy_2', 'ef_skill_5001'],
  ...rowsOf(equipment.equip).flatMap(([, row]) => (row.defaultEquip ? shownBy(row) : [])),
]);
/** Every battle has these. */
const skillShots = new Set(
  Object.values(skills.skill).flatMap((row) => [
    (row!.res ?? '').replace('bullet/', ''),
    ...String(row!.gunId ?? '')
      .split(';')
      .map((id) => bullets.bullet[guns.gun[id]?.res ?? 0]?.res ?? ''),
  ]),
);
/**
 * A name in both firstShots and skillShots goes to the early ones, because this division comes
 * first. The two sets only test names: one that is missing from shots adds no drawing.
 */
const [early, laterShots] = divide([...shots], (name) => firstShots.has(name));
/**
 * skillShots also holds the bullets of a skill's guns: a gunId such as '3;7' is split, and each id
 * leads through the gun table to a row of bullets and its name.
 */
const [ofSkills, late] = divide(laterShots, (name) => skillShots.has(name));
/** Energy drops from the first enemy on. */
const [energy, supplies] = divide(pickupSprites, ({ name }) => /^item\/(coin|icon_gold)/.test(name));
/**
 * Matches names that end in _1000 to _1009. One ending in _1003 is a scout, one ending in _1012 a
 * fighter.
 */
const [scouts, fighters] = divide(Object.entries(enemyPlanes), ([name]) => /_100\d$/.test(name));
/**
 * One plane can give several sprites, hence flatMap. Enemies are drawn with enemyTurn, which the
 * wing men below do without.
 */
const planes = (fleet: typeof scouts) =>
  fleet.flatMap(([name, craft]) => craftSprites(`plane/${name}`, craft, enemyTurn));

/**
 * A function declaration, since the constants above call it before this line is reached; an arrow
 * in a const would throw there. Both halves keep the order of the list. The test runs twice for
 * each element and must answer the same both times, so a regular expression with the g flag, which
 * remembers its position, would not do.
 */
function divide<T>(all: T[], isFirst: (one: T) => boolean): [T[], T[]] {
  return [all.filter(isFirst), all.filter((one) => !isFirst(one))];
}

/**
 * Two names of which one has a plain form give three drawings, the plain one last. The arrows
 * round drawShot matter: passed directly to map, it would get the index as its second argument,
 * which is the flag for the plain form.
 */
const drawShots = (names: string[]) => [
  ...names.map((name) => drawShot(name)),
  ...names.filter(hasPlainForm).map((name) => drawShot(name, true)),
];

/** What the first battles show lies on pages of its own: a new player waits for nothing else. */
export const sheets: Sheet[] = [
  {
    name: 'battle',
    drawings: [
      ...drawShots(early),
      ...planes(scouts),
      ...energy,
      ...healthBars,
      ...hudSprites,
      ...flames(),
      ...cloudSprites,
      ...airSprites,
    ],
  },
  {
    name: 'skills',
    drawings: [
      ...drawShots(ofSkills),
      ...supplies,
      ...Object.entries(wingMen).flatMap(([name, craft]) => craftSprites(`wingMan/${name}`, craft)),
    ],
  },
  { name: 'arsenal', drawings: drawShots(late) },
  { name: 'planes', drawings: planes(fighters) },
  { name: 'boss-planes', drawings: bossPlaneSprites },
  { name: 'boss-parts', drawings: bossPartSprites },
  { name: 'boss-plane-coats', drawings: bossPlaneCoats },
  { name: 'boss-plane-third-coats', drawings: bossPlaneThirdCoats },
  { name: 'boss-part-coats', drawings: bossPartCoats },
];
