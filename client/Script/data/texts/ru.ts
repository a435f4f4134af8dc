/*
 * Merges ten groups of Russian texts, nine of words and one built by skillTexts from the skill
 * table, into one flat table from key to text.
 */
import { account } from './ru/account';
import { agreement } from './ru/agreement';
import { battle } from './ru/battle';
import { economy } from './ru/economy';
import { hall } from './ru/hall';
import { hangar } from './ru/hangar';
import { missions } from './ru/missions';
import { shop } from './ru/shop';
import { skills } from './ru/skills';
import { status } from './ru/status';
import type { Texts } from './Texts';

/**
 * The groups share one level of keys, with no prefix added for the group a text came from. A key
 * used twice therefore silently keeps the text of the group spread last.
 */
const ru: Texts = {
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

export default ru;
