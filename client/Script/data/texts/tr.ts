/*
 * Merges ten groups of Turkish texts, nine of words and one built by skillTexts from the skill
 * table, into one flat table from key to text.
 */
import { account } from './tr/account';
import { agreement } from './tr/agreement';
import { battle } from './tr/battle';
import { economy } from './tr/economy';
import { hall } from './tr/hall';
import { hangar } from './tr/hangar';
import { missions } from './tr/missions';
import { shop } from './tr/shop';
import { skills } from './tr/skills';
import { status } from './tr/status';
import type { Texts } from './Texts';

/**
 * A new group of texts needs both an import and a line here, and the same in the other languages.
 * Its place in the list matters only if it shares a key with another group, where the later one
 * wins.
 */
const tr: Texts = {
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

export default tr;
