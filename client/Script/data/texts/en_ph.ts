/*
 * Gathers the ten en_ph text groups into one flat object, so that a text is found by its key
 * alone, whichever group it came from.
 */
import { account } from './en_ph/account';
import { agreement } from './en_ph/agreement';
import { battle } from './en_ph/battle';
import { economy } from './en_ph/economy';
import { hall } from './en_ph/hall';
import { hangar } from './en_ph/hangar';
import { missions } from './en_ph/missions';
import { shop } from './en_ph/shop';
import { skills } from './en_ph/skills';
import { status } from './en_ph/status';
import type { Texts } from './Texts';

/**
 * Spreading copies the groups from top to bottom into one namespace. If two groups held the same
 * key, the lower one would win without an error, so economy would override status. Keep keys
 * unique across the groups, which their prefixes such as task_ and shop_ help with.
 */
const enPh: Texts = {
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
 * The whole language is the default export, just as in es, so code that loads a language can treat
 * both alike.
 */
export default enPh;
