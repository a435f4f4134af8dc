/*
 * Builds the window where a piece of equipment gains levels or stars. Both ways share the header,
 * the figures and the tabs, but each has a panel with its own costs, automatic repeat and button.
 * The star panel and its plate start inactive, so the window opens laid out for levels. Once the
 * tree stands, the last steps look up nodes by name and tie the two panels to the screen's part.
 * Positions count from the window's middle and derive from a few constants.
 */
import {
  Align,
  Button,
  button,
  layout,
  type Node,
  part,
  plain,
  prefab,
  progressBar,
  type Props,
  richText,
  sprite,
  Toggle,
} from 'engine';
import { EquipUpUI } from 'client/Script/game/ui/EquipUpUI';
import { LevelPanel } from 'client/Script/game/ui/hangar/LevelPanel';
import { StarPanel } from 'client/Script/game/ui/hangar/StarPanel';
import type { StepPanel } from 'client/Script/game/ui/hangar/StepPanel';
import {
  caption,
  cellFrame,
  checkBox,
  cyanButton,
  goldButton,
  group,
  iconSprite,
  kit,
  popup,
  progress,
  redDot,
  tabs,
  well,
} from 'content/kit';
import { lightsOf, qualityLights } from '../items/equipment';

/** The window with the stars; the one with the levels is lower. */
const height = 1300;
/**
 * The upper edge, 650 above the middle. Most heights hang from it, so a change of `height` moves
 * the contents along.
 */
const top = height / 2;
const width = 860;
const inner = width - 80;
/**
 * The left edge of the contents: 860 - 80 = 780 wide, so -390.
 */
const left = -inner / 2;

const rich = (name: string, props: Props & { size?: number } = {}): Node =>
  richText(name, { size: 32, anchorX: 0, align: 'left', ...props });

/** A figure of the piece, and what the next step adds to it. */
const figure = (name: string, sign: string): Node =>
  well(`row_${name}`, { width: inner, height: 76 }, [
    iconSprite('icon', sign, 50, { x: left + 46 }),
    rich(`lbl_${name}`, { x: left + 92 }),
  ]);

/** Two materials, and how many of them the player has and needs. */
const costs = (y: number): Node[] =>
  [1, 2].flatMap((i) => {
    // The cells stand at -310 and 80. Each text begins 70 to the right of its cell's middle, 4
    // beyond the cell's edge.
    const x = i === 1 ? left + 80 : 80;
    // Both panels call `costs`, so these names occur twice in the window. Look them up from the
    // panel, not from the window.
    return [
      sprite(`cell${i}`, { picture: cellFrame(0), x, y, width: 132, height: 132 }),
      sprite(`sp_res${i}`, { x, y, width: 88, height: 88 }),
      rich(`lbl_res${i}`, { x: x + 70, y, size: 36 }),
    ];
  });

/** An item that helps a try, to be added by the box before it. */
const helper = (box: string, icon: string, text: string, y: number): Node[] => [
  checkBox(box, { text: '', x: left + 44, y, tap: 'touchCheck' }),
  sprite(icon, { x: left + 126, y, width: 72, height: 72 }),
  rich(text, { x: left + 176, y, size: 30 }),
];

const auto = (name: string, key: string, tap: string, y: number): Node =>
  checkBox(name, { key, tap, x: left + 44, y });

const action = { width: 420, height: 120, size: 48, x: 180 } as const;
/** The buttons to wear a piece and to take it off. `EquipUpUI` places them. */
const wear = { width: 320, height: 120, size: 42 } as const;

/** Where the plates of the costs lie. */
const plateY = top - 712;
/**
 * With `plateY` at -62 this gives -310. The star panel needs room for two helpers, so its button
 * is at -522, with its lower edge 68 above the window's.
 */
const levels = { buttons: plateY - 248 };
/**
 * The star plate lies 60 lower than the level plate, which makes room for the row of stars above
 * it.
 */
const starsY = plateY - 60;
const stars = { buttons: starsY - 400 };

/**
 * From top to bottom: costs at -62, the box for repeating at -190, the button at -310. The plate
 * behind the costs isn't in here but beside the panel, and `join` brings the two together.
 */
const levelPanel = () =>
  group('uplvPanel', { with: [part(LevelPanel)] }, [
    ...costs(plateY),
    auto('toggle_autoUpLv', 'tips_equipUpAutoUp', 'touchAutoLv', plateY - 128),
    dotted(
      goldButton('btn_lvup', { ...action, key: 'tips_equipUpUp', y: levels.buttons, tap: 'touchUpLv' }),
      'lvup',
    ),
  ]);

/**
 * Starts hidden, as does its plate `upstar_di`; the two have to be shown and hidden together. Its
 * rows go down from -122 over the helpers at -242 and -320 and the box at -398 to the button at
 * -522.
 */
const starPanel = () =>
  group('upstarPanel', { active: false, with: [part(StarPanel)] }, [
    ...costs(starsY),
    ...helper('toggle_UpCheck', 'sp_check_res1', 'lbl_upSrarDesc', starsY - 120),
    ...helper('toggle_StarCheck', 'sp_check_res2', 'lbl_upSrarFail', starsY - 198),
    auto('toggle_autoUpStar', 'tips_equipUpAutoAsc', 'touchAuto', starsY - 276),
    dotted(
      goldButton('btn_starup', {
        ...action,
        key: 'tips_equipUpAscend',
        y: stars.buttons,
        tap: 'touchUpStar',
      }),
      'starup',
    ),
  ]);

/**
 * Puts a red dot on the upper right corner and gives back the same node, so a call can wrap a
 * button in place. As a child the dot follows when the button is moved. The node needs its size by
 * now: 420 by 120 puts the dot at 196, 48.
 */
function dotted(made: Node, name: string): Node {
  made.add(redDot(`redDot_${name}`, { x: made.width / 2 - 14, y: made.height / 2 - 12 }));
  return made;
}

/** Fifteen stars in a row. */
const starBar = () => {
  // 705 is 15 * 47, and 47 is also the height, so a square star fits fifteen times with none cut.
  // Another number of stars needs another width here and in the bar.
  const strip = (name: string, picture: string) =>
    sprite(name, { picture: kit(picture), kind: 'tiled', width: 705, height: 47, anchorX: 0 });
  return progressBar('pb_star', { width: 705, height: 47, anchorX: 0, x: -352, y: starsY + 102 }, [
    strip('off', 'star_large_off'),
    strip('bar', 'star_large'),
  ]);
};

/** Covers everything while steps repeat by themselves. */
const stopper = () =>
  button('stopTouchNode', {
    ...{ picture: plain, color: 0x050b1c, opacity: 1, active: false, press: 'none', tap: 'toouchStopAuto' },
    at: { left: 0, right: 0, top: 0, bottom: 0 },
  });

const header = (): Node[] => {
  // The middle of the icon, at -292, 480. The frame, 228 wide, ends at -178, and the texts begin
  // at -164.
  const place = { x: left + 98, y: top - 170 };
  const text = { anchorX: 0, align: 'left', x: left + 226 } as const;
  // The lights are made around a middle of 0, 0 and shifted to the icon's. They come first, so
  // that the frame covers their inner part.
  return [
    ...qualityLights(190).map((light) =>
      Object.assign(light, { x: light.x + place.x, y: light.y + place.y }),
    ),
    sprite('iconbg', { picture: cellFrame(0), ...place, width: 228, height: 228 }),
    sprite('icon', { ...place, width: 148, height: 148 }),
    caption('lbl_name', { ...text, look: 'heading', size: 46, color: 0xffd978, y: top - 106, width: 550 }),
    caption('lbl_desc1', {
      ...text,
      size: 30,
      y: top - 208,
      wrap: 550,
      width: 550,
      height: 120,
      fit: 'shrink',
      valign: 'top',
    }),
  ];
};

/**
 * The order counts: the screen's part exists before the popup that carries it, and the lookups by
 * name wait until the popup has built its tree.
 */
export const workshop = prefab('EquipUpUI', () => {
  const screen = part(EquipUpUI);
  const window = { width, height, key: 'tips_equipUpTile', close: 'touchOut', outside: 'touchOut' };
  const made = popup('EquipUpUI', { ...window, with: [screen] }, [
    ...header(),
    layout('info', { kind: 'column', gapY: 10, anchorY: 1, y: top - 290, width: inner }, [
      figure('lv', 'medal'),
      figure('star', 'star'),
      figure('fight', 'power'),
      figure('atk', 'attack'),
      figure('hp', 'heart'),
    ]),
    tabs('toggle', { width: 560, x: -110, y: plateY + 118 }, [
      { name: 'toggle1', key: 'tips_equipUpUpgrade', tap: 'touchTapLv', dot: redDot('redDot_lv') },
      { name: 'toggle2', key: 'tips_equipUpAsc', tap: 'touchTapStar', dot: redDot('redDot_star') },
    ]),
    well('uplv_di', { width: inner, height: 148, y: plateY }),
    well('upstar_di', { width: inner, height: 148, y: starsY, active: false }),
    starBar(),
    levelPanel(),
    starPanel(),
    caption('img_max', { key: 'tips_equipUpMax', look: 'title', size: 54, color: 0xffd978, y: plateY }),
    dotted(cyanButton('btn_equip', { ...wear, key: 'tips_equipUpEquip', tap: 'touchEquip' }), 'equipbtn'),
    cyanButton('btn_equipDown', { ...wear, key: 'tips_equipUpUnEquip', tap: 'touchEquipDown' }),
    progress('pb', { width: 300, height: 22, y: plateY - 128, x: 220 }),
  ]);
  // Negative distances let the frame stand out 24 on each side of `bg`. As it is aligned and has
  // no fixed size, it follows when the window's height changes.
  const edge = -24;
  made.at('all/bg/frame').addComponent(part(Align, { left: edge, right: edge, top: edge, bottom: edge }));
  // Added last and to the root, not to `all`, so that it lies above the whole window once it is
  // active.
  made.add(stopper());
  // Finds the lights that `header` has put into `all`.
  screen.effect_item = lightsOf(made.at('all'));
  // Gives a panel what it works with: the screen, its plate, its button and its box. The plate is
  // sought in `all`, the other two inside the panel. It changes the panel itself and returns it
  // with its own type, so `levels` stays a `LevelPanel`.
  const join = <T extends StepPanel>(panel: T, plate: string, button: string, toggle: string): T =>
    Object.assign(panel, {
      bench: screen,
      plate: made.at(`all/${plate}`),
      button: panel.at(button, Button),
      toggle: panel.at(toggle, Toggle),
    });
  // The names are plain strings here: whoever renames a plate, button or box above has to do it in
  // these two calls as well.
  screen.levels = join(made.at('all/uplvPanel', LevelPanel), 'uplv_di', 'btn_lvup', 'toggle_autoUpLv');
  screen.stars = join(made.at('all/upstarPanel', StarPanel), 'upstar_di', 'btn_starup', 'toggle_autoUpStar');
  return made;
});
