/*
 * Joins the Italian texts of ten topic modules into one flat table and exports it as the default,
 * so a text is found by its key alone, without knowing its topic.
 */
import { account } from './it/account';
import { agreement } from './it/agreement';
import { battle } from './it/battle';
import { economy } from './it/economy';
import { hall } from './it/hall';
import { hangar } from './it/hangar';
import { missions } from './it/missions';
import { shop } from './it/shop';
import { skills } from './it/skills';
import { status } from './it/status';
import type { Texts } from './Texts';

/**
 * Spreading copies the keys in the order listed, and a later module silently replaces an equal key
 * from an earlier one: a key in both shop and economy would keep the economy text. Keys therefore
 * have to be unique across all ten modules.
 */
const it: Texts = {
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

export default it;
