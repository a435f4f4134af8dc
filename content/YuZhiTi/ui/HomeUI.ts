/*
 * Builds the home page: scenery at the back, the start button and chest, two columns of round
 * buttons at the screen's edges, then the top bar. The helpers turn a row number and an edge into
 * a position, and hang a red dot on a button where there is something to report. Node names and
 * tap names are plain strings shared with the HomeUI component, so the two have to change
 * together.
 */
import { Align, node, type Node, part, prefab, sprite } from 'engine';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { HomeUI } from 'client/Script/game/ui/HomeUI';
import { caption, editBox, group, roundButton, startButton } from 'content/kit';
import { passingClouds } from '../scenery';
import { chest, homeScene } from './homeScene';
import { waitingDot } from './redDots';
import { topBar } from './topBar';

/**
 * Makes a new Align on each call, since the root, the bottom node and the top bar each carry their
 * own.
 */
const covers = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/** Golden arrowheads that point at the start button. */
const chevrons = (side: -1 | 1): Node[] =>
  [0, 1, 2].map((i) =>
    sprite('chevron', {
      picture: 'GamePictures/hall/chevron',
      ...{ x: side * (302 + i * 26), scale: 0.86, scaleX: side * 0.86, opacity: 255 - i * 80 },
    }),
  );

/**
 * The arrowheads stand at x 302, 328 and 354 on either side and fade outwards with opacity 255,
 * 175 and 95. The left set mirrors the picture through a negative scaleX.
 */
const start = () =>
  group('start', { width: 800, height: 150, at: { bottom: 228, centerX: 0 } }, [
    ...chevrons(-1),
    ...chevrons(1),
    startButton('btn_fight', { key: 'mainUI_start', tap: 'touchFight' }, [
      caption('lbl_level', { size: 34, bold: true, color: 0x7a3a04, y: -28, width: 440 }),
    ]),
  ]);

const side = { left: { left: 16 }, right: { right: 16 } };
/**
 * Rows are 172 apart from 214 below the top, so rows 0, 1 and 2 have top 214, 386 and 558. The
 * props are spread last and may replace the empty icon or even the position; typed as a bare
 * object, they get no check for misspelt keys here.
 */
const round = (name: string, edge: keyof typeof side, row: number, props: object, dot: Node | null = null) =>
  roundButton(name, { icon: '', at: { top: 214 + row * 172, ...side[edge] }, ...props }, [dot]);
const dot = (name: string, path: RedPathEnum) => waitingDot(name, path, { x: 44, y: 44 });

export const homePage = prefab('HomeUI', () =>
  node('HomeUI', { with: [covers(), part(HomeUI)] }, [
    node('bg'),
    passingClouds(),
    sprite('beams', { picture: 'GamePictures/scene/beams', at: { top: 0, centerX: 0 } }),
    node('bottom', { with: [covers()] }, [
      homeScene(),
      start(),
      chest(),
      // In the order in which they unlock, so that no gap is left between them.
      round('btn_pkg', 'left', 0, { icon: 'bag', key: 'JumpExcel_jump_name_4', tap: 'touchBackPack' }),
      round(
        'btn_rw',
        'left',
        1,
        { icon: 'missions', key: 'task_Tile', tap: 'touchRw' },
        dot('redDot_taskbtn', RedPathEnum.Root_Task),
      ),
      round(
        'btn_mail',
        'left',
        2,
        { icon: 'mail', key: 'tips_mailMail', tap: 'touchMail' },
        dot('redDot_mailbtn', RedPathEnum.Root_Mail),
      ),
      round(
        'btn_leaderBoar',
        'right',
        0,
        { icon: 'podium', key: 'leaderUI_title', tap: 'touchLeader' },
        dot('redDot_leaderBoardbtn', RedPathEnum.Root_Rank),
      ),
      round(
        'btn_record',
        'right',
        1,
        { icon: 'calendar', key: 'signUI_title', tap: 'touchRecord' },
        dot('redDot_recordbtn', RedPathEnum.Root_Check),
      ),
      node('gold'),
    ]),
    topBar({ with: [covers()], shop: 'touchShop' }),
    editBox('ed', { width: 300, active: false }),
  ]),
);
