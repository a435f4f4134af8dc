/*
 * Shows the engine's own widgets, drawn with plain shapes and two sample pictures instead of the
 * game's art. The page functions return a fresh tree of nodes when the gallery opens them, and
 * what a page remembers, such as the label that tells what was tapped, lives in that tree and in
 * the callbacks closed over it. Shared colours, a title style and a few makers at the top keep the
 * pages short.
 */
import {
  button,
  editBox,
  Graphics,
  Label,
  label,
  Layout,
  Mask,
  node,
  part,
  progressBar,
  rect,
  richText,
  scrollView,
  slider,
  sprite,
  toggle,
  toggleGroup,
  type MaskShape,
  type Node,
  type Paint,
} from 'engine';
import { addSamples } from './samples';
import { section } from './section';

/**
 * Colours are numbers of the form 0xRRGGBB. The samples are painted with the same navy and gold,
 * but as strings of their own, so a change here doesn't reach them.
 */
const ink = 0x081126;
const navy = 0x1c3868;
const sky = 0x42c8f2;
const gold = 0xf59a22;
const faint = 0x9db4dd;
/**
 * Meant to be spread first: what follows it wins, as with size 76 for the page's heading or
 * outline null for the words on a button. With as const the font stays the literal 'title' for the
 * type checker instead of any string.
 */
const title = { font: 'title', size: 44, outline: { color: ink, width: 4 } } as const;

/** A plain shape as large as its node, for want of a picture. */
const plate = (name: string, width: number, height: number, paint: Paint, radius = 14) =>
  node(name, {
    width,
    height,
    with: [new Graphics().rect(-width / 2, -height / 2, width, height, paint, radius)],
  });

const note = (text: string, y: number) => label('note', { text, y, size: 26, color: faint });

/**
 * Replaces the text of a label that is already on the page. The node itself must have the Label,
 * not one of its children.
 */
const write = (target: Node, text: string) => (target.getComponent(Label)!.text = text);

/**
 * The boxes under 'shrunk' and 'cut' come before their labels and so lie behind them. They are 300
 * wide and the labels 280, which leaves 10 on either side to judge the fit by.
 */
const texts = () =>
  node('texts', {}, [
    label('title', { ...title, size: 76, text: 'Corvane Strike', y: 740, gradient: [0xffefae, gold] }),
    label('shadow', {
      ...title,
      text: 'Outline and shadow',
      y: 640,
      shadow: { color: 0, x: 0, y: -6, blur: 8 },
    }),
    label('body', { text: 'Body text, 1,234,567,890', y: 570 }),
    label('bold', { text: 'Bold body text ×12', y: 520, bold: true }),
    label('small', {
      text: 'The smallest text on a screen is 26 units high.',
      y: 470,
      size: 26,
      color: faint,
    }),
    label('wrapped', {
      text: 'A longer text breaks its lines at the width that it is given, and stays centred in its place.',
      y: 380,
      wrap: 640,
    }),
    rect('box', { width: 300, height: 70, x: -230, y: 230, color: navy }),
    label('shrunk', {
      ...title,
      text: 'Belohnung abholen',
      width: 280,
      height: 70,
      x: -230,
      y: 230,
      fit: 'shrink',
    }),
    rect('box', { width: 300, height: 70, x: 230, y: 230, color: navy }),
    label('cut', {
      text: 'Far too long for its place',
      width: 280,
      height: 70,
      x: 230,
      y: 230,
      fit: 'clamp',
    }),
    note('made smaller; cut short', 170),
    richText('rich', {
      text: 'Attack <color=#6BEBA6>+25%</color>, <b>bold</b> and<br/><color=#FFC64B>golden <b>stars</b></c> at once',
      y: 80,
    }),
    label('cyrillic', { ...title, text: 'Начать игру', y: -40 }),
    label('vietnamese', { ...title, text: 'Bắt đầu trận đấu', y: -110 }),
    label('turkish', { text: 'Ödülünü şimdi al', y: -170 }),
    label('japanese', {
      text: '出撃準備完了。次の戦闘に進みますか？装備を確認してください。',
      y: -250,
      wrap: 420,
    }),
    label('thai', { text: 'เริ่มเกมใหม่อีกครั้งเพื่อรับรางวัลของคุณ', y: -350, wrap: 420, lineHeight: 1.4 }),
    label('arabic', { text: 'ابدأ المعركة الآن!', y: -440 }),
    label('turned', { ...title, text: 'Turned', x: -250, y: -560, angle: 15 }),
    label('large', { ...title, text: 'Enlarged', x: 200, y: -560, scale: 1.6 }),
  ]);

function buttons(): Node {
  // Buttons and tabs write into this one label, so it shows the latest touch on either. It is made
  // first because their callbacks hold on to it.
  const said = label('said', { text: 'Touch a button', y: 560, size: 36 });
  // A disabled button gets its grey face and pale words here, from the same flag that is handed to
  // the engine.
  const press = (name: string, y: number, look: 'sink' | 'scale', interactable = true) =>
    button(
      name,
      {
        y,
        width: 360,
        height: 110,
        press: look,
        interactable,
        onTap: () => write(said, `"${name}" was tapped`),
      },
      [
        plate(
          'face',
          360,
          100,
          interactable ? { fill: gold, stroke: 0xffefae, width: 3 } : { fill: 0x43547c },
        ),
        label('lbl', { ...title, text: name, color: interactable ? 0x4a2300 : 0xa9b8d6, outline: null }),
      ],
    );
  // The order of the children matters: the checkmark plate is as large as the 'off' plate and
  // covers it while it is shown, and the words come last so that they stay on top of both.
  const tab = (name: string, x: number, checked = false) =>
    toggle(
      name,
      { x, width: 200, height: 90, checked, onToggle: () => write(said, `"${name}" was chosen`) },
      [
        plate('off', 200, 80, { fill: navy }),
        plate('checkmark', 200, 80, { fill: 0x1787cf }),
        label('lbl', { ...title, size: 34, text: name }),
      ],
    );
  return node('buttons', {}, [
    said,
    press('Sinks', 400, 'sink'),
    press('Shrinks', 260, 'scale'),
    press('Disabled', 120, 'sink', false),
    note('a toggle by itself, and a group', 10),
    toggle('box', { y: -60, width: 88, height: 88, checked: true }, [
      plate('frame', 64, 64, { fill: ink, stroke: 0x7edaf8, width: 3 }),
      plate('checkmark', 40, 40, { fill: sky }, 8),
    ]),
    toggleGroup('tabs', { y: -190 }, [tab('Daily', -220, true), tab('Story', 0), tab('Arena', 220)]),
  ]);
}

function controls(): Node {
  // The words use the progress as it is given, so 1.3 reads '130/100' although the bar is drawn no
  // further than its full width.
  const bar = (y: number, progress: number) =>
    progressBar('progress', { y, progress }, [
      rect('back', { width: 600, height: 36, color: 0x0a1634 }),
      rect('bar', { width: 600, height: 36, color: 0x1787cf }),
      label('lbl', {
        text: `${progress * 100}/100`,
        bold: true,
        size: 28,
        outline: { color: ink, width: 3 },
      }),
    ]);
  // This first text is written by hand and matches the slider's starting progress of 0.4; change
  // both together. Afterwards onSlide writes it, rounded: 0.456 gives '46 %'.
  const value = label('value', { text: '40 %', y: 190 });
  const onSlide = (progress: number) => write(value, `${Math.round(progress * 100)} %`);
  // The frame and the edit box are of the same size, and the frame comes first so that it lies
  // behind the text. The props are spread last and could therefore replace the size.
  const field = (y: number, props: object) =>
    node('field', { y }, [
      plate('frame', 600, 90, { fill: 0x0a1634, stroke: 0x2991b7, width: 3 }),
      editBox('edit', { width: 600, height: 90, ...props }),
    ]);
  return node('controls', {}, [
    note('progress: kept above 1, drawn up to 1', 680),
    bar(620, 0.45),
    bar(550, 1.3),
    bar(480, 0),
    note('slider', 330),
    slider('slider', { y: 260, width: 600, height: 88, progress: 0.4, onSlide }, [
      rect('rail', { width: 600, height: 16, color: navy }),
      plate('handle', 52, 52, { fill: 0xdff4ff, stroke: 0x1787cf, width: 6 }, 26),
    ]),
    value,
    note('edit boxes', 80),
    field(10, { placeholder: 'Name', maxLength: 12 }),
    field(-110, { placeholder: 'Password', password: true }),
    field(-230, { text: 'A text that is much longer than its own small box slides along' }),
  ]);
}

function lists(): Node {
  // Even indexes get the darker colour and odd ones navy. The plate is 4 lower than its row, so
  // with the column's gap of 6 there are 10 units between two plates.
  const row = (i: number) =>
    node(`row${i}`, { width: 600, height: 100 }, [
      plate('back', 600, 96, { fill: i % 2 ? navy : 0x13264a }),
      label('lbl', { text: `Row ${i + 1}`, x: -200 }),
      button('btn', { x: 200, width: 150, height: 88 }, [
        plate('face', 150, 66, { fill: sky }),
        label('lbl', { ...title, size: 32, outline: null, color: 0x04284c, text: 'Go' }),
      ]),
    ]);
  const card = (i: number) =>
    node(`card${i}`, { width: 150, height: 150 }, [
      plate('back', 150, 150, { fill: navy, stroke: sky, width: 2 }),
      label('lbl', { ...title, text: i + 1 }),
    ]);
  // Gives the indexes from 0 up: count(3) is 0, 1, 2. The makers add 1 for the number that they
  // show.
  const count = (n: number) => Array.from({ length: n }, (_, i) => i);
  const column = part(Layout, { kind: 'column', gapY: 6, resize: true });
  const line = part(Layout, { kind: 'row', gapX: 12, resize: true });
  const grid = part(Layout, { kind: 'grid', gapX: 12, gapY: 12, paddingTop: 12, resize: true });
  // The counts are large enough to need scrolling: 30 rows with their gaps take 30 × 100 + 29 × 6
  // = 3174 in a view of 560, and 12 cards take 1932 in one of 600. In the grid four cards fit into
  // 660 (4 × 150 + 3 × 12 = 636), so 31 cards leave a last line of three.
  return node('lists', {}, [
    note('a column, a row and a grid', 800),
    scrollView('rows', { y: 480, width: 600, height: 560, content: { with: [column] } }, count(30).map(row)),
    scrollView(
      'line',
      { y: 80, width: 600, height: 160, horizontal: true, content: { with: [line] } },
      count(12).map(card),
    ),
    scrollView('cards', { y: -350, width: 660, height: 600, content: { with: [grid] } }, count(31).map(card)),
  ]);
}

function masks(): Node {
  // A function and not a shared list, because a node can lie under only one parent and each mask
  // needs stripes of its own. They are 300 wide and reach from -138 to 138, past the 260 of a
  // window, so there is something to cut on each side.
  const stripes = () =>
    [0, 1, 2, 3, 4, 5].map((i) =>
      rect('stripe', { width: 300, height: 26, y: i * 50 - 125, color: i % 2 ? sky : gold }),
    );
  const window = (x: number, y: number, shape: MaskShape, inverted = false) =>
    node('masked', { x, y, width: 260, height: 260, with: [part(Mask, { shape, inverted })] }, stripes());
  // Ten points, 36 degrees apart, lie by turns 130 and 60 from the middle, which makes five tips.
  // With the sine for x and the cosine for y the first is at 0, 130, straight up, and the rest
  // follow clockwise.
  const star = Array.from({ length: 10 }, (_, i) => {
    const radius = i % 2 ? 60 : 130;
    return { x: radius * Math.sin((i * Math.PI) / 5), y: radius * Math.cos((i * Math.PI) / 5) };
  });
  // Made without window() because it is smaller: the stripes reach well past its 160, and with the
  // mask inverted it is the part outside the ellipse that stays.
  const hole = node(
    'hole',
    { x: 180, y: -150, width: 160, height: 160, with: [part(Mask, { shape: 'ellipse', inverted: true })] },
    stripes(),
  );
  // One Graphics draws the three shapes side by side. The star is the mask's, at 0.7 of its size,
  // so its tips lie 91 from the middle and stay clear of the circle, which ends at -170.
  const shapes = new Graphics()
    .circle(-250, 0, 80, { fill: 0xcf4657, stroke: 0xffffff, width: 4 })
    .polygon(
      star.map(({ x, y }) => ({ x: x * 0.7, y: y * 0.7 })),
      { fill: gold },
    )
    .line(
      [
        { x: 150, y: -70 },
        { x: 220, y: 70 },
        { x: 300, y: -40 },
      ],
      { stroke: sky, width: 8 },
    );
  return node('masks', {}, [
    note('box, ellipse, polygon, and the outside of an ellipse', 420),
    window(-180, 220, 'box'),
    window(180, 220, 'ellipse'),
    window(-180, -150, star),
    hole,
    note('plain shapes', -380),
    node('shapes', { y: -520, with: [shapes] }),
  ]);
}

function sprites(): Node {
  // Must come before the sprites, which look for 'samples/panel' and 'samples/light' by name.
  addSamples();
  const panel = { picture: 'samples/panel' };
  // The position in this list also places the sprites: (i - 2) × 140 runs from -280 to 280, with
  // 'top' in the middle.
  const fills = ['left', 'right', 'top', 'bottom', 'round'] as const;
  return node('sprites', {}, [
    note('as it is, grey, in a colour, stretched', 640),
    sprite('simple', { ...panel, x: -330, y: 540 }),
    sprite('gray', { ...panel, x: -190, y: 540, gray: true }),
    sprite('color', { ...panel, x: -50, y: 540, color: 0x6beba6 }),
    sprite('large', { ...panel, x: 200, y: 540, width: 280, height: 120 }),
    note('nine-slice, tiled', 420),
    sprite('sliced', { ...panel, kind: 'sliced', x: -210, y: 290, width: 380, height: 180 }),
    sprite('tiled', { ...panel, kind: 'tiled', x: 210, y: 290, width: 380, height: 180 }),
    note('filled to 60 %, and a nine-slice that is cut', 150),
    ...fills.map((fillFrom, i) =>
      sprite('filled', { ...panel, kind: 'filled', x: (i - 2) * 140, y: 50, fill: 0.6, fillFrom }),
    ),
    sprite('cut', { ...panel, kind: 'sliced', y: -80, width: 600, height: 96, fill: 0.7 }),
    note('a light drawn normally, and added', -190),
    rect('below', { y: -310, width: 600, height: 140, color: 0x2474d8 }),
    sprite('normal', { picture: 'samples/light', x: -150, y: -310, scale: 1.4 }),
    sprite('additive', { picture: 'samples/light', x: 150, y: -310, scale: 1.4, additive: true }),
  ]);
}

function order(): Node {
  const square = (name: string, x: number, y: number, color: number, zIndex = 0) =>
    rect(name, { x, y, width: 200, height: 200, color, zIndex });
  // Gold is the first child and would lie lowest, but its zIndex of 1 lifts it over blue and red.
  // Below, the child reaches from 120 to 240 while its parent ends at 200, so the opacity passed
  // on can be seen both over the parent and beside it.
  return node('order', {}, [
    note('later children lie on top; the gold one has a higher z-order', 420),
    node('pile', { y: 230 }, [
      square('gold', -60, 20, gold, 1),
      square('blue', 0, 0, 0x1787cf),
      square('red', 60, -20, 0xcf4657),
    ]),
    note('opacity passes to children, colour does not', 40),
    rect('half', { y: -120, width: 400, height: 200, color: 0x6beba6, opacity: 128 }, [
      rect('child', { width: 120, height: 120, x: 180 }),
    ]),
  ]);
}

/**
 * The menu lists them in this order, after the flight page.
 */
export const widgetSections = [
  section('Texts', texts),
  section('Buttons', buttons),
  section('Controls', controls),
  section('Lists', lists),
  section('Sprites', sprites),
  section('Masks and shapes', masks),
  section('Order and opacity', order),
];
