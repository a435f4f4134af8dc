/*
 * Runs effects, warnings and looped sounds in a small scene whose time moves only by the
 * director's steps and advances. Each test starts with a new root, a layer at x 100 and cleared
 * pools, so a node that comes out of a pool was put there by the same test. The boom prefab serves
 * both the clip test and the warning test.
 */
import { Animation, director, node, type Node, part, Particles, prefab, sound, type SoundClip } from 'engine';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { beforeEach, expect, test, vi } from 'vitest';
import { ContinuousAudio } from './ContinuousAudio';
import { EffectAutoPlay } from './EffectAutoPlay';
import { WarnEffect } from './WarnEffect';

let layer: Node;
const play = vi.spyOn(sound, 'play');
const stop = vi.spyOn(sound, 'stop');

const boom = prefab('boom', () => {
  // The clip lasts 0.3 seconds and has no tracks: only its end matters here.
  const clip = { name: 'boom', length: 0.3, tracks: [] };
  return node('boom', { with: [part(Animation, { clips: [clip] }), new Particles(), new EffectAutoPlay()] });
});

beforeEach(() => {
  layer = node('layer', { x: 100 });
  director.run(node('root', {}, [layer]));
  PoolMgr.ins.clearAllPools();
});

test('an effect goes back to its pool when its clip has ended, time and again', () => {
  const effect = PoolMgr.getNode(boom, layer);
  const restart = vi.spyOn(effect.getComponent(Particles)!, 'restart');
  for (const round of [1, 2]) {
    effect.getComponent(EffectAutoPlay)!.play();
    director.advance(0.2);
    // After 0.2 of 0.3 seconds the effect is still out; the next 0.2 carry it past the end.
    expect([layer.children.length, restart.mock.calls.length]).toEqual([1, round]);
    director.advance(0.2);
    expect(layer.children).toEqual([]);
    // The same node comes back, so the second round plays on it again and the spy's count goes on
    // to 2.
    expect(PoolMgr.getNode(boom, layer)).toBe(effect);
  }
  expect(PoolMgr.ins.gameUsePool).toContain('boom');

  // With recycling off, the end of the clip leaves the node where it is.
  effect.getComponent(EffectAutoPlay)!.recycleOnFinish = false;
  effect.getComponent(EffectAutoPlay)!.play();
  director.advance(0.4);
  expect(effect.parent).toBe(layer);
});

test('a sound repeats as soon as it is over, until it is cleared', async () => {
  await fillBundles({ Audio: { laser: { name: 'laser', length: 0.25, recipe: {} } as SoundClip } });
  AudiosMgr.cleanClipMap();
  const loop = layer.addComponent(ContinuousAudio);
  loop.startLoopAudio('laser');
  // The play at the start and repeats at about 0.25, 0.5 and 0.75 seconds make four.
  director.advance(0.8);
  expect(play).toHaveBeenCalledTimes(4);
  loop.clear();
  director.advance(0.5);
  // A loop still running would have played again in this half second. The sound stopped is the one
  // that the fourth play returned.
  expect([play.mock.calls.length, stop.mock.lastCall, layer.components]).toEqual([
    4,
    [play.mock.results[3].value],
    [],
  ]);
});

test('a warning stays on its gun, turns with the plane, and leaves with the gun', () => {
  const point = node('point', { x: 30 });
  const plane = node('plane', { angle: 10 }, [point]);
  director.root!.add(plane);
  const effect = PoolMgr.getNode(boom, layer);
  effect.addComponent(WarnEffect).setWarnEffect(point, 90, plane);
  // The gun's own 90 degrees plus the plane's 10.
  expect(effect.angle).toBe(100);
  for (const x of [50, 200]) {
    plane.setPosition(x, 0);
    plane.angle = 0;
    director.step(1 / 60);
    // The layer stands at 100, so a gun at 50 + 30 is at -20 within it, and one at 200 + 30 is at
    // 130.
    expect([effect.x, effect.angle]).toEqual([x + 30 - 100, 90]);
  }
  // The point is the plane's child and goes with it; the next update finds it invalid, drops the
  // component and pools the node.
  plane.destroy();
  director.step(1 / 60);
  expect([layer.children, effect.getComponent(WarnEffect), PoolMgr.getNode(boom)]).toEqual([
    [],
    null,
    effect,
  ]);
});
