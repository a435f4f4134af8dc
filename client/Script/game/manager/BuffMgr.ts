import type { Node } from 'engine';
import { battle } from 'client/Script/game/war/Battle';

export enum GamesBuffEnum {
  atk = 0,
  atkSpeed = 1,
  shield = 2,
  healing = 3,
}

export interface Buff {
  /** Type and id: "1_3". */
  name: string;
  /** Counts the buffs of its type, from 1. */
  id: number;
  /** Seconds left. */
  time: number;
  /** Strength; for `atkSpeed` in 1/10000. */
  value: number;
  type: GamesBuffEnum;
  /** Runs out. One that was added without a time stays. */
  isSec: boolean;
  /** Shown for as long as the buff lasts, and destroyed with it. */
  effectNode?: Node | null;
  cb?: (() => void) | null;
}

/** How many buffs of each type there have been, in all battles. */
const numbers: { [type in GamesBuffEnum]?: number } = {};

/** The buffs of the battle. Those of one type add up. */
export class BuffMgr {
  static get ins(): BuffMgr {
    return battle.its(BuffMgr);
  }

  readonly gameBuff = new Map<string, Buff>();
  readonly BuffNumberInfo = numbers;

  addBuff(
    type: GamesBuffEnum,
    value: number,
    time = 0,
    effectNode?: Node | null,
    cb?: (() => void) | null,
  ): void {
    const id = this.getBuffNumber(type) + 1;
    this.BuffNumberInfo[type] = id;
    const name = `${type}_${id}`;
    this.gameBuff.set(name, { name, id, time, value, type, isSec: time > 0, effectNode, cb });
  }

  getBuff(name: string): Buff | undefined {
    return this.gameBuff.get(name);
  }

  getBuffForType(type: GamesBuffEnum): Buff | undefined {
    for (const buff of this.gameBuff.values()) if (buff.type === type) return buff;
    return undefined;
  }

  getBuffNumber(type: GamesBuffEnum): number {
    return (this.BuffNumberInfo[type] ??= 0);
  }

  resetBuffTimeForType(type: GamesBuffEnum, time = 0): void {
    for (const buff of this.gameBuff.values()) if (buff.type === type) buff.time = time;
  }

  removeBuff(name: string): void {
    const buff = this.gameBuff.get(name);
    if (!buff) return;
    buff.effectNode?.destroy();
    buff.cb?.();
    this.gameBuff.delete(name);
  }

  getBuffValueUp(type: GamesBuffEnum): number {
    let sum = 0;
    for (const buff of this.gameBuff.values()) if (buff.type === type) sum += buff.value;
    return sum;
  }

  updateBuff(dt: number): void {
    if (!battle.runing) return;
    for (const buff of this.gameBuff.values()) {
      if (!buff.isSec) continue;
      buff.time -= dt;
      if (buff.time <= 0) this.removeBuff(buff.name);
    }
  }

  /** Drops all, without a word to anybody. */
  clearAllBuff(): void {
    for (const { effectNode } of this.gameBuff.values()) effectNode?.destroy();
    this.gameBuff.clear();
  }
}
