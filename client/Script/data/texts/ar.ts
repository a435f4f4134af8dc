/*
 * Merges the Arabic texts of ten topics into one flat table and hands it out as the default
 * export.
 */
import { account } from './ar/account';
import { agreement } from './ar/agreement';
import { battle } from './ar/battle';
import { economy } from './ar/economy';
import { hall } from './ar/hall';
import { hangar } from './ar/hangar';
import { missions } from './ar/missions';
import { shop } from './ar/shop';
import { skills } from './ar/skills';
import { status } from './ar/status';
import type { Texts } from './Texts';

/**
 * Spreads apply from top to bottom, so if two topics held the same key, the text of the later one
 * would win.
 */
const ar: Texts = {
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

export default ar;
