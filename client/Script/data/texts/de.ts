/*
 * Merges the German texts of ten topics into one flat table and hands it out as the default
 * export.
 */
import { account } from './de/account';
import { agreement } from './de/agreement';
import { battle } from './de/battle';
import { economy } from './de/economy';
import { hall } from './de/hall';
import { hangar } from './de/hangar';
import { missions } from './de/missions';
import { shop } from './de/shop';
import { skills } from './de/skills';
import { status } from './de/status';
import type { Texts } from './Texts';

/**
 * Texts accepts any string as a key, so the compiler reports neither a misspelt key nor one that
 * two topics share.
 */
const de: Texts = {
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
 * The language modules all export by default, so an importer need not know the name of the
 * constant.
 */
export default de;
