/*
 * Plays a small battle through the shared director for 600 seconds of game time, twice with one
 * seed and once with another. Timers send enemies and shots, clips move the enemies, and the
 * battle's update looks for hits. Equal seeds must end in equal counts and places, so chance in
 * the battle has to come from director.chance.
 */
import { afterEach, expect, test } from 'vitest';
import {
  Animation,
  Chance,
  Component,
  director,
  ManualClock,
  Node,
  node,
  part,
  Particles,
  SystemClock,
  tween,
  type Clip,
} from '../index';

const dive: Clip = {
  name: 'dive',
  length: 3,
  tracks: [
    { path: '', property: 'x', smooth: true, keys: [[0, 0], [1, 200], [2, -200], [3, 0]] }, // prettier-ignore
    { path: '', property: 'y', keys: [[0, 900, 'quadOut'], [3, -900]] }, // prettier-ignore
  ],
  events: [{ time: 1.5, operation: 'aim' }],
};

class Bullet extends Component {
  speed = -600;
  override update(dt: number): void {
    this.node.y += this.speed * dt;
  }
}

class Enemy extends Component {
  hp = 3;
  aimed = 0;
  aim(): void {
    this.aimed++;
  }
}

/** Sends enemies, fires at them, and gives nodes back to their pools, as a battle does. */
class Battle extends Component {
  kills = 0;
  escapes = 0;
  ticks = 0;
  private readonly bullets: Node[] = [];
  private readonly flying: Node[] = [];
  private readonly enemies: Node[] = [];

  override start(): void {
    // Shorter than a frame of 1/60 second, so more than one call can fall due in a frame; 600
    // seconds make about 60,000.
    this.schedule(() => this.ticks++, 0.01);
    this.schedule(this.spawn, 0.4);
    this.schedule(this.fire, 0.05);
  }

  private spawn(): void {
    const enemy = node('enemy', {
      with: [part(Enemy), part(Animation, { clips: [dive] })],
    });
    // The clip moves the enemy's own x, so the random offset sits on a parent.
    const home = this.node.add(node('home', { x: (director.chance.next() - 0.5) * 700 }, [enemy]));
    enemy.getComponent(Animation)!.play()!.speed = 0.8 + director.chance.next();
    enemy.once('finished', () => {
      this.escapes++;
      this.takeAway(home);
    });
    this.enemies.push(enemy);
  }

  private fire(): void {
    const bullet = this.bullets.pop() ?? node('bullet', { with: [part(Bullet, { speed: 1200 })] });
    bullet.setPosition((director.chance.next() - 0.5) * 800, -900);
    this.node.add(bullet);
    this.flying.push(bullet);
  }

  private takeAway(home: Node): void {
    // Finds the enemy through its home, so this has to come before the home is destroyed.
    this.enemies.splice(this.enemies.indexOf(home.children[0]), 1);
    home.destroy();
  }

  override update(): void {
    // Walks a copy, because spent bullets leave the list on the way.
    for (const bullet of [...this.flying]) {
      const struck = this.enemies.find((enemy) => {
        const { x, y } = enemy.worldPosition;
        // Sets a world place against a local one: these agree while the battle and the root stay
        // at the origin.
        return Math.hypot(x - bullet.x, y - bullet.y) < 60;
      });
      if (!struck && bullet.y < 1000) continue;
      this.flying.splice(this.flying.indexOf(bullet), 1);
      bullet.detach();
      this.bullets.push(bullet);
      if (struck) this.hit(struck);
    }
  }

  private hit(enemy: Node): void {
    const state = enemy.getComponent(Enemy)!;
    tween(enemy).to(0.05, { scale: 1.2 }).to(0.05, { scale: 1 }).start();
    // Starting from 3, the third hit kills; the director drops the tween above once its node is no
    // longer valid.
    if (--state.hp > 0) return;
    this.kills++;
    const sparks = part(Particles, {
      data: { picture: 'spark', burst: 12, life: 0.4, startSize: 9, speed: 200 },
    });
    const effect = this.node.add(node('effect', { with: [sparks] }));
    tween(effect)
      .delay(0.5)
      .call(() => effect.destroy())
      .start();
    this.takeAway(enemy.parent!);
  }
}

afterEach(() => {
  director.clock = new SystemClock();
  director.chance = new Chance();
});

function tenMinutes(seed: number) {
  director.clock = new ManualClock();
  director.chance = new Chance(seed);
  const battle = part(Battle);
  const root = new Node('root');
  director.run(root);
  root.add(node('battle', { with: [battle] }));
  director.advance(600);
  const places = root.children[0].children.map((child) => [child.name, child.x, child.y]);
  const { kills, escapes, ticks } = battle;
  root.destroy();
  return { kills, escapes, ticks, places };
}

test('ten minutes of battle pass in seconds, and in the same way each time', () => {
  const start = performance.now();
  const first = tenMinutes(7);
  expect(performance.now() - start).toBeLessThan(15_000);
  expect(first.ticks).toBeGreaterThan(59_990);
  // One enemy every 0.4 seconds makes about 1500, less those still flying at the end.
  expect(first.kills + first.escapes).toBeGreaterThan(1400);
  expect(first.kills).toBeGreaterThan(50);
  // A bullet crosses 1900 units at 1200 a second, so about 32 fly at once, beside some ten enemies
  // at most; far more would mean that nodes pile up.
  expect(first.places.length).toBeLessThan(100);
  expect(tenMinutes(7)).toEqual(first);
  expect(tenMinutes(8)).not.toEqual(first);
  expect([...director.playing()]).toHaveLength(0);
});
