import { Component, node, type Node, register, sprite } from 'engine';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { battle } from 'client/Script/game/war/Battle';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { EnemyBoss } from 'client/Script/game/war/EnemyBoss';
import { effect, type Layer } from 'content/TeXiao/effect';

/** Above this it is out of sight. */
const away = 1400;
/** Above this nothing hurts it: it is to fall where the player sees it. */
const high = 1050;
/** How far from the middle it may come down, so that its limbs stay in sight, and how fast it follows the player. */
const reach = 80;
const speed = 190;
/** Of the shadow: seconds until it has its full size. */
const growth = 3;

const wave = (from: number, to: number): Layer => ({
  ...{ picture: 'ring/white', from, to: from + 0.5 },
  ...{ scale: [0.3, to], opacity: [230, 0], easing: 'quadOut' },
});

/** What a boss does that leaps out of sight: its shadow follows the player, and there it comes down. */
export class Pounce extends Component {
  /** Picture of the shadow. */
  picture = '';
  /** Where it lands. */
  height = 0;
  private shadow: Node | null = null;
  private seconds = 0;

  override update(dt: number): void {
    const { parent, y } = this.node;
    const screen = battleScreen();
    if (!parent || !screen || !battle.runing) return;
    this.getComponent(EnemyBoss)!.setReach(y <= high);
    if (y > away) this.follow(parent, screen.player.x, dt);
    else if (this.shadow && y < this.height + 30) this.land(screen.effect, parent.x);
  }

  private follow(holder: Node, x: number, dt: number): void {
    const goal = Math.max(-reach, Math.min(reach, x));
    holder.x += Math.max(-speed * dt, Math.min(speed * dt, goal - holder.x));
    this.shadow ??= battleScreen()!.at('shadow').add(this.cast());
    this.seconds += dt;
    const share = Math.min(1, this.seconds / growth);
    this.shadow.setPosition(holder.x, this.height);
    this.shadow.scale = 0.4 + 0.7 * share;
    this.shadow.opacity = 60 + 180 * share;
  }

  /** On a glow, for dark ground, and below all shots. */
  private cast(): Node {
    return node('landing', {}, [
      sprite('glow', { picture: 'TeXiao/glow/magenta', scaleX: 12, scaleY: 7, opacity: 150 }),
      sprite('boss', { picture: this.picture }),
    ]);
  }

  private land(layer: Node, x: number): void {
    this.clean();
    const thud = effect('boss_lands', { length: 0.8, shakes: [[0, 20, 0.5]] }, [wave(0, 9), wave(0.12, 7)]);
    thud.setPosition(x, this.height);
    layer.add(thud);
    thud.getComponent(EffectAutoPlay)!.play();
    AudiosMgr.play('sound_fight_death_3');
  }

  private clean(): void {
    this.shadow?.destroy();
    this.shadow = null;
    this.seconds = 0;
  }

  override onDestroy(): void {
    this.clean();
  }
}

register('Pounce', Pounce);
