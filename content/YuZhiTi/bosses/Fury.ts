import { Component, register, tween } from 'engine';
import { EnemyBirthMgr } from 'client/Script/game/war/EnemyBirthMgr';
import { EnemyBoss } from 'client/Script/game/war/EnemyBoss';
import { Demise } from './Demise';
import { home } from './plans';

/** The clip of its flight, and the movement of its model. */
export const fury = 'fury';
const stageTrack = 1;

/** Half of its last body is gone: a boss sheds its armour, flies in another way and calls for help. */
export class Fury extends Component {
  /** The stage of that body. */
  stage = 0;
  private isOver = false;

  override update(): void {
    const boss = this.getComponent(EnemyBoss)!;
    if (this.isOver || boss.stageID !== this.stage) return;
    const [body] = boss.stageList[this.stage - 1]?.stage ?? [];
    if (!body || body.hp > body.MaxHP / 2) return;
    this.isOver = true;
    boss.setSpine(fury, stageTrack);
    boss.animtion?.stop();
    const begin = () => void boss.animtion?.play(fury);
    tween(boss.node).to(0.4, home, 'sineInOut').call(begin).start();
    this.getComponent(Demise)?.breakUp();
    EnemyBirthMgr.callWaves(boss.bossInfo?.reserve ?? 0, boss.wavesKey);
  }
}

register('Fury', Fury);
