import type { Drawing, Sheet } from '../art/Drawing';
import { cells } from '../art/ui/cells';
import { avatars, hall } from '../art/ui/hall';
import { items, serverStates, wares } from '../art/ui/items';
import { levelMap } from '../art/ui/levelMap';
import { bossPortraits } from '../art/ui/portraits';
import { boxLights, raiders, rarities } from '../art/ui/rewards';
import { backdrops, isles, sky, stage } from '../art/ui/scenes';

/** New players see these before the hall: the doors that close over it, and the first skill. */
const early = ['hall/ring', 'hall/hazard', 'icon_tactic_5001_1'];
const isEarly = ({ name }: Drawing) => early.includes(name);
/** What the shop and its boxes show, and the first page of the hall doesn't. */
const isOfShop = ({ name }: Drawing) => /^(chest\/(violet|steel)|fx\/pad_cyan|scene\/awning)/.test(name);
/** The green islands, over which the hall flies. */
const isOfHome = ({ name }: Drawing) => /^scene\/island_\d/.test(name);

const interior = [...hall(), ...stage(), ...boxLights(), ...raiders(), ...avatars()];
const goods = [...cells(), ...items()];
const islands = isles();
const not = (is: (drawing: Drawing) => boolean) => (drawing: Drawing) => !is(drawing);

/** What shows together, in the order in which new players come to see it. */
export const sheets: Sheet[] = [
  { name: 'servers', drawings: serverStates() },
  { name: 'early', drawings: [...interior, ...goods].filter(isEarly) },
  { name: 'items', drawings: goods.filter(not(isEarly)) },
  { name: 'hall', drawings: interior.filter(not(isEarly)).filter(not(isOfShop)) },
  { name: 'sky', drawings: [...sky(), ...islands.filter(isOfHome)], quality: 82 },
  { name: 'map', drawings: [...islands.filter(not(isOfHome)), ...levelMap(), ...bossPortraits()] },
  { name: 'shop', drawings: [...wares(), ...rarities(), ...interior.filter(isOfShop)] },
  { name: 'backdrops', alone: true, drawings: backdrops() },
];
