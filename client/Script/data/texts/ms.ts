/*
 * Joins the Malay texts of ten topic modules into one flat table, the default export, so that
 * topics matter only for keeping the texts in order.
 */
import { account } from './ms/account';
import { agreement } from './ms/agreement';
import { battle } from './ms/battle';
import { economy } from './ms/economy';
import { hall } from './ms/hall';
import { hangar } from './ms/hangar';
import { missions } from './ms/missions';
import { shop } from './ms/shop';
import { skills } from './ms/skills';
import { status } from './ms/status';
import type { Texts } from './Texts';

/**
 * A new topic module takes effect only once it is both imported and spread here. Its keys must
 * differ from those already present, as a later spread replaces an earlier text silently.
 */
const ms: Texts = {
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

export default ms;
