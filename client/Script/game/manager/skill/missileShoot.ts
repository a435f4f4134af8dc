/*
 * Gives missile volleys their starting points and their targets, which come from both enemy
 * layers.
 */
import { type Node, screen } from 'engine';
import { arrayRandomOne, randomNumber } from 'client/Tool/dice';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import type { Target } from 'client/Script/game/war/targets';
import { Volley } from './Volley';

const up = 90;

/** Missiles that rise from below the screen. */
export class missileShoot extends Volley {
  /**
   * Starts at an x from -480 to 480, a full missile height below the edge: a screen 1920 high and
   * a missile of 100 give a y of -1060.
   */
  initBullet(angle = up): void {
    this.launch(angle, (_, height) => ({
      x: randomNumber(0, 960) - 480,
      y: -(screen.height / 2 + height),
    }));
  }

  /** Any enemy that can be hurt. */
  pickTarget(): Node | undefined {
    // Within this method `screen` is the battle screen and hides the engine's `screen` that
    // `initBullet` measures.
    const screen = battleScreen();
    if (!screen) return undefined;
    // The component sits on the first child of each holder. Holders without a child or without
    // that component drop out.
    const inLayer = (layer: Node, kind: string) =>
      layer.children
        .filter((holder) => holder.valid)
        .flatMap((holder) => holder.children[0]?.getComponent<Target>(kind) ?? [])
        .filter(({ invincibleTime }) => invincibleTime <= 0);
    const targets = [...inLayer(screen.enemy, 'Enemy'), ...inLayer(screen.enemyLand, 'enemyLand')];
    return arrayRandomOne(targets)?.node;
  }
}
