/*
 * Merges the English texts of ten topics into one flat table and hands it out as the default
 * export.
 */
import { account } from './en/account';
import { agreement } from './en/agreement';
import { battle } from './en/battle';
import { economy } from './en/economy';
import { hall } from './en/hall';
import { hangar } from './en/hangar';
import { missions } from './en/missions';
import { shop } from './en/shop';
import { skills } from './en/skills';
import { status } from './en/status';
import type { Texts } from './Texts';

/**
 * Other languages fall back on this table, so a key removed here loses its fallback even if a
 * translation still has it.
 */
const en: Texts = {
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

export default en;
