/*
 * Builds a console for testing the game. Its upper part makes up a command from a preset, a text
 * box and a number box, and sends it; below lie a grid of tool buttons and a speed slider. Help
 * and the level chooser are hidden layers placed after the rest, so that they cover it when shown.
 * The chooser is built first, because the screen component needs its scroll view along with the
 * prefab for one level.
 */
import { button, label, Layout, type Node, part, prefab, scrollView, ScrollView, ToggleGroup } from 'engine';
import { TestUI } from 'client/Script/game/ui/TestUI';
import {
  caption,
  checkBox,
  cyanButton,
  editBox,
  frameSprite,
  goldButton,
  group,
  popup,
  slider,
} from 'content/kit';

/**
 * All lines are joined into one label, so each entry is one line on the screen.
 */
const help = [
  '说明:',
  '添加装备ID邮件 = addEmail_1:(ID)',
  '添加飞机ID邮件 = addEmail_2:(ID)',
  '添加道具ID邮件 = addEmail_3:(ID)',
  '添加所有道具(数量) = addItemAll_(num)',
  '添加道具(数量) = addItem_ID_(num)',
  '添加装备(装备ID) = addEquip_(ID)',
  '添加高级账号的ID = setHighPlayer_(ID)',
  '（ID 1–100：变为通过该关卡的高级账号，覆盖当前进度）',
  '游戏主界面 按A 可以呼出自选关卡',
  '游戏主界面 按Q 可以直接进入测试关卡',
  '任意意面 按T 可以呼出测试界面',
].join('\n');

/**
 * `touchIndex` receives the position in this list as text, '0' to '5', so reordering the presets
 * changes what each number means. The first one starts out checked.
 */
const presets = ['addItemAll', 'addItem', 'addEquip', 'addEmail', 'recharge', 'setHighPlayer_'];

/**
 * The second text is both the node's name and its tap, so it has to stay unique and match the
 * operation exactly. Thirteen tools fill four rows and one place of a fifth, at y -284. Two more
 * would still fit, but a sixth row would fall at y -380, onto the speed controls at -400.
 */
const tools: [caption: string, tap: string][] = [
  ['RANDOM EQUIP', 'touchRandomEquip'],
  ['RANDOM ALL EQUIP', 'atouchAddAllEquip'],
  ['RANDOM MAIL', 'touchAddEmail'],
  ['RANDOM ALL MAIL', 'touchAddAllEmail'],
  ['WinGame', 'touch_winGame'],
  ['Kill Player', 'touch_SkillMySelf'],
  ['ClosePlayerAllEmitter', 'touchClosePlayerAllEmitter'],
  ['GameWUDI', 'touchWudi'],
  ['+9999', 'touchAddGold'],
  ['ResetGuide', 'touch_resetGuide'],
  ['Client testing', 'touchTest'],
  ['ServerTime', 'touchTime'],
  ['Guide recorder', 'touchGuide'],
];

/** Along the slider. */
const speeds = [
  ['Speed x0.1', -240],
  ['x1', -50],
  ['x2', 160],
] as const;

/** Places in rows of three, from a height downwards. */
const place = (i: number, top: number, step: number) => ({
  x: (i % 3) * 282 - 282,
  y: top - Math.floor(i / 3) * step,
});

/**
 * A pattern for one level, handed to the screen as `levelitem`. Its label has no text here, so it
 * has to be filled for each copy.
 */
const level = prefab('level', () =>
  button('level', { width: 400, height: 90 }, [
    frameSprite('card', 400, 90),
    caption('lbl', { look: 'number' }),
  ]),
);

/**
 * Returns the list beside its panel because they go different ways: the panel becomes a child of
 * the popup, and the list gives its ScrollView to the screen component. The panel starts hidden.
 */
function levels(): [panel: Node, list: Node] {
  // `resize` makes the content as high as its levels, and 12 is the gap between them.
  const column = part(Layout, { kind: 'column', gapY: 12, resize: true });
  const list = scrollView('sv', { width: 420, height: 560, y: -40, content: { width: 420, with: [column] } });
  const panel = group('TestLevelPanel', { active: false }, [
    frameSprite('popup', 700, 760),
    caption('lbl_title', { text: 'Select the level to enter', look: 'heading', y: 310, width: 600 }),
    list,
  ]);
  return [panel, list];
}

export const developerPanel = prefab('TestUI', () => {
  const [chooser, list] = levels();
  const screen = part(TestUI, { levelitem: level, svLevel: list.getComponent(ScrollView)! });
  // Spread into each small button before that button's own values, and the later value wins: with
  // `y: 330` after the spread, they stand at 330.
  const small = { width: 88, height: 84, size: 34, y: 340 };
  // The speed captions follow the slider by hand: it is 400 wide around x -40, so its ends are at
  // -240 and 160, where the first and last captions stand. Moving the slider means moving them
  // too. The help layer's background is itself a button, so a tap on it hides the help again.
  return popup(
    'TestUI',
    { width: 900, height: 1440, text: '作弊控制台', close: 'touchOut', outside: false, with: [screen] },
    [
      group(
        'presets',
        { with: [part(ToggleGroup)] },
        presets.map((text, i) => {
          // Index 4 gives column 1 of row 1, that is x 0 and y 600 - 90 = 510. The box then moves
          // 90 to the left, which leaves space for its words.
          const { x, y } = place(i, 600, 90);
          const choice = { text, room: 190, data: String(i), tap: 'touchIndex', checked: i === 0 };
          return checkBox(`preset${i}`, { ...choice, x: x - 90, y });
        }),
      ),
      editBox('ed', { width: 560, y: 430, x: -136, placeholder: 'Enter' }),
      cyanButton('btn_clean', {
        width: 250,
        height: 84,
        size: 32,
        text: 'clean',
        x: 290,
        y: 430,
        tap: 'touch_clean',
      }),
      caption('lbl_num', { text: 'num/ID:', x: -360, y: 330, width: 120 }),
      editBox('ed_num', { width: 290, x: -142, y: 330, placeholder: 'Enter' }),
      cyanButton('btn_less', { ...small, icon: 'minus', x: 60, y: 330, tap: 'touchLess' }),
      cyanButton('btn_add', { ...small, icon: 'plus', x: 160, y: 330, tap: 'touchAdd' }),
      cyanButton('btn_underline', { ...small, text: '_', x: 260, y: 330, tap: 'touch_underline' }),
      cyanButton('btn_qa', { ...small, text: 'QA', x: 360, y: 330, tap: 'touchShowQAPanel' }),
      goldButton('btn_send', { width: 560, height: 100, text: 'SEND', y: 214, tap: 'touchEnd' }),
      ...tools.map(([text, tap], i) =>
        cyanButton(tap, { width: 270, height: 84, size: 26, text, ...place(i, 100, 96), tap }),
      ),
      caption('lbl_speed', { look: 'number', x: -340, y: -400, width: 130 }),
      slider('slider', { width: 400, x: -40, y: -400, tap: 'touchSliderSpeedBar' }),
      ...speeds.map(([text, x]) => caption('lbl', { text, look: 'small', size: 26, x, y: -456 })),
      cyanButton('btn_speed', {
        width: 200,
        height: 84,
        size: 32,
        text: 'speed',
        x: 310,
        y: -400,
        tap: 'touchResetSpeed',
      }),
      goldButton('btn_close2', { width: 360, text: 'CLOSE', y: -590, tap: 'touchOut' }),
      group('QAPanel', { active: false }, [
        button('bg', { width: 860, height: 760, press: 'none', tap: 'touchHideQAPanel' }, [
          frameSprite('popup', 860, 760),
        ]),
        label('lbl', { text: help, size: 32, align: 'left', color: 0xeaf4ff, lineHeight: 1.7 }),
      ]),
      chooser,
    ],
  );
});
