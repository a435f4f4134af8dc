/*
 * Carries out skills: the table `effects` leads from a skill's type to a function that gets the
 * skill manager and the details of the use. Missiles and meteors start a volley that the manager
 * keeps; the others act on the plane, the battle screen or the buffs. Most then report back
 * through `addSkill` or `addSkillID`, but the plain blast and the swapped main weapon don't. The
 * plane and the battle screen are looked up at each use, as either may be absent.
 */
import type { Node } from 'engine';
import type { SkillRow } from 'client/Script/data/battle/rows';
import { BuffMgr, GamesBuffEnum } from 'client/Script/game/manager/BuffMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import type { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { MAIN_EMITTER_KEY } from 'client/Script/game/war/emitterKeys';
import { Player } from 'client/Script/game/war/Player';
import type { shield } from 'client/Script/game/war/shield';
import { usualBlast } from './blasts';
import { meteorShower } from './meteorShower';
import { missileShoot } from './missileShoot';
import { SkillTypeEnum } from './SkillTypeEnum';
import type { Volley } from './Volley';

// What each type of skill does.

/** A skill in use. */
export interface Use {
  id: string;
  row: SkillRow;
  damage: number;
  /** Where a blast goes; a pickup's goes off around the plane. */
  node?: Node;
}

type Effect = (skills: SkillMgr, use: Use) => void;

/**
 * Gives null for a plane whose node is no longer valid, so callers need just one check.
 */
const flier = (): Player | null => (Player.inst?.valid ? Player.inst : null);

/** `missile` and `meteor`: the one before stops, unless they may run side by side. */
const volley =
  (kind: 'missile' | 'meteor', start: (id: string, damage: number) => Volley): Effect =>
  (skills, { id, row, damage }) => {
    // Volleys that may run side by side go on a list, so a later use doesn't stop them here.
    if (row.ifReuse) skills.reuseList.push(start(id, damage));
    else {
      // The old volley has to stop before its slot is overwritten, since the slot is what leads to
      // it here.
      skills[kind]?.stop();
      skills[kind] = start(id, damage);
    }
    skills.addSkillID(SkillTypeEnum[kind]);
  };

const raiseShield: Effect = (skills, { id, row: { time = 0, res } }) => {
  const player = flier();
  const up = player?.shield?.getComponent<shield>('shield');
  // A shield that is up is prolonged, never shortened or doubled: with 3 left and a time of 5 it
  // gets 5, with 8 left it keeps 8.
  if (up) up.liveTime = Math.max(up.liveTime, time);
  else {
    // Without a picture or a plane no shield goes up, yet the type is still recorded.
    if (res && player) battleScreen()?.addShield(time, player.node, res);
    skills.addSkillID(SkillTypeEnum.invincible);
  }
  skills.addSkill(id);
};

/** Another weapon beside the plane's own. One that runs already gets a twin, or its full time again. */
const addWeapon =
  (layerOf: () => Node | undefined): Effect =>
  (skills, { id, row: { time = 0, ifReuse, emitterId, gunId }, damage }) => {
    const player = flier();
    const isUp = player?.hasEmitter(id);
    // The time is set again under the same key. A twin needs a key of its own, so the counter is
    // raised and appended: id 12 with `uPID` at 4 gives 125.
    if (isUp && !ifReuse) player!.setEmitter(id, time);
    else player?.addEmitter(isUp ? `${id}${++skills.uPID}` : id, time, emitterId, gunId, damage, layerOf());
    skills.addSkill(id);
  };

const heal: Effect = (skills, { id, row: { power, res } }) => {
  const player = flier();
  // `power` counts in ten-thousandths of the full health: 2500 with a `MaxHP` of 1305 gives
  // 326.25, and so heals 326.
  player?.healingHP(Math.floor((player.MaxHP * power) / 10000));
  if (res && player) ResUtil.playEffect(res, player.node);
  skills.addSkill(id);
};

/** Blasts one after another, wherever the node is by then. */
const keepBlasting: Effect = (skills, { id, row, damage, node = flier()?.node }) => {
  const { time = 0, num = 1, radius = 0, res = '' } = row;
  // `num` is blasts a second: a time of 3 with 2 a second makes 6 blasts, half a second apart. A
  // time of 0 still gives one.
  const total = Math.max(1, Math.round(time * num));
  const screen = battleScreen();
  let count = 0;
  const next = () => {
    // A tick while the battle isn't running is skipped without being counted, so a pause costs no
    // blasts.
    if (!GameMgr.ins.runing) return;
    skills.boom(damage, radius, node, res, 1);
    // The same function and the same screen as in `schedule` are needed here to end the series.
    if (++count === total) screen?.unschedule(next);
  };
  screen?.schedule(next, 1 / num);
  skills.addSkill(id);
};

const speedUp: Effect = (skills, { id, row: { power, time = 0, ifReuse, res } }) => {
  const buffs = BuffMgr.ins;
  const { atkSpeed } = GamesBuffEnum;
  // Only the time is passed on here, not the new power. With `ifReuse` a further buff is added
  // instead.
  if (buffs.getBuffForType(atkSpeed) && !ifReuse) buffs.resetBuffTimeForType(atkSpeed, time);
  else {
    const shown = res ? ResUtil.playEffectInNode(res, flier()?.node, false) : null;
    // The buff is handed its effect node, or null if the row names no effect.
    buffs.addBuff(atkSpeed, power, time, shown);
  }
  skills.addSkill(id);
};

/** Another weapon in the place of the plane's own. */
const swapWeapon: Effect = (_, { id, row: { time, emitterId, gunId }, damage }) => {
  if (GameMgr.ins.runing) flier()?.swichEmitter(MAIN_EMITTER_KEY, time, emitterId, gunId, damage, true);
  else console.error('A weapon can be swapped in battle alone', id);
};

/**
 * A type without an entry gives undefined, so whoever looks one up has to allow for that.
 */
export const effects: Record<number, Effect | undefined> = {
  [SkillTypeEnum.missile]: volley('missile', (...use) => new missileShoot(...use)),
  [SkillTypeEnum.boom]: (skills, { row, damage, node }) =>
    skills.boom(damage, row.radius ?? 0, node, usualBlast),
  [SkillTypeEnum.invincible]: raiseShield,
  [SkillTypeEnum.shoot]: addWeapon(() => undefined),
  [SkillTypeEnum.heal]: heal,
  [SkillTypeEnum.boomKeep]: keepBlasting,
  [SkillTypeEnum.atkSpeed]: speedUp,
  [SkillTypeEnum.meteor]: volley('meteor', (...use) => new meteorShower(...use)),
  [SkillTypeEnum.layerShoot]: addWeapon(() => battleScreen()?.bullet),
  [SkillTypeEnum.mainShoot]: swapWeapon,
};
