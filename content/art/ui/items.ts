/*
 * Pairs names from the economy tables with functions that draw, and hands them out as lists of
 * drawings. Building a list paints nothing: `p.drawing` keeps the function and runs it when `svg`
 * is called, so an equipment look that is missing shows up then, not while the list is made.
 * Equipment finds its art through its slot and a family number that counts from 1.
 */
import { armoury, equipIcon } from 'client/Script/data/economy/armoury';
import { planeFamilies } from 'client/Script/data/economy/fleet';
import { drawCraft, reachOf, type Craft } from '../battle/craft';
import { playerPlanes } from '../battle/playerPlanes';
import { wingMen } from '../battle/wingMen';
import type { Drawing } from '../Drawing';
import { picture } from '../svg';
import { armour, skill } from './arms';
import { crates, diamondPacks, goldPacks, goods, gunOf, missileOf, skillLooks, smallGoods } from './goods';
import { icons } from './icons';
import * as p from './paint';

/** Side of an item's picture. */
const size = 128;

/**
 * Bodies are drawn round the origin, so the move to 64,64 centres them. At scale 1.16 about 55
 * units on either side of the origin fit into the square.
 */
const item = (name: string, draw: () => string, scale = 1.16) =>
  p.drawing(name, size, size, () => p.at(size / 2, size / 2, draw(), scale));

/** A craft of the battle, as large as the picture allows. */
function portrait(craft: Craft): string {
  // The larger reach becomes 56 units: reaches of 40 and 28 give a scale of 56 / 40 = 1.4. Both
  // must not be zero, or the scale would be infinite.
  const { x, y } = reachOf(craft);
  return p.at(
    0,
    0,
    picture(() => drawCraft(craft)),
    56 / Math.max(x, y),
  );
}

const wingMan = (family: number) => portrait(wingMen[`prefab_winman_${100 + family}`]);

/** By slot. */
const equipment: Record<number, (family: number) => string> = {
  1: gunOf,
  // The family is ignored, so the families of this slot differ in name but share one picture.
  2: () => armour(),
  3: wingMan,
  4: missileOf,
  // Family 1 reads look 5001. The look is spread into arguments, so an id without one throws when
  // the picture is drawn.
  5: (family) => skill(...skillLooks[5000 + family]),
};

/** Everything that a player can own; the names are those of the tables. */
export const items = (): Drawing[] => {
  // Object keys arrive as strings, hence `Number(slot)`. Of a family only its place counts here:
  // index 0 is family 1, both in the icon's name and in the art.
  const worn = Object.entries(armoury).flatMap(([slot, families]) =>
    families.map((_, i) => item(equipIcon(Number(slot), i + 1), () => equipment[Number(slot)](i + 1))),
  );
  const drawn = new Set(worn.map(({ name }) => name));
  // Skills whose icon name the equipment above has already taken are dropped, so that a name does
  // not come twice from these two lists.
  const skills = Object.entries(skillLooks)
    .map(([id, look]) => item(`icon_tactic_${id}`, () => skill(...look)))
    .filter(({ name }) => !drawn.has(name));
  return [
    ...Object.entries(goods).map(([id, draw]) => item(`icon_thing_${id}`, draw)),
    ...Object.entries(smallGoods).map(([id, draw]) =>
      p.drawing(`icon_small_${id}`, 64, 64, () => p.at(32, 32, draw(), 0.62)),
    ),
    ...planeFamilies.map(({ look }) =>
      item(`icon_thing_${look}`, () => portrait(playerPlanes[`player_role_${look}`]), 1),
    ),
    ...worn,
    ...skills,
    // Of blasts, whose picture no screen shows.
    item('skill_201_name', () => icons.skull()),
    ...crates.map((draw, i) => item(`icon_tactic_box_${i}`, draw, 1.1)),
  ];
};

/** Packs of the shop, and the states of servers. */
export const wares = (): Drawing[] => [
  ...diamondPacks.map((draw, i) =>
    p.drawing(`img_store_diamond${i + 1}`, 230, 190, () => p.at(115, 92, draw())),
  ),
  ...goldPacks.map((draw, i) => p.drawing(`img_store_coin${i + 1}`, 230, 190, () => p.at(115, 92, draw()))),
];

/**
 * Blur and gradient are asked for inside the body because `svg` starts with an empty set of
 * definitions. Made outside, their references would point to ids that this drawing does not
 * define.
 */
export const serverStates = (): Drawing[] =>
  Object.entries({ green: '#4ED08A', red: '#FF5A6E', gray: '#8FA0C6' }).map(([name, color]) =>
    p.drawing(
      `img_Server-Selection_${name}`,
      44,
      44,
      () =>
        p.fill(p.circle(22, 22, 15), color, `opacity=".55" filter="${p.blur(4)}"`) +
        p.fill(
          p.circle(22, 22, 11),
          p.linear([p.lighter(color, 0.6), color, p.darker(color, 0.2)], 60),
          'stroke="#081126" stroke-width="2"',
        ) +
        p.fill(p.ellipse(19, 17, 4.4, 2.8), '#fff', 'opacity=".8"'),
    ),
  );
