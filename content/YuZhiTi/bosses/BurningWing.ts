import { Component, node, type Node, part, type ParticleData, register, sprite } from 'engine';
import { Enemy } from 'client/Script/game/war/Enemy';
import { upEffect } from 'client/Script/game/war/upEffect';
import { effect, type Layer } from 'content/TeXiao/effect';

/** Where it burns on the wing, and how large. Bosses fly nose down. */
const fires: [x: number, y: number, size: number][] = [[96, 20, 0.6], [146, 0, 0.9], [190, 26, 0.6]]; // prettier-ignore

const smoke: ParticleData = {
  picture: 'TeXiao/smoke/dark',
  rate: 14,
  life: [0.7, 1.2],
  speed: [150, 260],
  angle: 90,
  spread: 14,
  area: [90, 10],
  startSize: [40, 64],
  endSize: 120,
  startOpacity: 170,
  endOpacity: 0,
};

const flames = (_: unknown, i: number): Layer => ({
  picture: Array.from({ length: 8 }, (_, k) => `blaze/${(k + i) % 4}`),
  x: [-50, 0, 46][i],
  y: 36,
  look: { scale: fires[i][2] },
});

/** The wing on the player's left, black and in flames. */
function wreck(): Node {
  const burning = effect('wing_burns', { length: 0.8, loop: true, sparks: smoke }, fires.map(flames));
  // Fire burns upwards, whichever way the boss flies.
  burning.addComponent(part(upEffect, { parentUpTime: 8, dtmax: 6 }));
  burning.setPosition(142, 12);
  const holes = fires.map(([x, y, scale], i) =>
    sprite(`hole${i}`, { picture: `YuZhiTi/boss/scorch_${i}`, x, y, scale }),
  );
  return node('wreck', {}, [...holes, burning]);
}

/** One wing of a boss burns once its guns have fallen silent. */
export class BurningWing extends Component {
  private wreck: Node | null = null;

  override update(): void {
    const { hp, MaxHP, guns, isinitEnemy } = this.getComponent(Enemy)!;
    const burns = isinitEnemy && hp < MaxHP && guns[0]?.onfire === false;
    if (burns === (this.wreck !== null)) return;
    this.wreck?.destroy();
    this.wreck = burns ? this.node.add(wreck()) : null;
  }
}

register('BurningWing', BurningWing);
