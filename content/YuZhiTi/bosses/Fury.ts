import { Component, register } from 'engine';
import { EnemyBirthMgr } from 'client/Script/game/war/EnemyBirthMgr';
import { EnemyBoss } from 'client/Script/game/war/EnemyBoss';
import { Demise } from './Demise';
import { home } from './plans';

/** The movement of its model. */
export const fury = 'fury';
export const moodClip = (i: number) => `mood${i + 1}`;
const stageTrack = 1;

/** The less is left of a boss's last body, the wilder it flies. In the end it sheds its armour and calls for help. */
export class Fury extends Component {
  /** The stage of that body. */
  stage = 0;
  /** The shares of its health at which it changes its way. */
  moods: number[] = [];
  private mood = 0;

  override update(): void {
    const boss = this.getComponent(EnemyBoss)!;
    const next = this.moods[this.mood];
    if (!next || boss.stageID !== this.stage) return;
    const [body] = boss.stageList[this.stage - 1]?.stage ?? [];
    if (!body || body.hp / body.MaxHP > next) return;
    boss.changeFlight(home, moodClip(this.mood++));
    if (this.mood === this.moods.length) this.rage(boss);
  }

  private rage(boss: EnemyBoss): void {
    boss.setSpine(fury, stageTrack);
    this.getComponent(Demise)?.breakUp();
    EnemyBirthMgr.callWaves(boss.bossInfo?.reserve ?? 0, boss.wavesKey);
  }
}

register('Fury', Fury);
