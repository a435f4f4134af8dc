/*
 * Moves an enemy down the sky and counts the hits it takes. All targets share one list of those
 * that can be hit, which bullets search through `at`. A burst takes a target off the list, and
 * `comeAgain` puts it back above the screen.
 */
import { Component, director, Particles, screen, Sprite, stopTweens, tween } from 'engine';

/** Comes down the screen, bursts when it has been hit often enough, and comes again from above. */
export class Target extends Component {
  speed = 150;
  toughness = 6;

  /** Those that can be hit. */
  private static flying: readonly Target[] = [];
  private hits = 0;

  /** The one at a point of the sky. */
  static at(x: number, y: number): Target | null {
    for (const target of this.flying) {
      const { node } = target;
      // The node's box around its middle counts, without its border.
      if (Math.abs(node.x - x) < node.width / 2 && Math.abs(node.y - y) < node.height / 2) return target;
    }
    return null;
  }

  override start(): void {
    this.comeAgain();
  }

  override onDisable(): void {
    Target.flying = Target.flying.filter((target) => target !== this);
  }

  override update(dt: number): void {
    this.node.y -= this.speed * dt;
    if (this.node.y < -screen.height / 2) this.comeAgain();
  }

  hit(): void {
    const { node } = this;
    // Quick hits would otherwise leave several tweens pulling at the same scale.
    stopTweens(node);
    tween(node).to(0.04, { scale: 1.15 }).to(0.08, { scale: 1 }).start();
    if (++this.hits >= this.toughness) this.burst();
  }

  private burst(): void {
    Target.flying = Target.flying.filter((target) => target !== this);
    // Only the picture is hidden: the node stays active, so that its sparks can fly and the timer
    // can run.
    this.getComponent(Sprite)!.enabled = false;
    this.node.getComponentInChildren(Particles)!.restart();
    this.scheduleOnce(this.comeAgain, 1);
  }

  private comeAgain(): void {
    const { chance } = director;
    // Draws of 0.25 and 0.5 give x = -200 and a start 400 above the upper edge.
    this.node.setPosition((chance.next() - 0.5) * 800, screen.height / 2 + 100 + chance.next() * 600);
    this.getComponent(Sprite)!.enabled = true;
    this.hits = 0;
    Target.flying = [...Target.flying, this];
  }
}
