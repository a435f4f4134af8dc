/*
 * Plays tweens, clips, skeletons and particles frame by frame and compares the numbers they leave
 * on nodes. Each test gets a fresh root that the director runs, and time moves only when a test
 * steps the director, so results follow from frame counts. The clip and the skeleton model are
 * shared between tests, which must not change them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  Animation,
  Component,
  director,
  Node,
  node,
  part,
  Particles,
  particleStride,
  register,
  restartAll,
  Skeleton,
  Sprite,
  stopTweens,
  tween,
  type Clip,
  type SkeletonData,
} from '../index';

let root: Node;
beforeEach(() => {
  root = new Node('root');
  director.run(root);
});

/** Plays frames of a tenth of a second. */
const play = (frames: number) => {
  // Ten steps of 0.1 add up to slightly less than 1, so ends that fall on a frame rely on the
  // small tolerances in tweens and tracks.
  for (let i = 0; i < frames; i++) director.step(0.1);
};

test('a tween goes through its steps without losing time between them', () => {
  const mover = root.add(node('mover'));
  const log: string[] = [];
  tween(mover)
    .to(0.25, { x: 10 })
    .call(() => log.push(`at ${mover.x}`))
    .parallel(tween(mover).by(0.2, { x: 5 }), tween(mover).to(0.5, { opacity: 0 }))
    .then(tween(mover).by(0.25, { y: 8 }).repeat(2))
    .start();
  director.step(0.1);
  expect(mover.x).toBe(4);
  // The third frame ends at 0.3 s: 0.05 s is left after the first step, passes through the call,
  // and moves x on by 5 * 0.05 / 0.2 = 1.25.
  play(2);
  expect(log).toEqual(['at 10']);
  expect(mover.x).toBeCloseTo(11.25);
  play(10);
  expect(mover).toMatchObject({ x: 15, opacity: 0, y: 16 });
});

test('a tween follows a curve between two points to its end', () => {
  const mover = root.add(node('mover', { x: 10 }));
  tween(mover).bezier(0.2, { x: 10, y: 40 }, { x: 50, y: 40 }, { x: 50, y: 0 }).start();
  // Half way, the four points weigh 1/8, 3/8, 3/8 and 1/8: x = (10 + 30 + 150 + 50) / 8 = 30.
  play(1);
  expect(mover.position).toEqual({ x: 30, y: 30, z: 0 });
  play(1);
  expect(mover.position).toEqual({ x: 50, y: 0, z: 0 });
});

test('tweens that add leave room for each other; a colour changes by its parts', () => {
  const mover = root.add(node('mover'));
  tween(mover).by(1, { x: 10 }).start();
  tween(mover).by(0.5, { x: -4 }, 'sineOut').start();
  tween(mover).to(0.4, { color: 0x00ff00 }).start();
  // After 0.2 of 0.4 s, red and blue are half way down while green stays full; mixing the colour
  // as one number would not give this.
  play(2);
  expect(mover.color).toBe(0x80ff80);
  play(9);
  expect(mover.x).toBeCloseTo(6);
});

test.each<[string, (mover: Node) => void]>([
  ['stopped', (mover) => stopTweens(mover)],
  ['taken out of the scene', (mover) => mover.detach()],
  ['destroyed with its parent', (mover) => mover.parent!.destroy()],
])('a tween ends when its node is %s, and a blinking node can be seen again', (_, end) => {
  const mover = root.add(node('parent')).add(node('mover', { opacity: 200 }));
  const done = vi.fn();
  tween(mover).blink(1, 4).call(done).start();
  // After 0.1 s the share is 0.1 * 4 = 0.4 of the first blink, still in its dark half.
  play(1);
  expect(mover.opacity).toBe(0);
  // Cutting the blink short must give back the 200 it found, and the call after it must not run.
  end(mover);
  play(20);
  expect(mover.opacity).toBe(200);
  expect(done).not.toHaveBeenCalled();
});

test('a call may end its own tween or start it anew', () => {
  const mover = root.add(node('mover'));
  let rounds = 0;
  // The callback can read `walk` because the steps first play in a frame after `start` has
  // returned.
  const walk = tween(mover)
    .by(0.1, { x: 1 })
    .call(() => (++rounds < 3 ? walk.start() : walk.stop()))
    .by(0.1, { x: 100 })
    .start();
  // Each call starts the tween anew or stops it, so the step that adds 100 is never reached and
  // three rounds of 1 make 3.
  play(20);
  expect(mover.x).toBeCloseTo(3);
});

class Gun extends Component {
  shots: unknown[] = [];
  heat = 0;
  fire(...shot: unknown[]): void {
    this.shots.push(...shot);
  }
}
register('Gun', Gun);

/**
 * While it plays, y is 100 - 100 * time and heat is 1 + 2 * time, so both tell how far it has
 * come.
 */
const dive: Clip = {
  name: 'dive',
  length: 1,
  tracks: [
    { path: '', property: 'y', keys: [[0, 100], [0.5, 50], [1, 0]] }, // prettier-ignore
    { path: 'flag', property: 'active', keys: [[0, false], [0.5, true]] }, // prettier-ignore
    { path: '', property: 'Gun.heat', keys: [[0, 1], [1, 3]] }, // prettier-ignore
  ],
  events: [{ time: 0.5, operation: 'fire', args: ['bang'] }],
};

function diver() {
  const gun = part(Gun);
  const animation = part(Animation, { clips: [dive] });
  const plane = node('plane', { with: [gun, animation] }, [node('flag')]);
  const finished = vi.fn();
  plane.on('finished', finished);
  return { plane, gun, animation, finished };
}

test('a clip asked for outside the scene shows its first keys and plays from the arrival on', () => {
  const { plane, gun, animation, finished } = diver();
  animation.play()!.speed = 2;
  expect(plane.y).toBe(100);
  expect(plane.find('flag')!.active).toBe(false);
  play(5);
  expect(plane.y).toBe(100);
  root.add(plane);
  // Three frames at speed 2 reach 0.6 s: y = 100 - 60, heat = 1 + 1.2, and the event at 0.5 has
  // fired.
  play(3);
  expect(plane.y).toBeCloseTo(40);
  expect(plane.find('flag')!.active).toBe(true);
  expect(gun).toMatchObject({ heat: expect.closeTo(2.2), shots: ['bang'] });
  play(3);
  expect(plane.y).toBe(0);
  expect(finished.mock.calls).toEqual([['dive']]);
});

test('only a natural end is a finish; a pooled node plays its clip anew', () => {
  const { plane, gun, animation, finished } = diver();
  root.add(plane);
  animation.play();
  // Each run of 0.8 s passes the event at 0.5 but not the end at 1, so three runs give three shots
  // and no finish.
  play(8);
  animation.stop();
  play(5);
  animation.play();
  play(8);
  plane.detach();
  play(5);
  animation.play();
  root.add(plane);
  play(8);
  expect(finished).not.toHaveBeenCalled();
  play(2);
  expect(finished).toHaveBeenCalledTimes(1);
  expect(gun.shots).toHaveLength(3);
});

test('a clip added at run time follows another; a looping one goes on and calls each round', () => {
  const { plane, gun, animation, finished } = diver();
  root.add(plane);
  animation.addClip({ ...dive, loop: true }, 'circle');
  plane.once('finished', () => animation.play('circle'));
  animation.play('dive');
  // The dive takes 1 s and the circle plays 2.5 s, so y is half way down; the circle fires at 0.5,
  // 1.5 and 2.5, the dive once.
  play(35);
  expect(animation.state!.clip.name).toBe('circle');
  expect(finished).toHaveBeenCalledTimes(1);
  expect(gun.shots).toHaveLength(4);
  expect(plane.y).toBeCloseTo(50);
});

const walker: SkeletonData = {
  bones: [{ name: 'body', y: 10 }, { name: 'arm', parent: 'body', x: 5 }, { name: 'turret', parent: 'body' }],
  slots: [{ name: 'hand', bone: 'arm', show: 'open' }, { name: 'chest', bone: 'body' }],
  skins: {
    default: { hand: { open: { picture: 'Test/open', x: 2 }, fist: { picture: 'Test/fist' } } },
    gold: { hand: { open: { picture: 'Test/gold' } } },
  },
  animations: {
    breathe: { length: 1, tracks: [{ path: 'body', property: 'y', keys: [[0, 0], [0.5, 4], [1, 0]] }] },
    hit: {
      length: 0.4,
      tracks: [
        { path: 'body', property: 'y', keys: [[0, -2], [0.4, -2]] },
        { path: 'hand', property: 'show', keys: [[0, 'fist']] },
      ],
    },
    fall: { length: 0.2, tracks: [{ path: 'arm', property: 'angle', keys: [[0, 0], [0.2, 90]] }] },
  },
}; // prettier-ignore

test("a skeleton adds up its tracks, holds an animation's last pose, and gives a notice per play", () => {
  const skeleton = part(Skeleton, { data: walker, defaultAnimation: 'breathe' });
  const model = root.add(node('model', { with: [skeleton] }));
  const played = vi.fn();
  const onEnd = vi.fn();
  model.on('played', played);
  const hand = skeleton.bone('hand')!.getComponent(Sprite)!;
  const rider = node('rider');
  skeleton.attach(rider, 'arm');
  // The slots take z orders -2 and -1, and a bone sinks to the lowest slot it carries, so arm
  // comes before chest; the turret carries none.
  expect(skeleton.bone('body')!.drawOrder.map(({ name }) => name)).toEqual(['arm', 'chest', 'turret']);
  play(2);
  expect(skeleton.bone('body')!.y).toBeCloseTo(11.6);
  skeleton.set(6, 'hit', false, onEnd);
  skeleton.queue(6, 'fall');
  expect(hand.picture).toBe('Test/fist');
  // Both tracks move the body: 10 at rest, plus 4 from breathe at 0.5 s, minus 2 from hit.
  play(3);
  expect(skeleton.bone('body')!.y).toBeCloseTo(12);
  expect(rider.worldPosition).toMatchObject({ x: 5, y: expect.closeTo(12) });
  // Hit ends in the first of these frames and fall in the third, where the arm holds 90; breathe
  // ends its first round in the last.
  play(5);
  expect(hand.picture).toBe('Test/open');
  expect(skeleton.bone('arm')!.angle).toBe(90);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(played.mock.calls).toEqual([[6, 'hit'], [6, 'fall'], [0, 'breathe']]); // prettier-ignore
  expect(skeleton.set(1, 'no such thing')).toBeNull();
});

test('slots take parts of any skin; bones that no animation moves are free to be turned', () => {
  const skeleton = part(Skeleton, { data: walker });
  root.add(node('model', { with: [skeleton] }));
  const hand = skeleton.bone('hand')!;
  const sprite = hand.getComponent(Sprite)!;
  expect([sprite.picture, hand.x]).toEqual(['Test/open', 2]);
  // The gold part has no x, so the hand goes back to 0 instead of keeping the default part's 2.
  skeleton.setSlotPart('hand', 'open', 'gold');
  expect([sprite.picture, hand.x]).toEqual(['Test/gold', 0]);
  skeleton.setSlotPart('hand', '');
  expect(sprite.picture).toBe('');
  skeleton.bone('turret')!.angle = 30;
  skeleton.set(0, 'breathe', true);
  play(3);
  expect(skeleton.bone('turret')!.angle).toBe(30);
});

test('particles are born, fly, die and start over, and stay behind a moving node', () => {
  const smoke = part(Particles, {
    data: {
      picture: 'Test/smoke',
      burst: 5,
      rate: 20,
      duration: 0.5,
      life: 0.35,
      startSize: 8,
      trailing: true,
    },
  });
  const plane = root.add(node('plane', {}, [node('engine', { with: [smoke] })]));
  play(1);
  expect(smoke.count).toBe(7);
  plane.x = 30;
  plane.angle = 90;
  play(1);
  // The oldest particle lies 30 behind, which the turn by 90 puts on the node's own y. Rounding a
  // tiny negative gives -0, which toEqual tells from 0.
  expect([smoke.view[0], smoke.view[1]].map(Math.round)).toEqual([-0, 30]);
  expect(smoke.view[(smoke.count - 1) * particleStride]).toBe(0);
  // Births end at 0.5 s and a life lasts 0.35 s, so none is left after 1.2 s.
  play(10);
  expect(smoke.count).toBe(0);
  restartAll(plane);
  play(1);
  expect(smoke.count).toBe(7);
});

test('smoke hangs evenly along the way, and nowhere between two places where its node was set down', () => {
  const smoke = part(Particles, {
    data: { picture: 'Test/smoke', rate: 40, life: 5, startSize: 8, trailing: true },
  });
  const missile = root.add(node('missile', { with: [smoke] }));
  const puffs = () =>
    Array.from({ length: smoke.count }, (_, i) => missile.x + smoke.view[i * particleStride]);
  play(1);
  missile.x = 100;
  // Four are born per frame; these are spread over the 100 that the node moved.
  play(1);
  expect(puffs()).toEqual([0, 0, 0, 0, 25, 50, 75, 100]);
  missile.detach(false);
  play(1);
  missile.x = 900;
  root.add(missile);
  // A life lasts 5 s, so the old puffs are gone because the node left the scene, not through age.
  play(1);
  expect(puffs()).toEqual([900, 900, 900, 900]);
});
