/*
 * Renders the recipes of the whole bundle to samples and measures them, then checks that pictures
 * and sounds find each other by name, and last that effects on the screen ask for their sounds in
 * time. The last test hears nothing: it counts the calls to a silenced playMusic.
 */
import { expect, test, vi } from 'vitest';
import { director, node, type Prefab, type SoundClip } from 'engine';
import { render } from 'engine/sound/synth/render';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { playMusic } from 'client/Script/game/util/playMusic';
import { Bullet } from 'client/Script/game/war/Bullet';
import { bundle as effects } from 'content/TeXiao';
import { bundle as prefabs } from 'content/YuZhiTi';
import { bundle } from './index';
import { pictures, soundsOf } from './pictureSounds';

const clips = bundle.list!('').map((name) => bundle.get(name) as SoundClip);

test('every sound can be heard, stays within bounds and ends in silence', () => {
  // A sound added to or taken from the bundle changes this number.
  expect(clips).toHaveLength(79);
  for (const { name, length, recipe } of clips) {
    // A lower rate leaves fewer samples to compute for songs.
    const rate = recipe.kind === 'song' ? 1000 : 8000;
    const channels = render(recipe, rate);
    for (const channel of channels) {
      const loudest = channel.reduce((most, x) => Math.max(most, Math.abs(x)), 0);
      // A channel may be longer than its recipe says, but not shorter.
      expect(channel.length, name).toBeGreaterThanOrEqual(Math.round(length * rate));
      expect(loudest, name).toBeGreaterThan(0.08);
      expect(loudest, name).toBeLessThan(1);
      // Only effects have to fade out within what is rendered.
      if (recipe.kind === 'effect') expect(Math.abs(channel.at(-1)!), name).toBeLessThan(0.01);
    }
  }
});

test('every picture that sounds is there, and so is its sound', () => {
  for (const path of pictures) {
    // Paths with a slash are looked up among the prefabs, plain names among the effects.
    expect((path.includes('/') ? prefabs : effects).get(path), path).toBeDefined();
    for (const clip of soundsOf(path)) expect(bundle.get(clip), clip).toBeDefined();
  }
});

test('an effect is heard when it shows, a beam for as long as it burns', () => {
  // On the prototype, the spy catches the calls of every instance.
  const asked = vi.spyOn(playMusic.prototype, 'playMusic').mockReturnValue();
  const show = (prefab: unknown) => {
    // Calls left from the picture before would otherwise be counted for this one.
    asked.mockClear();
    const shown = (prefab as Prefab).create();
    director.run(node('root', {}, [shown]));
    return shown;
  };
  show(effects.get('dieBoss1')).getComponent(EffectAutoPlay)!.play();
  director.advance(1);
  expect(asked).not.toHaveBeenCalledWith('ef_plane_die_boss');
  director.advance(1);
  expect(asked).toHaveBeenCalledWith('ef_plane_die_boss');

  GameMgr.ins.runing = true;
  const beam = show(prefabs.get('bullet/bullet_laser_1_1001'));
  beam.getComponent(Bullet)!.lifeTime = 9;
  director.advance(1);
  expect(asked.mock.calls.length).toBeGreaterThan(5);
  asked.mockClear();
  // The beam is still in the scene, but one that can't be seen must not ask for its sound.
  beam.opacity = 0;
  director.advance(1);
  expect(asked).not.toHaveBeenCalled();
});
