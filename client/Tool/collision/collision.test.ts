/*
 * Runs a collision world on real nodes and checks the contacts it reports, how bodies follow their
 * nodes, the exact shape tests and the avoidance between agents. Each test starts with a fresh
 * world and root. `put` hangs a probe into the tree, the test moves nodes, and `pass` steps the
 * director before the world looks at them. What the world reports gathers in the probes, where
 * `heard` keeps everything and `news` hands it out once. A few tests call the geometry functions
 * directly, without a world.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { director, Node, node, part, vec } from 'engine';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import Intersect2D, { obbIntersect } from './AILib';
import type { Body } from './Body';
import { cCollider } from './Collider';
import { CollisionObject, Trigger } from './Object';
import { ShapeType } from './Shape';

type Group = (typeof collisionGroups)[number];

/** Writes down what it hears. */
class Probe extends CollisionObject {
  override trigger = true;
  heard: string[] = [];
  /**
   * Runs on every report, `exit` included, so a callback that removes its probe must bear being
   * called again.
   */
  onHit?: (other: Body) => void;

  override onTrigger(other: Body, state: Trigger): void {
    // Recorded before `onHit` runs, so the entry is there even if the callback throws. A partner
    // that has lost its object is written as "undefined".
    this.heard.push(`${Trigger[state]} ${other.object?.node.name}`);
    this.onHit?.(other);
  }

  get news(): string[] {
    // Empties the list in place, so each reading holds just what came since the one before.
    return this.heard.splice(0);
  }
}

const depth = 10;
let root: Node;
let world: cCollider;

beforeEach(() => {
  // The new world must be in place before any probe loads, because `onLoad` registers its body
  // with `cCollider.inst`.
  world = cCollider._inst = new cCollider();
  root = new Node('root');
  director.run(root);
});

// The test's world is still the current one here, so probes that are destroyed with the root leave
// the world they were inserted into.
afterEach(() => root.destroy());

/**
 * Shape fields go in before the node joins the tree, since `onLoad` builds the shape and copies
 * the agent settings from them. The group comes after the spread, so `place` cannot replace it;
 * its index becomes the bit `1 << index` in the body.
 */
function put(name: string, group: Group, place: Partial<Node>, shape: Partial<Probe> = {}): Probe {
  const probe = part(Probe, { size: { x: 20, y: 20, z: depth }, ...shape });
  root.add(node(name, { ...place, group: collisionGroups.indexOf(group), with: [probe] }));
  return probe;
}

function pass(): void {
  director.step(1 / 60);
  world.update();
}

describe('contacts', () => {
  test('begin, last and end; only those whose mask asks for it hear of them', () => {
    const bullet = put('bullet', 'p_bullet', { x: -100 });
    const enemy = put('enemy', 'enemy_sky', {});
    put('player', 'player', { x: -100 });
    // Both boxes reach 10 to each side. At -15 the bullet covers -25 to -5 and overlaps the
    // enemy's -10 to 10; at 50 it covers 40 to 60 and is clear.
    const news = [-15, -5, 0, 50].map((x) => {
      bullet.node.x = x;
      pass();
      return [bullet.news, enemy.news];
    });
    expect(news).toEqual([
      [['enter enemy'], ['enter bullet']],
      [['stay enemy'], ['stay bullet']],
      [['stay enemy'], ['stay bullet']],
      [['exit enemy'], ['exit bullet']],
    ]);
  });

  test.each([
    ['a shot that is in its way', 30, true],
    ['a shot that has just left it', 0, false],
  ])('in one long frame, whoever leaps meets what it would meet in two short ones: %s', (_, y, meets) => {
    // Both runs cover the same way in the same 1/30 s, the plane 80 to the right and the shot 60
    // down. With y = 30 they coincide at half time, yet are apart at the start and at the end, so
    // one long frame has to look in between. With y = 0 the shot is already at -30 at half time,
    // where less than 20 would be an overlap.
    const heard = [1, 2].map((frames) => {
      const plane = put('plane', 'player', { x: -40 }, { leaps: true });
      const shot = put('shot', 'e_bullet', { y }, { velocity: vec(0, -1800) });
      // Shows the world both starting places before anything moves.
      pass();
      for (let i = 1; i <= frames; i++) {
        plane.node.x += 80 / frames;
        shot.flyOn(1 / 30 / frames);
        director.step(1 / 30 / frames);
        world.update(1 / 30 / frames);
      }
      // Clears the world for the second run; `heard` is a plain array and can still be read
      // afterwards.
      plane.node.destroy();
      shot.node.destroy();
      return plane.heard.includes('enter shot');
    });
    expect(heard).toEqual([meets, meets]);
  });

  test('a bullet that is used up is told nothing more, and its partners hear the end in the same pass', () => {
    const bullet = put('bullet', 'p_bullet', {});
    // Both enemies overlap the bullet, so a second contact is due in the very pass in which the
    // first one removes it.
    const enemies = ['a', 'b'].map((name, i) => put(name, 'enemy_sky', { x: i, y: 5 + i }));
    bullet.onHit = () => bullet.remove();
    pass();
    expect(bullet.heard).toHaveLength(1);
    // Joined over both enemies, because the test does not rely on which of them the bullet meets
    // first.
    expect(enemies.flatMap((enemy) => enemy.news)).toContain('exit bullet');
    pass();
    expect(bullet.heard).toHaveLength(1);
    expect(world.pairs.size).toBe(0);
  });

  test('a bullet that comes back from its pool within a pass waits for the next one, in its new place', () => {
    const bullet = put('bullet', 'p_bullet', {});
    ['a', 'b', 'c'].forEach((name, i) => put(name, 'enemy_sky', { x: i, y: i }));
    // The removal comes first: it detaches the node, so that `insert` adds it to the root again.
    // All three enemies overlap the old place and none is near 400, so any further report would
    // come from stale bounds or pairs.
    bullet.onHit = () => {
      bullet.remove();
      bullet.insert(root);
      bullet.setPosition({ x: 400, y: 0 });
    };
    pass();
    expect(bullet.news).toHaveLength(1);
    pass();
    pass();
    expect(bullet.news).toEqual([]);
  });

  test('a contact begins afresh for a body that was inserted again, without an end in between', () => {
    const bullet = put('bullet', 'p_bullet', {});
    const enemy = put('enemy', 'enemy_sky', {});
    pass();
    bullet.remove();
    bullet.insert(root);
    pass();
    // Read only after both passes, so an `exit` between the two entries would show. The count of
    // bodies below proves that the bullet is not listed twice.
    expect(enemy.news).toEqual(['enter bullet', 'enter bullet']);
    expect(world.bodies).toHaveLength(2);
  });

  test('a destroyed partner ends the contact without its object; a callback that fails there is not repeated', () => {
    const enemy = put('enemy', 'enemy_sky', {});
    const bullet = put('bullet', 'p_bullet', {});
    pass();
    bullet.node.destroy();
    // Set after the first pass, so that only the `exit` report throws.
    enemy.onHit = () => {
      throw new Error('careless');
    };
    expect(pass).toThrow('careless');
    expect(enemy.news).toEqual(['enter bullet', 'exit undefined']);
    pass();
    expect(enemy.news).toEqual([]);
    // Destroying the node gives its body up to the pool, and the next probe to load must receive
    // that same body. It is placed at 500, away from the enemy.
    const { id } = bullet.node.valid ? { id: -1 } : world.bodyPool[0];
    expect(put('next', 'p_bullet', { x: 500 }).body?.id).toBe(id);
  });

  test('boxes that only touch meet on every axis but the one along which the world sweeps', () => {
    // Spread out upwards, so that the sweep goes that way.
    [-900, 900].forEach((y) => put('far', 'goods', { y }));
    const enemy = put('enemy', 'enemy_sky', {});
    // Covers 10 to 30 upwards and so shares just the edge at 10 with the enemy; "beside" does the
    // same to the right.
    put('above', 'p_bullet', { y: 20 });
    put('beside', 'p_bullet', { x: 20 });
    pass();
    expect(enemy.news).toEqual(['enter beside']);
  });
});

describe('bodies follow', () => {
  test('a layer that moves, a parent that is read before it moves on, and a turn', () => {
    const layer = root.add(node('layer'));
    const plane = put('plane', 'enemy_sky', {});
    const gun = put('gun', 'enemy_sky', { x: 10 });
    layer.add(plane.node);
    plane.node.add(gun.node);
    pass();
    layer.y = 300;
    director.step(1 / 60);
    // Whoever looks at the plane first must not hide its movement from what it carries.
    expect([plane.worldPosition.y, plane.worldPosition.y]).toEqual([300, 300]);
    world.update();
    // The gun is now at (10, 300), and its box reaches 10, 10 and 5 from there.
    expect([...gun.body!.aabb]).toEqual([0, 290, -5, 20, 310, 5]);
    plane.node.angle = 90;
    pass();
    // The quarter turn carries the gun from 10 right of the plane to 10 above it, to (0, 310).
    // Rounding removes what the sine and cosine leave over.
    expect([...gun.body!.aabb].map(Math.round)).toEqual([-10, 300, -5, 10, 320, 5]);
  });

  test('scale: a sphere takes the largest, a box its own on each axis', () => {
    const sphere = put('s', 'goods', { scaleX: 2, scaleY: -3 }, { type: ShapeType.Sphere, radius: 5 });
    const box = put('b', 'goods', { scaleX: 2 }, { size: { x: 10, y: 20, z: 0 } });
    pass();
    // The factor is the greatest absolute scale: 5 × |-3| = 15. The box below gets 10 × 2 / 2 = 10
    // across and keeps 20 / 2 = 10 upwards.
    expect(sphere.body!.getRaidus()).toBe(15);
    expect(box.body!.getHalfSize()).toEqual({ x: 10, y: 10, z: 0 });
  });
});

describe('shapes', () => {
  const bar = { size: { x: 100, y: 4, z: depth } };
  const ball = { type: ShapeType.Sphere, radius: 5 };
  const spike = {
    type: ShapeType.Polygon,
    points: [{ x: -50, y: -2 }, { x: 50, y: 0 }, { x: -50, y: 2 }], // prettier-ignore
  };
  const at = (x: number, y: number) => ({ x, y });

  // The misses are mostly near ones, where the bounds overlap and the exact test has to decide.
  // The bar at 45° has bounds of about 36.8 each way, which hold the ball at (30, -30), though
  // that lies 42 from the bar's axis. The parallel bars are 10 × sin 45° ≈ 7.1 apart, more than
  // their thickness of 4. Balls at (7, 7) are 9.9 apart and meet within 10; at (8, 8) it is 11.3.
  // The spike inside the box crosses none of its sides, so containment must count too.
  test.each([
    ['a turned bar and a ball on it', bar, { angle: 45 }, ball, at(30, 30), true],
    ['a turned bar and a ball in its bounds only', bar, { angle: 45 }, ball, at(30, -30), false],
    ['a mirrored, turned bar and a ball on it', bar, { angle: 30, scaleX: -1 }, ball, at(-34, -20), true],
    ['a mirrored, turned bar and a ball where it would be turned the other way', bar, { angle: 30, scaleX: -1 }, ball, at(34, -20), false], // prettier-ignore
    ['a mirrored bar off its node, unturned', { ...bar, center: { x: 60, y: 0, z: 0 } }, { scaleX: -1 }, ball, at(-100, 0), true], // prettier-ignore
    ['two crossed bars', bar, { angle: 45 }, bar, { angle: -45 }, true],
    ['two parallel bars beside each other', bar, { angle: 45 }, bar, { angle: 45, x: 10 }, false],
    ['two balls side by side', ball, {}, ball, at(7, 7), true],
    ['two balls corner to corner', ball, {}, ball, at(8, 8), false],
    ['a spike and a ball at its tip', spike, { angle: 90 }, ball, at(0, 52), true],
    ['a spike and a ball beside its tip', spike, { angle: 90 }, ball, at(8, 45), false],
    ['a spike inside a box', spike, {}, { size: { x: 300, y: 300, z: depth } }, { angle: 10 }, true],
    ['a box that turns away from a spike', spike, {}, bar, { angle: 90, x: 60 }, false],
  ])('%s', (_, shape, place, other, otherPlace, meets) => {
    const a = put('a', 'enemy_sky', place, shape);
    put('b', 'p_bullet', otherPlace, other);
    pass();
    expect(a.heard.length > 0).toBe(meets);
  });

  test('flat boxes turned in one plane, corner to corner', () => {
    const c = Math.SQRT1_2;
    const turn = [c, c, 0, -c, c, 0, 0, 0, 1];
    const half = { x: 1, y: 1, z: 0 };
    const meets = (x: number) =>
      obbIntersect({ x: 0, y: 0, z: 0 }, half, turn, { x, y: 0, z: 0 }, half, turn);
    // Along the boxes' own axes a distance of 2.9 becomes 2.9 × 0.707 ≈ 2.05, just beyond the two
    // half sides of 1 + 1; a distance of 2 becomes 1.41.
    expect([0, 2, 2.9].map(meets)).toEqual([true, true, false]);
  });

  test('outlines in the plane', () => {
    const square = [{ x: 0, y: 0 }, { x: 0, y: 4 }, { x: 4, y: 4 }, { x: 4, y: 0 }]; // prettier-ignore
    const moved = (x: number) => square.map((point) => ({ x: point.x + x, y: point.y }));
    const rect = { x: 1, y: 1, width: 1, height: 1 };
    // Touching counts between two polygons and between a rectangle and a circle, but not between a
    // polygon and a circle or between two circles. A polygon meets a rectangle that it contains,
    // whereas a line wholly inside a rectangle does not meet it. Overlapping lines on one axis
    // count as parallel, and an empty polygon meets nothing.
    expect([
      Intersect2D.polygonPolygon(square, moved(4)),
      Intersect2D.polygonPolygon(square, moved(4.1)),
      Intersect2D.rectPolygon(rect, square),
      Intersect2D.lineRect({ x: 1.2, y: 1.2 }, { x: 1.8, y: 1.8 }, rect),
      Intersect2D.lineLine(square[0], square[1], { x: 0, y: 2 }, { x: 0, y: 6 }),
      Intersect2D.polygonCircle(square, { x: 5, y: 2 }, 1),
      Intersect2D.polygonCircle([], { x: 0, y: 0 }, 1),
      Intersect2D.rectCircle(rect, { x: 3, y: 1 }, 1),
      Intersect2D.circleCircle({ x: 0, y: 0 }, 1, { x: 2, y: 0 }, 1),
    ]).toEqual([true, false, true, false, false, false, false, true, false]);
    // The last argument limits the line to its segment: the nearest point is then the end (4, 0),
    // at 3 and 4, hence 5. The endless line is 4 away. A segment of no length is measured as a
    // point.
    expect(Intersect2D.pointLineDistance({ x: 7, y: 4 }, square[0], square[3], true)).toBe(5);
    expect(Intersect2D.pointLineDistance({ x: 7, y: 4 }, square[0], square[3], false)).toBe(4);
    expect(Intersect2D.pointLineDistance({ x: 3, y: 4 }, square[0], square[0], true)).toBe(5);
  });
});

describe('agents', () => {
  const agent = { agent: true, size: { x: 200, y: 200, z: depth } };
  const agentAt = (x: number, tryVelocity = vec(), shape: Partial<Probe> = {}) =>
    put(`agent at ${x}`, 'enemy_sky', { x }, { ...agent, maxVelocity: 50, tryVelocity, ...shape });

  test('that head for each other pass without touching, though their groups never meet', () => {
    const seen = { agentNeighborDist: 20 };
    const agents = [agentAt(-90, vec(40), seen), agentAt(90, vec(-40), seen)];
    // A little to the side, so that they do not meet exactly head on.
    agents[1].node.y = 1;
    let nearest = Infinity;
    for (let i = 0; i < 600; i++) {
      pass();
      for (const { node, velocity } of agents) {
        // The world only sets the velocity of an agent; moving the node is left to the caller.
        node.setPosition(node.x + velocity.x / 60, node.y + velocity.y / 60);
      }
      nearest = Math.min(
        nearest,
        Math.hypot(agents[0].node.x - agents[1].node.x, agents[0].node.y - agents[1].node.y),
      );
    }
    // Just under twice the `agentNeighborDist` of 20.
    expect(nearest).toBeGreaterThan(39);
    expect([agents[0].node.x > 90, agents[1].node.x < -90]).toEqual([true, true]);
    // Alone again, each goes its own way.
    expect(agents.map(({ velocity }) => velocity)).toEqual([vec(40), vec(-40)]);
    // The boxes are 200 wide and start 180 apart, so they overlap from the first pass: the silence
    // comes from the groups, not from distance.
    expect(agents.flatMap(({ heard }) => heard)).toEqual([]);
  });

  test.each([
    ['half as fast as would be safe', 0.5, 0.5, [1, -1]],
    ['by its weight', 0.25, 0.75, [0.5, -1.5]],
  ])('one that wants through another goes %s', (_, weight, otherWeight, speeds) => {
    // In both cases the two close in at 2 together, and the weights share that out: 0.25 to 0.75
    // gives 0.5 and 1.5.
    const agents = [agentAt(0, vec(30), { weight }), agentAt(10, vec(-30), { weight: otherWeight })];
    pass();
    expect(agents.map(({ velocity }) => velocity.x)).toEqual(speeds);
  });

  test('a crowd that cannot part at once goes the least harmful way, within its speed', () => {
    const crowd = [0, 5, 10, 15].map((x) => agentAt(x, vec(10), { agentNeighborDist: 30 }));
    // Staggers the row, with every second agent 7 higher.
    crowd.forEach(({ node }, i) => (node.y = (i % 2) * 7));
    pass();
    for (const { velocity, body } of crowd) {
      // The small excess leaves room for rounding.
      expect(Math.hypot(velocity.x, velocity.y)).toBeLessThanOrEqual(50.0001);
      expect(body!.avoidLines).toEqual([]);
    }
    // All of them want to go right at 10, yet the leftmost has to give way to the left.
    expect(crowd[0].velocity.x).toBeLessThan(0);
    expect(crowd[3].velocity.x).toBeGreaterThan(0);
  });
});
