/*
 * Lays out the parts of content/kit on five gallery pages, with fixed words and numbers in place
 * of game data. The page functions build a tree of nodes and return it; the sections at the end
 * hold the functions themselves, so a page is built when the gallery opens it, and built anew the
 * next time. Small helpers write the notes, switch a button off and fill an item cell.
 */
import { Button, Label, node, type Node } from 'engine';
import {
  avatar,
  badge,
  bottomBar,
  caption,
  card,
  checkBox,
  closeButton,
  currencyChip,
  cyanButton,
  editBox,
  gameTitle,
  goldButton,
  icon,
  iconSprite,
  iconText,
  itemCell,
  listRow,
  panel,
  popup,
  progress,
  rays,
  redButton,
  redDot,
  roundButton,
  slider,
  squareButton,
  starRow,
  startButton,
  tabs,
  titlePlate,
  toggle,
  well,
} from 'content/kit';
import { section } from './section';

/**
 * With anchorX 0 the text starts at x and runs to the right, so notes given the same x of -440
 * line up at their left edge whatever their length.
 */
const note = (text: string, x: number, y: number): Node =>
  caption('note', { text, x, y, look: 'small', anchorX: 0, align: 'left' });

/**
 * Changes the button that it is given and returns that same node, so the call can wrap a maker
 * inside a list of children. The node itself must carry the Button component.
 */
function disabled(button: Node): Node {
  button.getComponent(Button)!.interactable = false;
  return button;
}

function buttons(): Node {
  const colors = [goldButton, cyanButton, redButton];
  // One pass for each colour makes three nodes, and flatMap joins them into one flat list of nine
  // children. The rows lie at y 640, 520 and 400, between the notes at 730 and 250.
  const rows = colors.flatMap((make, i) => {
    const y = 640 - i * 120;
    return [
      make('normal', { text: 'Upgrade', x: -300, y }),
      make('icon', { text: '60', icon: 'diamond', x: 0, y }),
      disabled(make('off', { text: 'Upgrade', x: 300, y })),
    ];
  });
  return node('buttons', {}, [
    note('normal, with an icon, disabled; touch one to see it pressed', -440, 730),
    ...rows,
    note('large ones, and words that are too long', -440, 250),
    redButton('big', { text: 'Refuse', x: -220, y: 150, width: 400, height: 128 }),
    goldButton('big', { text: 'Revendiquer la récompense', x: 220, y: 150, width: 400, height: 128 }),
    note('small, round and the great one', -440, 20),
    squareButton('square', { icon: 'wrench', x: -380, y: -70 }),
    closeButton('close', { tap: [], x: -260, y: -70 }),
    roundButton('round', { icon: 'mail', text: 'Mail', x: -110, y: -70 }),
    roundButton('round', { icon: 'gear', paint: 'violet', text: 'Settings', x: 60, y: -70 }),
    roundButton('round', { icon: 'gift', paint: 'gold', text: 'Gifts', x: 230, y: -70 }),
    startButton('start', { text: 'START', y: -290 }),
  ]);
}

/**
 * The text on a bar is not worked out from its progress: 0.45 and '45/100' are given side by side
 * and have to be changed together.
 */
function controls(): Node {
  return node('controls', {}, [
    note('tabs with a red dot', -440, 730),
    tabs('tabs', { width: 860, y: 650 }, [
      { name: 'daily', text: 'Daily' },
      { name: 'story', text: 'Story', dot: redDot('dot') },
      { name: 'honours', text: 'Honours' },
    ]),
    note('switch, check box, slider', -440, 540),
    toggle('on', { checked: true, x: -360, y: 470 }),
    toggle('off', { x: -210, y: 470 }),
    checkBox('box', { text: "Don't ask again", checked: true, x: -60, y: 470, room: 380 }),
    slider('slider', { width: 520, progress: 0.6, y: 370 }),
    note('bars', -440, 280),
    progress('cyan', { width: 420, progress: 0.45, label: 'lbl', text: '45/100', x: -225, y: 220 }),
    progress('green', {
      width: 420,
      progress: 1,
      paint: 'green',
      label: 'lbl',
      text: 'Complete',
      x: 225,
      y: 220,
    }),
    progress('gold', { width: 420, progress: 0.08, paint: 'gold', x: -225, y: 160 }),
    progress('red', { width: 420, progress: 0.7, paint: 'red', x: 225, y: 160 }),
    note('edit boxes', -440, 70),
    editBox('name', { width: 420, placeholder: 'Name', x: -225, y: 0 }),
    editBox('password', { width: 420, password: true, text: 'Skylark', x: 225, y: 0 }),
    note('red dot, badges, stars', -440, -100),
    redDot('dot', { x: -400, y: -170 }),
    badge('three', { text: 3, x: -310, y: -170 }),
    badge('many', { text: '99+', x: -200, y: -170 }),
    starRow('stars', { count: 5, reached: 3, x: 130, y: -170 }),
  ]);
}

/**
 * Parts that a filled cell has in any state; cell() adds the marks for chosen and taken to a copy,
 * so this object stays as it is.
 */
const cellParts = { frame: 'bg', icon: 'icon', count: 'count', level: 'level', star: 'star' };

function cell(sign: string, quality: number): Node {
  // The quality also gives the column: 0 lies at x -370, 2 at 0 and 4 at 370.
  const place = { quality, x: -370 + quality * 185, y: -400 };
  // Without a sign there is no picture to look up and no label to fill, so the cell gets its frame
  // alone and returns before the steps below.
  if (!sign) return itemCell('empty', { ...place, parts: { frame: 'bg' } });
  const parts = { ...cellParts, chosen: 'chosen', taken: 'taken' };
  const made = itemCell('cell', { ...place, picture: icon(sign), parts });
  // The keys are paths from the cell's own node, so the level is looked for inside 'corner'. A
  // path must lead to a node with a Label, since the ! below checks nothing at run time.
  const words = { count: '×12', 'corner/level': 'L.18', star: '+3' };
  for (const [path, text] of Object.entries(words)) made.find(path)!.getComponent(Label)!.text = text;
  return made;
}

function frames(): Node {
  // The position in the list serves as the quality, so moving a sign changes both its quality and
  // its column.
  const cells = ['', 'gun', 'armour', 'skill', 'missile'].map((sign, quality) => cell(sign, quality));
  // Index 2 is the armour and index 3 the skill. The marks can be shown only on cells that were
  // made with a sign, as the one at index 0 is given no such parts.
  cells[2].find('chosen')!.active = true;
  cells[3].find('taken')!.active = true;
  return node('frames', {}, [
    panel('panel', { width: 420, height: 300, x: -225, y: 560 }, [caption('lbl', { text: 'Panel' })]),
    well('well', { width: 420, height: 90, x: 225, y: 660 }, [
      iconSprite('icon', 'power', 60, { x: -160 }),
      caption('lbl', { text: 'Power', x: -40 }),
      caption('number', { text: '3,480', look: 'number', x: 140 }),
    ]),
    titlePlate('plate', { text: 'Details', x: 225, y: 500 }),
    listRow('running', { width: 900, height: 130, y: 270 }, [
      caption('lbl', { text: 'Upgrade a gun 3 times', x: -200 }),
      cyanButton('go', { text: 'Go', width: 210, x: 320 }),
    ]),
    listRow('ready', { width: 900, height: 130, y: 110, state: 'ready' }, [
      caption('lbl', { text: 'Destroy 200 enemies', x: -200 }),
      goldButton('claim', { text: 'Claim', width: 210, x: 320 }),
    ]),
    listRow('done', { width: 900, height: 130, y: -50, state: 'done' }, [
      caption('lbl', { text: 'Sign in today', x: -200, look: 'small' }),
      iconSprite('tick', 'check', 70, { x: 320 }),
    ]),
    note('cells: empty, quality 1 to 4; one chosen, one taken', -440, -290),
    ...cells,
  ]);
}

/**
 * The cards and the buttons below them share a width of 355 and an x of 192 to either side. That
 * leaves 29 between the two columns and puts their outer edges at 369.5, level with the well of
 * width 740.
 */
const window = (): Node =>
  popup('popup', { width: 860, height: 1000, text: 'Details', close: [] }, [
    well('power', { width: 740, height: 96, y: 320 }, [
      iconText('words', { icon: 'power', text: 'Power', x: -250 }),
      caption('value', { text: '3,480', look: 'number', x: 210 }),
      caption('gain', { text: '+120', look: 'gain', x: 310 }),
    ]),
    card('card', { width: 355, height: 440, x: -192, y: 20 }, [caption('lbl', { text: 'Field crate' })]),
    card('best', { width: 355, height: 440, x: 192, y: 20, gold: true }, [
      caption('lbl', { text: 'Command chest' }),
    ]),
    redButton('refuse', { text: 'Refuse', width: 355, x: -192, y: -380 }),
    goldButton('accept', { text: 'Upgrade', width: 355, x: 192, y: -380 }),
  ]);

/**
 * The rays come before the title at the same y, so the title is drawn over them.
 */
const hall = (): Node =>
  node('hall', {}, [
    avatar('avatar', { x: -360, y: 700 }),
    currencyChip('gold', { icon: 'gold', label: 'lbl', text: '86,320', x: -60, y: 700 }),
    currencyChip('diamond', { icon: 'diamond', label: 'lbl', text: '2,480', plus: true, x: 240, y: 700 }),
    rays('rays', { y: 160, scale: 0.7 }),
    gameTitle('title', { y: 160 }),
    bottomBar('bar', { chosen: 2 }, [
      { name: 'shop', icon: 'shop', text: 'Shop', dot: redDot('dot') },
      { name: 'hangar', icon: 'hangar', text: 'Hangar' },
      { name: 'home', icon: 'home', text: 'Home' },
      { name: 'bag', icon: 'bag', text: 'Bag' },
      { name: 'friends', icon: 'friends', text: 'Friends' },
    ]),
  ]);

/**
 * No names are passed here, so the menu lists these pages by title alone.
 */
export const kitSections = [
  section('Kit: buttons', buttons),
  section('Kit: controls', controls),
  section('Kit: frames', frames),
  section('Kit: popup', window),
  section('Kit: hall', hall),
];
