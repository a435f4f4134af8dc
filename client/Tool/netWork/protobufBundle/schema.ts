import { clientDta } from './packages/clientDta';
import { common } from './packages/common';
import { email } from './packages/email';
import { engin } from './packages/engin';
import { equip } from './packages/equip';
import { item } from './packages/item';
import { mainLevel } from './packages/mainLevel';
import { mission } from './packages/mission';
import { offline } from './packages/offline';
import { order } from './packages/order';
import { others } from './packages/others';
import { plane } from './packages/plane';
import { player } from './packages/player';
import { ranking } from './packages/ranking';
import { shop } from './packages/shop';
import { systemActivity } from './packages/systemActivity';

/**
 * Every message of the game server, by package. A field reads "type = number"; the number is what travels,
 * so it never changes.
 */
export const schema = {
  offline,
  equip,
  item,
  plane,
  clientDta,
  common,
  email,
  engin,
  player,
  mission,
  systemActivity,
  mainLevel,
  shop,
  order,
  ranking,
  ...others,
} as const;
