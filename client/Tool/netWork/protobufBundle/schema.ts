import { arena } from './packages/arena';
import { chat } from './packages/chat';
import { clientDta } from './packages/clientDta';
import { common } from './packages/common';
import { email } from './packages/email';
import { engin } from './packages/engin';
import { envelope } from './packages/envelope';
import { equip } from './packages/equip';
import { externalMessage } from './packages/externalMessage';
import { fashion } from './packages/fashion';
import { framing } from './packages/framing';
import { friend } from './packages/friend';
import { gem } from './packages/gem';
import { gm } from './packages/gm';
import { item } from './packages/item';
import { mainLevel } from './packages/mainLevel';
import { mission } from './packages/mission';
import { monster } from './packages/monster';
import { offline } from './packages/offline';
import { order } from './packages/order';
import { pass } from './packages/pass';
import { plane } from './packages/plane';
import { player } from './packages/player';
import { playerEquip } from './packages/playerEquip';
import { practice } from './packages/practice';
import { ranking } from './packages/ranking';
import { recode } from './packages/recode';
import { recovery } from './packages/recovery';
import { shop } from './packages/shop';
import { skill } from './packages/skill';
import { stage } from './packages/stage';
import { systemActivity } from './packages/systemActivity';
import { wall } from './packages/wall';

/**
 * Every message of the game server, by package. A field reads "type = number"; the number is what travels,
 * so it never changes.
 */
export const schema = {
  arena,
  offline,
  equip,
  item,
  plane,
  gem,
  chat,
  clientDta,
  common,
  email,
  engin,
  player,
  skill,
  gm,
  friend,
  mission,
  systemActivity,
  recovery,
  mainLevel,
  recode,
  shop,
  externalMessage,
  fashion,
  framing,
  monster,
  'com.varnek.game.collect.proto': envelope,
  order,
  pass,
  playerEquip,
  practice,
  ranking,
  stage,
  wall,
} as const;
