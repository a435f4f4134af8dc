import { register } from 'engine';
import { gameDefine } from 'client/Tool/gameDefine';
import CommonRes from 'client/Script/data/CommonRes';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from './battleScreen';
import { EnemyUnit } from './EnemyUnit';

/** Explosions that look different each time. */
const turnedEffects = ['ef_plane_die_1', CommonRes.res.ef_plane_die_2.path];

/** An enemy plane. Clips carry it along its path. */
export class Enemy extends EnemyUnit {
  protected override updateInvincible(dt: number): void {
    const effect = this.InvincibleEffectNode;
    if (effect?.parent) effect.setPosition(this.placeIn(effect.parent));
    if (this.invincibleTime <= 0) this.removeInvincibleEffect();
    super.updateInvincible(dt);
  }

  protected override playDeathEffect(name: string): void {
    const layer = battleScreen()?.effect;
    const effect = ResUtil.playEffectInNode(name, layer, true, this.placeIn(layer));
    if (!effect) return;
    effect.angle = turnedEffects.includes(name) ? gameDefine.randomNumber(0, 359) : 0;
    this.fit(effect);
  }
}

register('Enemy', Enemy);
