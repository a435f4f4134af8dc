import { Component, type Node, register } from 'engine';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { EnemyBossPart } from 'client/Script/game/war/EnemyBossPart';

/** Seconds before a shot in which light gathers at the muzzle. Guns that fire faster than twice that don't show it. */
const charge = 0.5;
/** Degrees a second. */
const speed = 200;

/** Shows what a part of a boss is about to do: its turret follows its gun, and it glows before it fires. */
export class Turret extends Component {
  /** What turns with the gun. */
  heads: Node[] = [];
  /** Hangs on the part, around whose middle it turns with the head. */
  light: Node | null = null;

  /** What vanishes with the part, where the model has no motion for that. */
  lost: Node | null = null;

  override onDisable(): void {
    if (this.lost?.valid) this.lost.opacity = 0;
  }

  override update(dt: number): void {
    if (!GameMgr.ins.runing) return;
    const [gun] = this.getComponent(EnemyBossPart)?.guns ?? [];
    const row = gun?.onfire ? gun.gunInfo : null;
    if (!gun || !row) return;
    const turns = row.autoShootAngel === 1 || row.bulletNum === 1;
    for (const head of this.heads) this.turn(head, turns ? gun.node.angle - 90 : 0, speed * dt);
    if (!this.light) return;
    const isSlow = gun.cycleTime > 2 * charge;
    const share = isSlow ? Math.max(0, 1 - gun.nextCycle / charge) : 0;
    this.light.angle = this.heads[0]?.angle ?? 0;
    this.light.opacity = 255 * Math.min(1, share);
    this.light.scale = 0.3 + 0.7 * share;
  }

  private turn(head: Node, goal: number, most: number): void {
    const way = ((((goal - head.angle + 180) % 360) + 360) % 360) - 180;
    head.angle += Math.max(-most, Math.min(most, way));
  }
}

register('Turret', Turret);
