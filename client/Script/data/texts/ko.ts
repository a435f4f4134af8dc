/*
 * Joins the Korean texts of ten topic modules into one flat table and exports it as the default,
 * ready for lookup by key.
 */
import { account } from './ko/account';
import { agreement } from './ko/agreement';
import { battle } from './ko/battle';
import { economy } from './ko/economy';
import { hall } from './ko/hall';
import { hangar } from './ko/hangar';
import { missions } from './ko/missions';
import { shop } from './ko/shop';
import { skills } from './ko/skills';
import { status } from './ko/status';
import type { Texts } from './Texts';

/**
 * The result is a new object with the entries copied in, and the modules stay unchanged. If a key
 * occurs twice, the module further down supplies the text.
 */
const ko: Texts = {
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

export default ko;
