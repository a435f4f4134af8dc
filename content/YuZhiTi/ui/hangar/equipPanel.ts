/*
 * Builds the equipment side of the hangar: six slots around the plane with lines leading to it,
 * the power figures, and the list of pieces. `equipPanel` makes the parts, hands them to its
 * component and returns the group. `filters` must be called afterwards with that group, because it
 * sends its taps there and fills in the component's `tcmenu`. Heights are written from the
 * screen's upper edge, and subtracting `equipY` turns them into heights within the panel.
 */
import {
  button,
  Label,
  layout,
  type Node,
  node,
  part,
  type Point,
  rect,
  Skeleton,
  sprite,
  toggle,
  ToggleGroup,
} from 'engine';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { EquipPanel, EquipTypeEnum } from 'client/Script/game/ui/hangar/EquipPanel';
import {
  caption,
  cellFrame,
  frameSprite,
  group,
  icon,
  iconSprite,
  itemCell,
  kit,
  looks,
  powerText,
  titlePlate,
  withHint,
} from 'content/kit';
import { qualityLights } from '../../items/equipment';
import { waitingDot } from '../redDots';
import { equipY, list, lower } from './layout';

const side = 164;
/**
 * The distance of both columns from the middle; a slot's -1 or 1 picks the side.
 */
const column = 366;
/**
 * With `equipY` at -305, the first row lies at -276 + 305 = 29 within the panel.
 */
const rows = [-276, -486, -696];

/** The slots, and where the line from each one ends on the plane. */
const slots: [name: string, slot: number, x: -1 | 1, row: number, end: Point][] = [
  ['icon_frame1', 1, -1, 0, { x: -64, y: -330 }],
  ['icon_frame4', 4, -1, 1, { x: -150, y: -560 }],
  ['icon_frame3_1', 3, -1, 2, { x: -190, y: -640 }],
  ['icon_frame2', 2, 1, 0, { x: 64, y: -330 }],
  ['icon_frame5', 5, 1, 1, { x: 150, y: -560 }],
  ['icon_frame3_2', 3, 1, 2, { x: 190, y: -640 }],
];

/**
 * The red dot's path is found by adding to the first cell's number, so the enum has to keep the
 * five cells in sequence. Slot 3 has two frames, which therefore share one path and send the same
 * '3' when tapped.
 */
function slotFrame(name: string, slot: number, x: number, row: number): Node {
  const parts = { frame: 'bg', icon: 'img_equipIcon', level: 'lbl_lv', star: 'lbl_star' };
  return button(
    name,
    {
      ...{ width: side, height: side, x: x * column, y: rows[row] - equipY },
      ...{ press: 'scale', tap: 'touchEquipInfo', data: String(slot) },
    },
    [
      ...qualityLights(side),
      ...itemCell('cell', { size: side, parts }).children,
      waitingDot('redDot', RedPathEnum.Root_Equip_equip_cell1 + slot - 1, { x: 80, y: 82 }),
    ],
  );
}

/** A thin line of light, first level, then down to the plane. */
function leader(x: -1 | 1, row: number, end: Point): Node[] {
  // Starts 8 inside the frame's inner edge: 366 - 82 - 8 = 276 from the middle.
  const start = { x: x * (column - side / 2 - 8), y: rows[row] };
  // The bend lies 60 outside the end point, or halfway if the two are close, so it never passes
  // the start. For the first left slot it is at -64 - 60 = -124; for the third, half of 86 puts it
  // at -190 - 43 = -233.
  const bend = { x: end.x + x * Math.min(60, Math.abs(start.x - end.x) / 2), y: start.y };
  // A line is a rectangle 3 high, centred between its points, as long as their distance and turned
  // to their angle. From (-124, -276) to (-64, -330) that is about 81 long at -42 degrees.
  // `equipY` comes off only here, so the points themselves stay in screen heights.
  const line = (a: Point, b: Point) =>
    rect('line', {
      ...{
        x: (a.x + b.x) / 2,
        y: (a.y + b.y) / 2 - equipY,
        width: Math.hypot(b.x - a.x, b.y - a.y),
        height: 3,
      },
      ...{ angle: (Math.atan2(b.y - a.y, b.x - a.x) * 180) / Math.PI, color: 0x7edaf8, opacity: 130 },
    });
  return [
    line(start, bend),
    line(bend, end),
    sprite('light', { picture: 'GamePictures/fx/cyan', ...end, y: end.y - equipY, scale: 0.16 }),
  ];
}

/** What the plane adds to the power of the equipment, and what both make. */
const sum = (): Node =>
  layout('sum', { kind: 'row', resize: true, gapX: 10, height: 44, y: -166 - equipY }, [
    caption('lbl_plane', { look: 'over', size: 32 }),
    caption('equals', { text: '=', look: 'over', size: 34 }),
    node('bolt', { width: 34 }),
    powerText('lbl_total', { size: 38, outline: looks.over.outline }),
  ]);

/**
 * In the order of `slots`: the left column downwards, then the right.
 */
export const slotNames = slots.map(([name]) => name);

export function equipPanel(plane: Node): Node {
  const worth = powerText('lbl_power', { size: 52, x: 32, y: -94 - equipY });
  // The row places its own children, and the empty `bolt` node keeps a width of 34 free before the
  // total.
  const whole = sum();
  const pieces = withHint('tips_equipNone', list('sv_equip', 'equip_item', 'updateItem'));
  // The icons run from slot 1 to slot 5, so a slot's icon is at its number minus one. They follow
  // the same order as the signs in `filters`. The plane is made by the caller and must carry a
  // Skeleton.
  const panel = part(EquipPanel, {
    equip_defIcon: ['gun', 'armour', 'wingman', 'missile', 'skill'].map(icon),
    equip_defbg: cellFrame(0),
    lbl_power: worth.getComponent(Label)!,
    lbl_plane: whole.at('lbl_plane', Label),
    lbl_total: whole.at('lbl_total', Label),
    viewListView: pieces.getComponent(viewListView)!,
    PlayPlaneSp: plane.getComponent(Skeleton)!,
  });
  // Lines come before frames so that the frames are drawn over them.
  return group('equipPanel', { y: equipY, with: [panel] }, [
    titlePlate('plate', { text: '', width: 470, y: -96 - equipY }),
    worth,
    whole,
    ...slots.flatMap(([, , x, row, end]) => leader(x, row, end)),
    ...slots.map(([name, slot, x, row]) => slotFrame(name, slot, x, row)),
    pieces,
  ]);
}

/** All pieces, or those for one slot. */
export function filters(panel: Node): Node {
  // The index is the slot number; the empty sign at 0 stands for all pieces.
  const signs = ['', 'gun', 'armour', 'wingman', 'missile', 'skill'];
  const [width, height] = [140, 88];
  // Index 0 is falsy, which makes it the checked one, gives it the `All` value and a word in place
  // of an icon. The 2.5 centres exactly six toggles, from -390 to 390 in steps of 156, and has to
  // change with their number.
  const made = signs.map((sign, i) =>
    toggle(
      `toggle${i}`,
      {
        ...{ width, height, x: (i - 2.5) * (width + 16), checked: !i },
        tap: { node: panel, operation: 'touchEquip', text: String(i || EquipTypeEnum.All) },
      },
      [
        frameSprite('card', width, height - 4, 'off'),
        sprite('checkmark', {
          ...{ picture: kit('button_cyan'), kind: 'sliced', width: width + 48, height: 138, y: -2 },
        }),
        sign
          ? iconSprite('icon', sign, 62)
          : caption('lbl', { key: 'tips_equipAll', look: 'title', width: 126 }),
      ],
    ),
  );
  const menu = node('tcmenu', { y: lower - 66, with: [new ToggleGroup()] }, made);
  panel.getComponent(EquipPanel)!.tcmenu = menu;
  return menu;
}
