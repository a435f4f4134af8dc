/*
 * Merges the French texts of ten topic modules into one flat table and exports it as the default;
 * topics share a single key space, so keys must differ between modules.
 */
import { account } from './fr/account';
import { agreement } from './fr/agreement';
import { battle } from './fr/battle';
import { economy } from './fr/economy';
import { hall } from './fr/hall';
import { hangar } from './fr/hangar';
import { missions } from './fr/missions';
import { shop } from './fr/shop';
import { skills } from './fr/skills';
import { status } from './fr/status';
import type { Texts } from './Texts';

/**
 * Spread order decides a clash: a key present in both status and economy would end up with the
 * economy text, as the later spread overwrites the earlier one.
 */
const fr: Texts = {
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

export default fr;
