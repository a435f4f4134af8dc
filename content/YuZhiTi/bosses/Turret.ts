import { Component, type Node, register, tween } from 'engine';
import { battle } from 'client/Script/game/war/Battle';
import { EnemyBossPart } from 'client/Script/game/war/EnemyBossPart';

/** Seconds before a shot in which light gathers at the muzzle. Guns that fire faster than twice that don't show it. */
const charge = 0.5;
/** Degrees a second. */
const speed = 200;
/** Of the light of what can be hurt: a beat takes a little less than a second. */
const pulse = 7;

/** Seconds from the loss of the last part that guards another until that one opens. */
const unlocking = 1.6;

/** Shows what a part of a boss is about to do: its turret follows its gun, and it glows before it fires. */
export class Turret extends Component {
  /** What turns with the gun. */
  heads: Node[] = [];
  /** Hangs on the part, around whose middle it turns with the head. */
  light: Node | null = null;
  mark: Node | null = null;
  /** How strong the mark is at its brightest, from 0 to 1. */
  shine = 0.3;

  /** What the model plays when the part is hit or lost, where its row names nothing. */
  clips = { hit: '', loss: '' };

  /** Nothing hurts it while one of these is left. */
  guards: EnemyBossPart[] = [];
  /** Lies over it for so long. */
  lid: Node | null = null;
  private untilOpen = unlocking;

  private hp = 0;
  private isHit = false;
  /** For which the part can be hurt already. */
  private seconds = 0;

  override onDisable(): void {
    const part = this.getComponent(EnemyBossPart);
    if (!part?.isdie || !part.boss?.valid || !this.clips.loss) return;
    part.boss.setSpine(this.clips.loss, part.skeletonTrack + part.boss.getTotalPartNumber());
  }

  override update(dt: number): void {
    if (!battle.runing) return;
    const part = this.getComponent(EnemyBossPart)!;
    if (this.untilOpen > 0 && this.guards.length && part.isinit) this.stayShut(part, dt);
    if (part.hp < this.hp) this.playHit(part);
    this.hp = part.hp;
    this.beat(part.isOpen, dt);
    const [gun] = part.guns;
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

  private stayShut(part: EnemyBossPart, dt: number): void {
    if (this.guards.every(({ isdie }) => isdie)) this.untilOpen -= dt;
    const isOpen = this.untilOpen <= 0;
    part.setOpen(isOpen);
    if (!isOpen || !this.lid) return;
    tween(this.lid).to(0.5, { angle: 110, scale: 1.25, opacity: 0 }, 'quadIn').start();
  }

  /** Further hits don't begin it anew. */
  private playHit({ boss, skeletonTrack }: EnemyBossPart): void {
    if (!this.clips.hit || this.isHit) return;
    const play = boss?.setSpine(this.clips.hit, skeletonTrack);
    if (!play) return;
    this.isHit = true;
    play.onEnd = () => void (this.isHit = false);
  }

  /** What can be hurt throbs with light. */
  private beat(isOpen: boolean, dt: number): void {
    if (!this.mark) return;
    this.seconds = isOpen ? this.seconds + dt : 0;
    this.mark.opacity = isOpen ? 255 * this.shine * (0.65 - 0.35 * Math.cos(this.seconds * pulse)) : 0;
  }

  private turn(head: Node, goal: number, most: number): void {
    const way = ((((goal - head.angle + 180) % 360) + 360) % 360) - 180;
    head.angle += Math.max(-most, Math.min(most, way));
  }
}

register('Turret', Turret);
