/*
 * Merges ten groups of Thai texts, nine of words and one built by skillTexts from the skill table,
 * into one flat table from key to text.
 */
import { account } from './th/account';
import { agreement } from './th/agreement';
import { battle } from './th/battle';
import { economy } from './th/economy';
import { hall } from './th/hall';
import { hangar } from './th/hangar';
import { missions } from './th/missions';
import { shop } from './th/shop';
import { skills } from './th/skills';
import { status } from './th/status';
import type { Texts } from './Texts';

/**
 * The type does not demand particular keys, since skillTexts can return a plain record of strings
 * as Texts. A group forgotten here would therefore compile and only show up in the texts test.
 */
const th: Texts = {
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

export default th;
