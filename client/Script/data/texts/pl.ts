/*
 * Merges the ten Polish sections into one flat table of texts and exports it as the default. The
 * sections are imported ready-made, and the spread copies their entries once, when the module
 * loads.
 */
import { account } from './pl/account';
import { agreement } from './pl/agreement';
import { battle } from './pl/battle';
import { economy } from './pl/economy';
import { hall } from './pl/hall';
import { hangar } from './pl/hangar';
import { missions } from './pl/missions';
import { shop } from './pl/shop';
import { skills } from './pl/skills';
import { status } from './pl/status';
import type { Texts } from './Texts';

/**
 * Where two sections share a key, the one spread later wins without a compiler error, so economy
 * would override status. Key prefixes such as task_ and tips_ keep the battle and missions
 * sections apart. A section typed as Texts compiles with just its own keys, so the type does not
 * report a text that is absent here.
 */
const pl: Texts = {
  ...status,
  ...account,
  ...agreement,
  ...battle,
  ...hall,
  ...hangar,
  ...missions,
  ...shop,
  ...skills,
  ...economy,
};

/**
 * Importers receive this one merged object, because a module is evaluated once and then shared.
 */
export default pl;
