/*
 * Joins the Hindi texts of ten topic modules into one flat table, the default export, in which a
 * text is found by its key alone, whatever module it came from.
 */
import { account } from './hi/account';
import { agreement } from './hi/agreement';
import { battle } from './hi/battle';
import { economy } from './hi/economy';
import { hall } from './hi/hall';
import { hangar } from './hi/hangar';
import { missions } from './hi/missions';
import { shop } from './hi/shop';
import { skills } from './hi/skills';
import { status } from './hi/status';
import type { Texts } from './Texts';

/**
 * A new topic needs both an import and a spread here; without the spread its texts never reach the
 * table. Where keys repeat, the later spread wins.
 */
const hi: Texts = {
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

export default hi;
