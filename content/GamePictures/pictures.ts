import type { Drawing, Sheet } from '../art/Drawing';
import { cells } from '../art/ui/cells';
import { avatars, hall } from '../art/ui/hall';
import { items, serverStates, wares } from '../art/ui/items';
import { levelMap } from '../art/ui/levelMap';
import { bossPortraits } from '../art/ui/portraits';
import { boxLights, raiders, rarities } from '../art/ui/rewards';
import { backdrops, isles, sky, stage } from '../art/ui/scenes';

const ofHall = [...hall(), ...stage(), ...boxLights(), ...raiders()];
/** Of the loading screen between hall and battle. */
const isOfDoors = ({ name }: Drawing) => ['hall/ring', 'hall/hazard'].includes(name);

export const sheets: Sheet[] = [
  { name: 'items', drawings: [...cells(), ...items(), ...avatars()] },
  // On a page of its own: the login shows it.
  { name: 'servers', drawings: serverStates() },
  { name: 'hall', drawings: ofHall.filter((drawing) => !isOfDoors(drawing)) },
  // On a page of its own: new players see the doors before the hall.
  { name: 'doors', drawings: ofHall.filter(isOfDoors) },
  { name: 'sky', drawings: sky() },
  { name: 'map', drawings: [...isles(), ...levelMap(), ...bossPortraits()] },
  { name: 'shop', drawings: [...wares(), ...rarities()] },
  { name: 'backdrops', alone: true, drawings: backdrops() },
];
