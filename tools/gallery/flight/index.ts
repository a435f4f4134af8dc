/*
 * Builds a small flying scene out of the engine's parts: sinking ground, bullets, targets, a plane
 * and a panel of controls. The plane's guns put their bullets into a layer of the sky, and each
 * bullet asks `Target` what it has hit. The panel changes the picture that the guns fire, or opens
 * the popup of texts.
 */
import {
  bundles,
  button,
  Layout,
  type Node,
  node,
  part,
  type ParticleData,
  Particles,
  pictures,
  scrollView,
  Skeleton,
  sprite,
  tween,
} from 'engine';
import { cyanButton, panel } from 'content/kit';
import { section } from '../section';
import { Guns } from './Guns';
import { Plane } from './Plane';
import { Opening, scriptsPopup } from './scriptsPopup';
import { Target } from './Target';

const targets = 24;
const kinds = ['1001', '1004', '1012', '1013', '1023', '1041', '1071', '1073'];
/**
 * Both the distance between the two tiles and the way they sink, which must be equal for the jump
 * back to go unseen.
 */
const groundHeight = 2048;

/**
 * One set of data for all targets; each has an emitter of its own, which stays quiet until the
 * target bursts.
 */
const sparks: ParticleData = {
  picture: 'TeXiao/spark/gold',
  burst: 40,
  duration: 0.1,
  life: [0.3, 0.8],
  speed: [150, 600],
  spread: 180,
  drag: 0.8,
  startSize: [6, 12],
  endSize: 2,
  endOpacity: 0,
  aligned: true,
};

/** Two tiles that sink by the height of one, again and again. */
function ground(): Node {
  const tile = (y: number) => sprite('tile', { picture: 'YuZhiTi/bg/gameGB7', y });
  const both = node('ground', {}, [tile(0), tile(groundHeight)]);
  // After 15 seconds the upper tile lies where the lower one began, and a step without length puts
  // both back.
  tween(both).to(15, { y: -groundHeight }).to(0, { y: 0 }).forever().start();
  return both;
}

/**
 * Kinds take turns: 24 targets of 8 kinds make three of each, and number 9 is a "1004" again.
 * `Target` needs the sprite on its own node and the particles below it.
 */
const target = (i: number) =>
  sprite(
    'target',
    { picture: `YuZhiTi/plane/prefab_enemy_${kinds[i % kinds.length]}`, angle: 180, with: [part(Target)] },
    [node('sparks', { with: [part(Particles, { data: sparks, playOnLoad: false })] })],
  );

/** Every shot of the game; a tap loads the guns with it. */
function arsenal(guns: Guns): Node {
  // The guns set the picture at every volley, so bullets that are used again change too.
  const shot = (picture: string) =>
    button('shot', { width: 120, height: 150, press: 'scale', onTap: () => void (guns.picture = picture) }, [
      sprite('picture', { picture, scale: 0.7 }),
    ]);
  const row = part(Layout, { kind: 'row', gapX: 10, resize: true });
  const list = { width: 640, height: 150, horizontal: true, content: { with: [row] } };
  return scrollView('arsenal', list, pictures.names('YuZhiTi/bullet/').map(shot));
}

/** What the engine does, in one scene: it is also what `npm run bench` watches in a slowed browser. */
export const flight = section('Flight', async () => {
  const models = await bundles.load('GameSpine');
  const data = await models.load('player_role_1001/player_role_1001', 'skeleton');
  // Made first, as the guns need it, and placed in the sky below. Bullets start from the plane's
  // own x and y, so this layer and the plane must share a parent.
  const shots = node('shots');
  const guns = part(Guns, { shots });
  const plane = node('plane', {
    y: -300,
    with: [part(Plane), guns, part(Skeleton, { data, defaultAnimation: 'idle' })],
  });
  // Later children lie over earlier ones, so bullets pass beneath targets and plane. The plane
  // listens for touches on this node.
  const sky = node('sky', { width: 960, height: 2085 }, [
    ground(),
    shots,
    ...Array.from({ length: targets }, (_, i) => target(i)),
    plane,
  ]);
  const texts = scriptsPopup();
  texts.active = false;
  const openTexts = () => texts.getComponent(Opening)!.openUI();
  const controls = panel('controls', { width: 920, height: 180, at: { bottom: 24, centerX: 0 } }, [
    node('list', { x: -115 }, [arsenal(guns)]),
    cyanButton('texts', { text: 'Texts', width: 200, x: 335, onTap: openTexts }),
  ]);
  return node('flight', {}, [sky, controls, texts]);
});
