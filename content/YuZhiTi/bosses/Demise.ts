import { Component, register } from 'engine';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { EnemyBoss } from 'client/Script/game/war/EnemyBoss';
import { fitTo } from 'client/Script/game/war/places';

const { Effect } = abBundleNameEnum;

/** The piece that breaks off with a stage. */
const piece = 'ef_plane_die_boss_201';

const giveBack = (name: string): void => ResMgr.ins.releaseAsset(Effect, name, 'prefab');

/** What goes up with a boss beyond what its row names. The clips of its flight call it. */
export class Demise extends Component {
  /** The end of a boss of this kind. */
  effect = '';
  /** What has been loaded for it. */
  private readonly held: string[] = [];

  /** No table names them, so nobody else loads them, or gives them back. */
  override onLoad(): void {
    for (const name of [piece, this.effect])
      ResMgr.ins.getResForBundle(name, Effect, 'prefab', () => {
        // The boss may be gone before its end has come.
        if (this.valid) this.held.push(name);
        else giveBack(name);
      });
  }

  override onDestroy(): void {
    this.held.forEach(giveBack);
  }

  /** A stage is lost, and a piece of the boss with it. */
  breakUp(): void {
    this.show(piece);
  }

  /** Some rows name the end of an ordinary plane, or none. */
  end(): void {
    const named = this.getComponent(EnemyBoss)?.bossInfo?.die_effect ?? '';
    if (!named.startsWith('dieBoss')) this.show(this.effect);
  }

  private show(name: string): void {
    fitTo(ResUtil.playEffectOver(name, battleScreen()?.effect, this.node), this.node);
  }
}

register('Demise', Demise);
