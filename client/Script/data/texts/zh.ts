/*
 * Merges the Simplified Chinese texts of ten areas into one flat table.
 */
import { account } from './zh/account';
import { agreement } from './zh/agreement';
import { battle } from './zh/battle';
import { economy } from './zh/economy';
import { hall } from './zh/hall';
import { hangar } from './zh/hangar';
import { missions } from './zh/missions';
import { shop } from './zh/shop';
import { skills } from './zh/skills';
import { status } from './zh/status';
import type { Texts } from './Texts';

/**
 * Keys share one namespace: if two groups had the same key, the later spread would win.
 */
const zh: Texts = {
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

export default zh;
