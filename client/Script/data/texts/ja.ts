/*
 * Joins the Japanese texts of ten topic modules into one flat table, the default export, in which
 * a key leads straight to its text.
 */
import { account } from './ja/account';
import { agreement } from './ja/agreement';
import { battle } from './ja/battle';
import { economy } from './ja/economy';
import { hall } from './ja/hall';
import { hangar } from './ja/hangar';
import { missions } from './ja/missions';
import { shop } from './ja/shop';
import { skills } from './ja/skills';
import { status } from './ja/status';
import type { Texts } from './Texts';

/**
 * Order counts only when two modules share a key: the one spread later wins without any error, so
 * economy would override all the others and status none of them.
 */
const ja: Texts = {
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

export default ja;
