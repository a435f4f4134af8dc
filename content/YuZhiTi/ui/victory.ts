/*
 * Builds the two pages shown after a won battle, one for levels and one for the endless mode. Both
 * go through `victoryScreen`, which sets up the light, the animated figure, the words and the two
 * buttons, and gives the page's component its references. The callers add only what differs: a
 * tray and a finale for levels, a goal on the button for the endless mode. The figure is a
 * skeleton of wings, laurel and badge, with the player's plane attached to one of its bones.
 */
import {
  Align,
  Animation,
  BlockInput,
  type Clip,
  type Component,
  type ComponentClass,
  Label,
  node,
  type Node,
  part,
  type ParticleData,
  Particles,
  plain,
  prefab,
  scrollView,
  Skeleton,
  type SkeletonData,
  sprite,
  type Track,
} from 'engine';
import { VictoryEndlessUI } from 'client/Script/game/ui/VictoryEndlessUI';
import { VictoryUI } from 'client/Script/game/ui/VictoryUI';
import { rays } from 'content/kit/backdrops';
import { cyanButton, goldButton } from 'content/kit/buttons';
import { panel, titlePlate } from 'content/kit/frames';
import { icon } from 'content/kit/names';
import { caption } from 'content/kit/text';
import { flownPlane } from '../FlownPlane';

const picture = (name: string) => `GamePictures/${name}`;
/**
 * Seconds that the badge takes to come down from 2.2 times its size. It starts at 0.75 and lands
 * at 0.93, and is fully visible from 0.81 on.
 */
const fall = 0.18;

/**
 * Keys are pairs of time and value, and a third entry names the easing on the way to the next key.
 */
const keys = (path: string, property: string, ...list: Track['keys']): Track => ({
  path,
  property,
  keys: list,
});

/** The badge is stamped on the knot of the laurel. */
const stamp: Track[] = [
  keys('badge', 'opacity', [0, 0], [0.75, 0], [0.81, 1]),
  keys('badge', 'scale', [0, 2.2], [0.75, 2.2, 'quadIn'], [0.75 + fall, 1]),
];

/** A wing grows out from behind the plane, a branch from the badge. */
const spread = (path: string, start = 0.2): Track[] => [
  keys(path, 'scale', [0, 0.3], [start, 0.3, 'backOut'], [start + 0.4, 1]),
  keys(path, 'opacity', [0, 0], [start, 0], [start + 0.1, 1]),
];

/** Wing and laurel swing round their left ends, so their pictures lie to the right of their bones. */
const wing = { picture: picture('fx/wing'), x: 189, y: -50 };
/**
 * One picture serves both sides: the left bone has a `scaleX` of -1, which also turns the offset
 * of 143 to the left.
 */
const laurel = { picture: picture('fx/laurel'), x: 143, y: 3 };

/** The plane rises before golden wings, over a badge in laurel. */
const model: SkeletonData = {
  bones: [
    { name: 'plane', y: 60 },
    { name: 'left', x: -3, y: -50, angle: -12, scaleX: -1 },
    { name: 'right', x: 3, y: -50, angle: 12 },
    { name: 'leftLaurel', x: 4, y: -336, scaleX: -1 },
    { name: 'rightLaurel', x: -4, y: -336 },
    { name: 'badge', y: -328 },
  ],
  slots: ['left', 'right', 'leftLaurel', 'rightLaurel', 'badge'].map((bone) => ({
    name: `${bone}_part`,
    bone,
  })),
  skins: {
    default: {
      left_part: { left_part: wing },
      right_part: { right_part: wing },
      leftLaurel_part: { leftLaurel_part: laurel },
      rightLaurel_part: { rightLaurel_part: laurel },
      badge_part: { badge_part: { picture: picture('fx/badge') } },
    },
  },
  animations: {
    enter: {
      length: 1.2,
      tracks: [
        keys('plane', 'y', [0, -500, 'cubicOut'], [0.5, 0]),
        keys('plane', 'scale', [0, 0.5, 'backOut'], [0.5, 1]),
        ...spread('left'),
        ...spread('right'),
        ...spread('leftLaurel', 0.55),
        ...spread('rightLaurel', 0.55),
        ...stamp,
      ],
    },
    idle: {
      length: 3,
      tracks: [
        keys('plane', 'y', [0, 0, 'sineInOut'], [1.5, 14, 'sineInOut'], [3, 0]),
        keys('left', 'angle', [0, 0, 'sineInOut'], [1.5, 3, 'sineInOut'], [3, 0]),
        keys('right', 'angle', [0, 0, 'sineInOut'], [1.5, -3, 'sineInOut'], [3, 0]),
        keys('leftLaurel', 'angle', [0, 0, 'sineInOut'], [1.5, -2, 'sineInOut'], [3, 0]),
        keys('rightLaurel', 'angle', [0, 0, 'sineInOut'], [1.5, 2, 'sineInOut'], [3, 0]),
      ],
    },
  },
};

const covers = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/**
 * Opacity runs to 255 here because a node is faded. In the skeleton's tracks above it runs from 0
 * to 1.
 */
const fade = (name: string, from: number, to: number): Clip => ({
  name,
  length: 0.2,
  tracks: [keys('', 'opacity', [0, from], [0.2, to])],
});

/**
 * The fields that `victoryScreen` fills in. As a bound on its type parameter, this makes the
 * compiler refuse a screen class that lacks one of them; `Object.assign` alone would not notice.
 */
interface Screen extends Component {
  bg: Node | null;
  victory: Skeleton | null;
  /** Of the first of two rows of rewards, so that both stand in the middle of the tray. */
  startY: number;
}

/** What both screens share: light behind the plane, room for rewards, and two ways on. `goal` says where one leads. */
function victoryScreen<T extends Screen>(
  name: string,
  type: ComponentClass<T>,
  words: Node,
  texts: { back: string; next: string },
  { tray = null, goal = null, more = [] }: { tray?: Node | null; goal?: Node | null; more?: Node[] } = {},
): Node {
  // Without rewards, both parts move closer together.
  const [top, ways] = tray ? [370, -630] : [230, -470];
  // Changes the node that was passed in. With a tray the words stand at 370 - 216 = 154, without
  // one at 14.
  words.y = top - 216;
  // Shared by both forms of the button. It reaches from -35 to 405, and the way back from -405 to
  // -65, so the pair is centred with a gap of 30.
  const next = { x: 185, y: ways, width: 440, tap: 'touchNext' };
  // `enter` ends with the plane at y 0 and `idle` begins there, so one can follow the other
  // without a jump.
  const victory = part(Skeleton, { data: model });
  const figure = node('victory', { y: top, with: [victory] });
  // The plane's bone has no slot in the model. What is attached here rides on it, and so rises
  // with `enter` and bobs with `idle`.
  victory.attach(flownPlane('model', { scale: 2.7 }), 'plane');
  // The rays take the figure's height, so they keep spreading from behind the plane when the
  // layout moves closer together.
  const bg = sprite('bg', { picture: plain, color: 0x0e2f66, with: [covers()] }, [rays('rays', { y: top })]);
  const screen = Object.assign(part(type), { bg, victory, isPlayAnimation: true, startY: -235 });
  const motion = part(Animation, { clips: [fade('open', 0, 255), fade('close', 255, 0)], playOnLoad: true });
  // The children go from back to front: the background first and `more` last, so the finale falls
  // over everything else.
  return node(name, { with: [covers(), motion, screen, new BlockInput()] }, [
    bg,
    figure,
    tray,
    words,
    scrollView('sv', { y: -270, width: 900, height: 650 }),
    cyanButton('btn_back', { key: texts.back, x: -235, y: ways, width: 340, height: 116, tap: 'touchBack' }),
    goal
      ? goldButton('btn_next', { ...next, height: 140 }, [
          caption('words', { key: texts.next, font: 'title', size: 48, color: 0xffffff, y: 30, width: 390 }),
          Object.assign(goal, { y: -26 }),
        ])
      : goldButton('btn_next', { ...next, key: texts.next, height: 116 }),
    ...more,
  ]);
}

/** Falls from above the screen for as long as it shows. */
const rain = (of: string, rate: number, size: readonly [number, number], color = 0xffffff): ParticleData => ({
  picture: of,
  ...{ rate, life: [4, 6], area: [1000, 40], angle: -90, spread: 20 },
  ...{ speed: [200, 420], gravity: 50, startSize: size, startColor: color, endColor: color },
  ...{ turn: [0, 360], spin: [-200, 200], startOpacity: 255, endOpacity: 120 },
});

/** After the last level of all. */
const finale = (): Node =>
  node('finale', { active: false }, [
    ...[
      ...[0xffd978, 0xff9a8a, 0x8bf5be, 0x7edaf8].map((color) =>
        rain(picture('fx/spark'), 5, [34, 70], color),
      ),
      rain(icon('gold'), 5, [36, 64]),
    ].map((data) => node('rain', { y: 980, with: [part(Particles, { data })] })),
    caption('lbl', {
      ...{ key: 'tips_victoryLast', look: 'title', size: 54, color: 0xffd978 },
      ...{ outline: { color: 0x5a2a00, width: 5 }, y: 762, wrap: 820 },
    }),
  ]);

/**
 * Words come either from a `key` or as plain `text`. The type does not insist on one of them, so a
 * caller has to see to it.
 */
const plate = (words: { key?: string; text?: string; label: string }) =>
  titlePlate('plate', { ...words, width: 850, size: 42 });

/**
 * The plate, the tray and the finale are made inside the builder, so each page gets nodes of its
 * own. They must not be shared: `victoryScreen` moves the words, and a node has one parent.
 */
export const victory = prefab('VictoryUI', () =>
  victoryScreen(
    'VictoryUI',
    VictoryUI,
    plate({ key: 'tips_victoryText', label: 'lbl_font' }),
    { back: 'tips_victoryBack', next: 'tips_victoryNext' },
    { tray: panel('tray', { y: -270, width: 860, height: 460 }), more: [finale()] },
  ),
);

/**
 * Without a tray the page takes the closer layout, with the figure at 230 and the buttons at -470.
 * The goal makes the next button 140 high instead of 116, with the words at 30 and the goal below
 * them at -26.
 */
export const endlessVictory = prefab('VictoryEndlessUI', () => {
  const words = plate({ text: '', label: 'lbl_cleared' });
  const goal = caption('lbl', { text: 'LEVEL:1', bold: true, size: 36, color: 0x7a3a04 });
  const texts = { back: 'tips_victoryEndlessBack', next: 'tips_victoryEndlessNext' };
  const made = victoryScreen('VictoryEndlessUI', VictoryEndlessUI, words, texts, { goal });
  // Only this screen has `lbl`, so the shared function does not know it. It can be set only now,
  // since the component is made inside that function.
  made.getComponent(VictoryEndlessUI)!.lbl = goal.getComponent(Label)!;
  return made;
});
