/*
 * Wraps a bundle so that a prefab whose path has sounds is rebuilt with what plays them. Sounds
 * due at set moments become events on the first clip of the root. Sounds that last while something
 * is shown or stopped come from added child nodes, whose short looping clip asks for them over and
 * over. The silent source still makes the root node itself.
 */
import {
  Animation,
  type BundleSource,
  type Clip,
  type Node,
  node,
  part,
  type Prefab,
  prefab,
  register,
  sound,
  type SoundClip,
} from 'engine';
import { battle } from 'client/Script/game/war/Battle';
import { playMusic } from 'client/Script/game/util/playMusic';
import { Bullet } from 'client/Script/game/war/Bullet';
import { bundle as clips } from './index';
import { type Moment, momentsOf, soundsOf, whileShown, whileStopped } from './pictureSounds';

const eventsOf = (moments: readonly Moment[]) =>
  moments.map(([time, name]) => ({ time, operation: 'playMusic', args: [name] }));

/** Lets the clip that a node plays sound. */
function addToClip(made: Node, moments: readonly Moment[]): void {
  const motion = made.getComponent(Animation) ?? made.addComponent(new Animation());
  // Only the first clip gets the events, and a node without clips gets an empty one to carry them.
  // Clip and list are copied: pushing into a clip that several nodes share would add the events
  // again with each node made.
  const [clip = { name: 'sound', length: 0, tracks: [] } as Clip, ...others] = motion.clips;
  motion.clips = [{ ...clip, events: [...(clip.events ?? []), ...eventsOf(moments)] }, ...others];
  made.addComponent(new playMusic());
}

/** Is silent while its battle stands still or its picture can't be seen. */
class BattleSound extends playMusic {
  override playMusic(name: string): void {
    // The player sits on the node that asker makes, so the parent is the picture itself.
    if (battle.runing && this.node.parent?.opacity) super.playMusic(name);
  }
}
register('BattleSound', BattleSound);

class BeamHit extends BattleSound {
  override playMusic(name: string): void {
    const beam = this.node.parent!;
    // Sounds only while the first child is narrower than the bullet's limit: with a limit of 800,
    // a width of 500 sounds and 800 doesn't.
    if (beam.children[0].width < beam.getComponent(Bullet)!.maxLaserLength) super.playMusic(name);
  }
}
register('BeamHit', BeamHit);

/** Asks for a sound again and again: the sound itself knows when it is due. */
function asker(name: string, player: playMusic): Node {
  const clip: Clip = { name: 'ask', length: 0.1, loop: true, tracks: [], events: eventsOf([[0, name]]) };
  return node('sound', { with: [part(Animation, { clips: [clip], playOnLoad: true }), player] });
}

/** A bundle whose prefabs bring their sounds with them. */
export function sounding(silent: BundleSource): BundleSource {
  const made = new Map<string, Prefab>();
  return {
    ...silent,
    async prepare(path, kind) {
      // Nothing here waits for the sounds; only the silent bundle is awaited.
      for (const name of soundsOf(path)) sound.prepare(clips.get(name) as SoundClip);
      await silent.prepare?.(path, kind);
    },
    get(path, kind) {
      const source = silent.get(path, kind) as Prefab | undefined;
      if (!source || !soundsOf(path).length) return source;
      // Kept by path, so that asking twice gives the same prefab.
      if (!made.has(path)) {
        const create = () => {
          const root = source.create();
          const [moments, shown, stopped] = [momentsOf(path), whileShown[path], whileStopped[path]];
          if (moments.length) addToClip(root, moments);
          if (shown) root.add(asker(shown, new BattleSound()));
          if (stopped) root.add(asker(stopped, new BeamHit()));
          return root;
        };
        made.set(path, prefab(source.name, create));
      }
      return made.get(path);
    },
  };
}
