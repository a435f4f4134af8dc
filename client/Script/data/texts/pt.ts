/*
 * Merges the ten Portuguese sections into one flat table of texts and exports it as the default.
 * The sections are built by their own modules first, and the spread then copies their entries.
 */
import { account } from './pt/account';
import { agreement } from './pt/agreement';
import { battle } from './pt/battle';
import { economy } from './pt/economy';
import { hall } from './pt/hall';
import { hangar } from './pt/hangar';
import { missions } from './pt/missions';
import { shop } from './pt/shop';
import { skills } from './pt/skills';
import { status } from './pt/status';
import type { Texts } from './Texts';

/**
 * The order of the spreads matters just for a key that occurs in two sections: the later section
 * replaces the earlier value silently. A new section needs both an import and a spread here,
 * because an import by itself adds nothing to the table.
 */
const pt: Texts = {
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
 * The name pt is local to this module; an importer of the default export picks its own name.
 */
export default pt;
