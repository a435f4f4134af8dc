import { Align, button, node, type Node, part, prefab, progressBar, sprite } from 'engine';
import { landMoveDown } from 'client/Script/game/war/landMoveDown';
import { SkillButton } from 'client/Script/game/ui/battle/SkillButton';
import { StepsAside } from 'client/Script/game/ui/battle/StepsAside';
import { GameUI } from 'client/Script/game/ui/GameUI';
import { GameUISchedule } from 'client/Script/game/ui/GameUISchedule';
import { Danger } from 'content/YuZhiTi/Danger';
import { growingFill } from 'content/kit/controls';
import { titlePlate } from 'content/kit/frames';
import { caption } from 'content/kit/text';
import { kit } from 'content/kit/names';

const hud = (name: string) => `YuZhiTi/hud/${name}`;

/** From the screen's upper edge to the middle of what stands there. */
const line = -68;
/** How far the plane on the bar flies, and how far from there the boss is: the two never cover each other. */
const [way, apart] = [500, 40];

const progress = () =>
  progressBar('pb_progress', { x: -96, y: line, width: way, height: 20, bar: 'fill' }, [
    sprite('rail', {
      picture: hud('rail'),
      kind: 'sliced',
      x: apart / 2,
      width: way + apart + 4,
      height: 20,
    }),
    sprite('skull', { picture: hud('skull'), x: way / 2 + apart, scale: 1.1 }),
    growingFill(hud('rail_fill'), way - 4, 12, sprite('plane', { picture: hud('plane'), angle: -90 })),
  ]);

/** What skills are paid with. It looks like nothing that one takes home. */
const gold = () =>
  sprite('gold', { picture: hud('gold'), x: 349, y: line }, [
    sprite('coin', { picture: 'YuZhiTi/item/coin_0', x: -70, scale: 0.96 }),
    caption('lbl_star', {
      text: 0,
      ...{ look: 'number', size: 42, color: 0xd6f4ff, outline: { color: 0x081228, width: 5 } },
      ...{ anchorX: 1, x: 86, align: 'right', width: 126 },
    }),
  ]);

/** Layers of one colour each; the next one shows behind the present one. */
const bossBar = () => {
  const layer = (name: string) =>
    sprite(name, { picture: kit('fill_red'), kind: 'sliced', width: 700, height: 30 });
  return progressBar('pb_Boss', { x: -40, y: line - 78, width: 704, height: 36 }, [
    sprite('groove', { picture: kit('bar'), kind: 'sliced', width: 708, height: 40 }),
    layer('barBg'),
    layer('bar'),
    caption('lbl_Boss', {
      ...{ look: 'number', size: 46, font: 'title', outline: { color: 0x081228, width: 6 } },
      ...{ x: 410, width: 110 },
    }),
  ]);
};

const display = () =>
  node('top', { width: 960, height: 1, with: [part(Align, { top: 0, centerX: 0 })] }, [
    button('btn_puse', { picture: hud('pause'), x: -416, y: line, press: 'scale', tap: 'touchPuse' }),
    progress(),
    caption('lbl_gameProgress', { text: '0%', look: 'over', size: 26, x: 194, y: line - 34 }),
    gold(),
    bossBar(),
  ]);

/** Above the screen's lower edge, under the right thumb. */
const skillHeights = [112, 292];

/** A skill, its price, and a ring that empties while it cools down. */
const skillButton = (place: 1 | 2, look: string): Node => {
  const number = { look: 'number', size: 27, color: 0xd6f4ff } as const;
  const ring = { picture: hud('cool'), kind: 'filled', fillFrom: 'round', fill: 0 } as const;
  return node(
    `skill${place}`,
    { x: 390, y: skillHeights[place - 1], with: [part(SkillButton, { place }), new StepsAside()] },
    [
      sprite(`cool_skill${place}`, ring),
      button(`btn_skill${place}`, { picture: hud(look), press: 'scale', tap: `touchSkill${place}` }, [
        sprite(`icon_skill${place}`, { width: 116, height: 116, y: 3 }),
        sprite('price', { picture: hud('price'), y: -66 }, [
          sprite('coin', { picture: 'YuZhiTi/item/coin_0', x: -26, scale: 0.62 }),
          caption(`lbl_skill${place}`, { ...number, x: 15, width: 50 }),
        ]),
      ]),
    ],
  );
};

const skills = () =>
  node('skills', { width: 960, height: 1, with: [part(Align, { bottom: 0, centerX: 0 })] }, [
    skillButton(1, 'skill'),
    skillButton(2, 'skill_gold'),
  ]);

/** Below the plane, and with it. */
const health = () =>
  progressBar('pb_HP', { y: -112, width: 108, height: 14, progress: 1, with: [new Danger()] }, [
    sprite('trough', { picture: 'YuZhiTi/bar/trough', kind: 'sliced', width: 108, height: 13 }),
    sprite('bar', { picture: 'YuZhiTi/bar/green', kind: 'sliced', width: 103, height: 8 }),
  ]);

/** Red edges that stay while the plane is near its end. They are drawn for the least height of a screen. */
const rim = () => sprite('rim', { picture: 'TeXiao/alarm/edges', scale: 1.23, opacity: 0 });

/**
 * The battle. From the ground up, each kind of thing has a layer; shots lie above planes and pickups, so that none
 * is hidden.
 */
export const battle = prefab('GameUI', () =>
  node(
    'GameUI',
    {
      with: [
        part(GameUI, { bossBarFrames: ['red', 'gold', 'green', 'cyan'].map((name) => kit(`fill_${name}`)) }),
        new GameUISchedule(),
        part(Align, { left: 0, right: 0, top: 0, bottom: 0 }),
      ],
    },
    [
      node('bg'),
      node('enemyLand', { with: [new landMoveDown()] }),
      node('shadow'),
      node('enemy'),
      node('blood'),
      node('effect'),
      node('goods', { width: 960 }),
      node('wing'),
      node('player', {}, [health()]),
      node('bullet'),
      node('effectCenter'),
      node('effectUp'),
      node('cleared', { y: 420, active: false }, [
        titlePlate('plate', { text: '', label: 'lbl', width: 640, size: 52 }),
      ]),
      rim(),
      display(),
      skills(),
    ],
  ),
);
