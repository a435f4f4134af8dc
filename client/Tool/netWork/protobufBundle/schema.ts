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
 * Every message of the game server, by package, in the server's own order. A field reads "type = number"; the number is
 * what travels, so it never changes.
 */
export const schema = {
  arena: others.arena,
  offline,
  equip,
  item,
  plane,
  gem: others.gem,
  chat: others.chat,
  clientDta,
  common,
  email,
  engin,
  player,
  skill: others.skill,
  gm: others.gm,
  friend: others.friend,
  mission,
  systemActivity,
  recovery: others.recovery,
  mainLevel,
  recode: others.recode,
  shop,
  externalMessage: others.externalMessage,
  fashion: others.fashion,
  framing: others.framing,
  monster: others.monster,
  'com.varnek.game.collect.proto': others['com.varnek.game.collect.proto'],
  order,
  pass: others.pass,
  playerEquip: others.playerEquip,
  practice: others.practice,
  ranking,
  stage: others.stage,
  wall: others.wall,
} as const;
