/*
 * Merges the Traditional Chinese texts of ten areas into one flat table.
 */
import { account } from './zh_tw/account';
import { agreement } from './zh_tw/agreement';
import { battle } from './zh_tw/battle';
import { economy } from './zh_tw/economy';
import { hall } from './zh_tw/hall';
import { hangar } from './zh_tw/hangar';
import { missions } from './zh_tw/missions';
import { shop } from './zh_tw/shop';
import { skills } from './zh_tw/skills';
import { status } from './zh_tw/status';
import type { Texts } from './Texts';

/**
 * A later spread replaces an equal key of an earlier one, so keys must differ across the groups.
 */
const zhTw: Texts = {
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

export default zhTw;
