/*
 * Moves the ball and settles what it touches. Each update carries it on by its velocity; a touch
 * reported to onTrigger then costs health and turns it at a wall, or wins points and health at a
 * target. The ball owns score and health: it sets the width of the health bar itself, while the
 * boundary manager reads the score.
 */
import { label, type Point, register, screen, tween } from 'engine';
import type { Body } from 'client/Tool/collision/Body';
import { Trigger } from 'client/Tool/collision/Object';
import { CollisionTag } from './CollisionTag';
import { FieldCollider } from './FieldCollider';
import { colors } from './colors';
import { zzzBoundaryManager } from './zzzBoundaryManager';
import { zzzTarget } from './zzzTarget';

const wallCost = 10;
const targetGain = 5;

/** Flies on and on, off the walls and through the targets, until the walls have taken its health. */
export class zzzBall extends FieldCollider {
  score = 0;
  health = 100;

  override trigger = true;

  setVelocity({ x, y }: Point): void {
    // Copies the numbers into the existing velocity, so whoever holds that object sees the change.
    Object.assign(this.velocity, { x, y });
  }

  override update(dt: number): void {
    const { node, velocity } = this;
    // However long the frame, it ends at the wall and not behind it.
    const within = (at: number, room: number) => Math.max(-room / 2, Math.min(room / 2, at));
    // On a screen 750 wide, a ball at 370 with speed 1200 would reach 390 in a sixtieth of a
    // second; it stops at 375, the middle line of the wall, and so touches it.
    this.setPosition({
      x: within(node.x + velocity.x * dt, screen.width),
      y: within(node.y + velocity.y * dt, screen.height),
    });
  }

  override onTrigger({ object }: Body, state: Trigger): void {
    // Only entering counts, so staying inside a wall costs nothing more.
    if (state !== Trigger.enter || !(object instanceof FieldCollider)) return;
    if (object.tag === CollisionTag.BOUNDARY) this.hitWall(object);
    else if (object.tag === CollisionTag.STATIC_OBJECT) this.hitTarget(object.getComponent(zzzTarget));
  }

  private hitWall(wall: FieldCollider): void {
    this.health -= wallCost;
    this.updateHealthBar();
    if (this.health <= 0) this.destroyBall();
    // Turned even without health left, since the ball flies on while it shrinks.
    this.setVelocity(this.getReboundVelocity(wall));
  }

  private hitTarget(target: zzzTarget | null): void {
    if (!target?.node.valid) return;
    // Read before the target is destroyed, for the label that rises there.
    const place = target.node.position;
    this.score += target.score;
    this.health += targetGain;
    this.updateHealthBar();
    target.destroyTarget();
    this.createScoreLabelFloating(target.score, place);
  }

  updateHealthBar(): void {
    const bar = zzzBoundaryManager.ins?.healthBar;
    // One unit of width a point of health; a wall can take 5 down to -5, hence the limit.
    if (bar) bar.width = Math.max(0, this.health);
  }

  /** The velocity, mirrored on a wall. */
  getReboundVelocity({ tag, node }: FieldCollider): Point {
    const { x, y } = this.velocity;
    if (tag !== CollisionTag.BOUNDARY) return { x, y };
    // The names come from the boundary manager, and renaming a wall there would end its rebound.
    // At the top, (600, 300) becomes (600, -300).
    if (/TopBoundary|BottomBoundary/.test(node.name)) return { x, y: -y };
    return /LeftBoundary|RightBoundary/.test(node.name) ? { x: -x, y } : { x, y };
  }

  destroyBall(): void {
    tween(this.node)
      .to(0.5, { scaleX: 0, scaleY: 0 }, 'sineInOut')
      .call(() => this.node.destroy())
      .start();
  }

  createScoreLabelFloating(points: number, { x, y }: Point): void {
    const text = label('points', { text: `+${points}`, size: 24, color: colors.highlight, x, y });
    this.node.parent!.add(text);
    tween(text)
      .to(1, { y: y + 50, opacity: 0 })
      .call(() => text.destroy())
      .start();
  }
}

register('zzzBall', zzzBall);
