/*
 * Merges ten groups of Romanian texts, nine of words and one that skillTexts builds from the skill
 * table, into one flat table from key to text.
 */
import { account } from './ro/account';
import { agreement } from './ro/agreement';
import { battle } from './ro/battle';
import { economy } from './ro/economy';
import { hall } from './ro/hall';
import { hangar } from './ro/hangar';
import { missions } from './ro/missions';
import { shop } from './ro/shop';
import { skills } from './ro/skills';
import { status } from './ro/status';
import type { Texts } from './Texts';

/**
 * Spread order decides duplicates: a key found in two groups keeps the text of the later one, so
 * economy would win over status. Keep keys distinct between groups, as nothing here reports a
 * clash.
 */
const ro: Texts = {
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

export default ro;
