import { Component, register, tween } from 'engine';
import { EnemyBirthMgr } from 'client/Script/game/war/EnemyBirthMgr';
import { EnemyBoss } from 'client/Script/game/war/EnemyBoss';
import { Demise } from './Demise';
import { home } from './plans';

/** The clip of its flight, and the movement of its model. */
export const fury = 'fury';
export const moodClip = (i: number) => `mood${i + 1}`;
const stageTrack = 1;
const noseDown = 180;

/**
 * The less is left of a boss's last body, the wilder it flies. Half of it gone, it sheds its armour and calls for help.
 */
export class Fury extends Component {
  /** The stage of that body. */
  stage = 0;
  /** The shares of its health at which it changes its way before that. */
  moods: number[] = [];
  private mood = 0;
  private isOver = false;

  override update(): void {
    const boss = this.getComponent(EnemyBoss)!;
    if (this.isOver || boss.stageID !== this.stage) return;
    const [body] = boss.stageList[this.stage - 1]?.stage ?? [];
    if (!body) return;
    const share = body.hp / body.MaxHP;
    if (share <= 1 / 2) this.rage(boss);
    else if (share <= (this.moods[this.mood] ?? 0)) this.fly(boss, moodClip(this.mood++));
  }

  private rage(boss: EnemyBoss): void {
    this.isOver = true;
    boss.setSpine(fury, stageTrack);
    this.fly(boss, fury);
    this.getComponent(Demise)?.breakUp();
    EnemyBirthMgr.callWaves(boss.bossInfo?.reserve ?? 0, boss.wavesKey);
  }

  private fly(boss: EnemyBoss, clip: string): void {
    boss.animtion?.stop();
    const begin = () => {
      // The body may be gone by then: the clip of its end plays.
      if (boss.stageList[this.stage - 1].stage.length) boss.play(clip);
    };
    tween(boss.node)
      .to(0.4, { ...home, angle: noseDown }, 'sineInOut')
      .call(begin)
      .start();
  }
}

register('Fury', Fury);
